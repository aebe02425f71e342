export { AccountField } from './AccountField';
export { AccountPage } from './AccountPage';
export { useMembersOnly } from './useMembersOnly';
export { useRenewedProfile } from './useRenewedProfile';
