import { operatingSystem } from '@/platform/operatingSystem';

/** Android first reads out what was pressed. */
export const HEADER_DELAY_MS = operatingSystem === 'android' ? 700 : 0;
