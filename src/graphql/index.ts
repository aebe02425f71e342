export * from './operations';
export * from './schema/enumerations';
