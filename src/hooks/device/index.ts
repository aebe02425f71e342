export * from './appUpdate';
export * from './connectivity';
