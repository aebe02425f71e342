import { useValidatedForm } from '@/components';
import { completeAddress, type EnteredAddress, findAddressErrors } from '@/model/addresses';

/** The form for `AddressFields`. It starts with the parts of the address that are already known. */
export const useAddressForm = (initialAddress?: Partial<EnteredAddress>) =>
  useValidatedForm(() => completeAddress(initialAddress), findAddressErrors);
