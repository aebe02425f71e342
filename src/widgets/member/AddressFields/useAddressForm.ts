import { useCheckedForm } from '@/components';
import { type EnteredAddress, findAddressErrors } from '@/model/addresses';

/** The address that a page asks for, for `AddressFields`. It begins with what is known. */
export const useAddressForm = (known: Partial<EnteredAddress> = {}) =>
  useCheckedForm<EnteredAddress>(
    () => ({
      lineOne: known.lineOne ?? '',
      lineTwo: known.lineTwo ?? '',
      city: known.city ?? '',
      countryCode: known.countryCode ?? '',
      provinceState: known.provinceState ?? '',
      postalCode: known.postalCode ?? '',
    }),
    findAddressErrors,
  );
