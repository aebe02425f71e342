export * from './addresses';
export * from './authentication';
export * from './session';
export * from './signUp';
export * from './travelDocuments';
