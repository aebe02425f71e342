export * from './appUpdate';
export * from './connectivity';
export * from './flightSearches';
export * from './shownOnce';
