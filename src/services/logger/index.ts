export { ExperienceMonitor } from './experienceMonitor';
export { firebaseEventLogger } from './firebaseEventLogger';
export { convertErrorToLoggerEvent, logger, type LoggerEvent } from './logger';
