export { MembershipCard } from './MembershipCard';
export { getQuiloraHeaderColor, QuiloraBadge } from './QuiloraBadge';
export { SignInBanner } from './SignInBanner';
