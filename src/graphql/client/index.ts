export { graphClient, GraphQLProvider } from './GraphQLProvider';
export { GraphNetworkError } from './reservationLink';
export { throwGraphError } from './throwGraphError';
