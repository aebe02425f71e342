export { StatusBadge } from './StatusBadge';
export { describeStatus } from './useStatusBadge';
