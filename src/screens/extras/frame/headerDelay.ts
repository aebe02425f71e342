import { operatingSystem } from '@/platform/operatingSystem';

/** On Android, the screen reader first reads out the pressed button. The header gets the focus after that. */
export const HEADER_DELAY_MS = operatingSystem === 'android' ? 700 : 0;
