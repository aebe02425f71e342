export { MembershipCard } from './MembershipCard';
