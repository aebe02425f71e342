import { phone } from '../phone.web';

export const readLocaleSetting = (): string => phone.locale;
