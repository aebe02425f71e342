/*
 * GraphQL operations are received over HTTP and run against `SCHEMA`, with the resolvers of the
 * neighbouring modules merged into one root value. Each resolver gets the world and the caller's
 * session as its context. Afterwards the errors are sorted: some are returned with the data, and
 * others are thrown again so that the HTTP layer answers the call.
 */
import { graphql } from 'graphql';
import { z } from 'zod';

import { type Endpoint, endpoint, json, parseBody } from '../../../http/call';
import { InvalidRequest, Refusal } from '../../../refusals';
import { getSession } from '../../access';
import { bookingResolvers } from './bookings';
import { changeResolvers } from './changes';
import type { Context } from './context';
import { resourceResolvers } from './resources';
import { SCHEMA } from './schema';
import { tripResolvers } from './trips';

/**
 * Queries and mutations share this object, so a name used twice would silently hide the earlier
 * resolver.
 */
const RESOLVERS = {
  ...bookingResolvers,
  ...changeResolvers,
  ...tripResolvers,
  ...resourceResolvers,
};

const operation = z.strictObject({
  operationName: z.string(),
  query: z.string(),
  variables: z.record(z.string(), z.unknown()).optional(),
  extensions: z.unknown().optional(),
});

/** Each operation has a path with its own name. */
export const graph: Endpoint[] = [
  endpoint('POST', ':operationName', async call => {
    const { operationName, query, variables } = parseBody(call, operation);
    if (operationName !== call.param('operationName')) {
      throw new InvalidRequest(400, `The operation "${operationName}" has a path of its own name.`);
    }
    const contextValue: Context = { world: call.world, session: getSession(call) };
    const { data, errors = [] } = await graphql({
      schema: SCHEMA,
      rootValue: RESOLVERS,
      source: query,
      operationName,
      variableValues: variables,
      contextValue,
    });
    // GraphQL omits `data` if the query cannot be parsed or does not fit the schema. Once
    // resolvers have run, `data` is present, even if a field failed.
    if (data === undefined) {
      throw new InvalidRequest(400, errors.map(({ message }) => message).join(' '));
    }
    // Refusals are returned next to the data. Other errors, and refusals with a status of 500 or more, fail the request.
    for (const { originalError } of errors) {
      const isRefusal = originalError instanceof Refusal && originalError.status < 500;
      if (!isRefusal) throw originalError;
    }
    // `undefined` drops the `errors` key from the JSON.
    return json({ data, errors: errors.length > 0 ? errors : undefined });
  }),
];
