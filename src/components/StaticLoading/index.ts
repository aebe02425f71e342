export { StaticLoading } from './StaticLoading';
