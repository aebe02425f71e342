import { useValidatedForm } from '@/components';
import { completeAddress, type EnteredAddress, findAddressErrors } from '@/model/addresses';

/** The address that a page asks for, for `AddressFields`. It begins with what is known. */
export const useAddressForm = (initialAddress?: Partial<EnteredAddress>) =>
  useValidatedForm(() => completeAddress(initialAddress), findAddressErrors);
