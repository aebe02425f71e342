import { graphql } from 'graphql';
import { z } from 'zod';

import { type Endpoint, endpoint, json, readBody } from '../../../http/call';
import { Mistake, Refusal } from '../../../refusals';
import { sessionOf } from '../../access';
import { bookingFields } from './bookings';
import { changeFields } from './changes';
import type { Context } from './context';
import { resourceFields } from './resources';
import { SCHEMA } from './schema';
import { tripFields } from './trips';

const FIELDS = { ...bookingFields, ...changeFields, ...tripFields, ...resourceFields };

const operation = z.strictObject({
  operationName: z.string(),
  query: z.string(),
  variables: z.record(z.string(), z.unknown()).optional(),
  extensions: z.unknown().optional(),
});

/** Every operation is posted to a path of its own name. */
export const graph: Endpoint[] = [
  endpoint('POST', ':operationName', async call => {
    const { operationName, query, variables } = readBody(call, operation);
    if (operationName !== call.param('operationName')) {
      throw new Mistake(400, `The operation "${operationName}" has a path of its own name.`);
    }
    const contextValue: Context = { world: call.world, session: sessionOf(call) };
    const { data, errors = [] } = await graphql({
      schema: SCHEMA,
      rootValue: FIELDS,
      source: query,
      operationName,
      variableValues: variables,
      contextValue,
    });
    if (data === undefined) {
      throw new Mistake(400, errors.map(({ message }) => message).join(' '));
    }
    // The airline's no is told beside the data. Whatever else went wrong fails the request.
    for (const { originalError } of errors) {
      const isNo = originalError instanceof Refusal && originalError.status < 500;
      if (!isNo) throw originalError;
    }
    return json({ data, errors: errors.length > 0 ? errors : undefined });
  }),
];
