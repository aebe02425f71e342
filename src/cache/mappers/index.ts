export * from './cached';
export * from './responses';
