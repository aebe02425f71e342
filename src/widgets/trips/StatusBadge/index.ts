export { StatusBadge } from './StatusBadge';
export { getStatusTitle } from './useStatusBadge';
