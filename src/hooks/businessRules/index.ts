export * from './businessRules';
export * from './settings';
export * from './roles';
