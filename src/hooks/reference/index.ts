export * from './airports';
export * from './stations';
