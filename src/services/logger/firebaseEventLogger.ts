import { analytics } from '@/platform/analytics';

/** Counts which features travellers use. */
export const firebaseEventLogger = analytics.log;
