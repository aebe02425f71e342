export { StatusBadge } from './StatusBadge';
export { getStatusTitle, isRoundedBadge } from './useStatusBadge';
