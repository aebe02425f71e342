export { AccountField } from './AccountField';
export { AccountPage } from './AccountPage';
export { EditButton } from './EditButton';
export { EditProfileButton } from './EditProfileButton';
export { HiddenPassword } from './HiddenPassword';
export { useMembersOnly } from './useMembersOnly';
export { useNewestList } from './useNewestList';
export { useRenewedProfile } from './useRenewedProfile';
