export * from './classes';
export * from './mappers';
export * from './store';
