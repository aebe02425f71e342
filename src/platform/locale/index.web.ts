import { phone } from '../phone.web';

export const getLocaleSetting = (): string => phone.locale;
