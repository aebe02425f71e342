export { QuiloraBadge } from './QuiloraBadge';
export { getQuiloraHeaderColor, getTierName } from './tier';
