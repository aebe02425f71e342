export { PaymentInDoubtDialog } from './PaymentInDoubtDialog';
