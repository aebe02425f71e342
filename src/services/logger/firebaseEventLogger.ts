import { analytics } from '@/platform/analytics';

/** Counts what travellers use. */
export const firebaseEventLogger = analytics.log;
