export { CARD_NAMES } from './cardNames';
export { PaymentFact } from './PaymentFact';
