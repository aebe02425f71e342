export * from './bookings';
export * from './paymentFees';
export { documentsByText, gql } from './registry';
export * from './resources';
export * from './seats';
export * from './ssrs';
export * from './trips';
