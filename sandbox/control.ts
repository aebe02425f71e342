import { PassThrough } from 'node:stream';
import { z } from 'zod';

import { serviceDirectory } from './directory';
import { data, DONE, type Endpoint, endpoint, json, readBody } from './http/call';
import { faultFormat } from './http/faults';
import type { Exchange } from './http/listener';
import { STORIES } from './stories';
import { LAST_NAME } from './stories/people';

const pushFormat = z.strictObject({
  messageId: z.string(),
  data: z.record(z.string(), z.string()),
});

const clockFormat = z.strictObject({ now: z.iso.datetime({ offset: true }) });

/** The directory and the control address: the developer's side of the sandbox. */
export function developerTools(exchange: Exchange, reset: () => void): Endpoint[] {
  const pushStreams = new Set<PassThrough>();

  return [
    endpoint('GET', '', ({ headers, world }) => {
      const origin = `http://${headers.host}`;
      return json({
        ...serviceDirectory(origin),
        bookings: STORIES.map(({ recordLocator, firstName, story }) => ({
          recordLocator,
          firstName,
          lastName: LAST_NAME,
          story,
        })),
        members: world.members.map(({ userName, password, customerNumber, story }) => ({
          userName,
          password,
          customerNumber,
          story,
        })),
        control: `${origin}/control`,
      });
    }),

    // In development the app's monitoring reports here, where nobody reads it.
    endpoint('POST', 'monitoring', () => DONE),

    // Where the link leads that saves a boarding pass to Google's wallet.
    endpoint('GET', 'savedPass/:pass', ({ param }) =>
      json(JSON.parse(Buffer.from(param('pass'), 'base64url').toString())),
    ),

    endpoint('GET', 'control/requests', () => json(exchange.requests)),
    endpoint('DELETE', 'control/requests', () => {
      exchange.requests = [];
      return DONE;
    }),

    endpoint('POST', 'control/faults', call => {
      exchange.faults.push(readBody(call, faultFormat));
      return DONE;
    }),
    endpoint('DELETE', 'control/faults', () => {
      exchange.faults = [];
      return DONE;
    }),

    endpoint('GET', 'control/push', () => {
      const stream = new PassThrough();
      pushStreams.add(stream);
      stream.on('close', () => pushStreams.delete(stream));
      return { contentType: 'text/event-stream', body: stream };
    }),
    endpoint('POST', 'control/push', call => {
      const message = readBody(call, pushFormat);
      for (const stream of pushStreams) stream.write(`data: ${JSON.stringify(message)}\n\n`);
      return data({ receivers: pushStreams.size });
    }),

    endpoint('POST', 'control/clock', call => {
      call.world.clock.set(new Date(readBody(call, clockFormat).now));
      return DONE;
    }),
    endpoint('POST', 'control/reset', () => {
      reset();
      return DONE;
    }),
  ];
}
