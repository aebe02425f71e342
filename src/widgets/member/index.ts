export { AddressFields, useAddressForm } from './AddressFields';
export { CountryPicker } from './CountryPicker';
export { ExistingEmailDialog } from './ExistingEmailDialog';
export { MembershipCard } from './MembershipCard';
export { getQuiloraHeaderColor, QuiloraBadge } from './QuiloraBadge';
export { SignInBanner } from './SignInBanner';
export { KnownTravellerSheet, RedressNumberSheet } from './TravelNumberSheets';
