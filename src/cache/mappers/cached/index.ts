export * from './clones';
export * from './records';
