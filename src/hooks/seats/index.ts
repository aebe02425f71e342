export * from './seatSelection';
