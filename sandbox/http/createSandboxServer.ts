import {
  createServer,
  type IncomingHttpHeaders,
  type IncomingMessage,
  type Server,
  type ServerResponse,
} from 'node:http';
import { text } from 'node:stream/consumers';
import { setTimeout as pause } from 'node:timers/promises';

import type { World } from '../airline/world';
import { getServiceDirectory, type ServiceName } from '../directory';
import { InvalidRequest, Refusal } from '../refusals';
import { type Endpoint, findToken, json, type ResponseContent } from './call';
import { createRouter, type Router } from './createRouter';
import { type Fault, takeFault } from './faults';
import { buildErrorReply, buildReply, cut, send } from './reply';

/** A request that the app has sent. Tests read these records, for example to check that the app has paid only once. */
export interface RecordedRequest {
  at: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: IncomingHttpHeaders;
  /** The reservation token, which can be in several headers. If there is none, this is the client's token. */
  token: string | null;
  body: unknown;
}

/** The state of one running sandbox. */
export interface SandboxState {
  world: World;
  requests: RecordedRequest[];
  faults: Fault[];
  /** Functions that release the responses held back by a fault. */
  heldResponses: (() => void)[];
}

interface ReceivedRequest {
  method: string;
  path: string;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  body: unknown;
}

/**
 * The first part of a path names a service. Requests to services are recorded, need the key of the service, and can be disturbed
 * by faults. All other paths belong to the tools for developers, which are never disturbed.
 */
export function createSandboxServer(
  state: SandboxState,
  services: Readonly<Record<ServiceName, readonly Endpoint[]>>,
  tools: readonly Endpoint[],
): Server {
  const toolRouter = createRouter(tools);
  const serviceRouters = new Map(
    Object.entries(services).map(([name, endpoints]) => [name, createRouter(endpoints)]),
  );
  const directory = new Map(Object.entries(getServiceDirectory('').services));

  async function handleRequest(request: IncomingMessage, response: ServerResponse): Promise<void> {
    response.setHeader('Access-Control-Allow-Origin', '*');
    if (request.method === 'OPTIONS') return respondToPreflight(request, response);

    const received = await readRequest(request);
    const name = `${received.method} ${received.path}`;
    const [, serviceName = '', servicePath = ''] = /^\/([^/]*)\/?(.*)$/.exec(received.path) ?? [];
    const router = serviceRouters.get(serviceName);
    if (!router) {
      const path = received.path.slice(1);
      return send(response, await buildReply(name, () => run(toolRouter, path, received)));
    }

    record(received);
    const fault = takeFault(state.faults, received.method, received.path);
    if (fault?.kind === 'cut') return cut(response, 200);
    if (fault?.kind === 'status') {
      const { status, body } = fault;
      const reply = body
        ? { ...json(body), status }
        : buildErrorReply(status, 'sandbox:Fault', 'Server');
      return send(response, reply);
    }
    const takeEffect = () => {
      // To check whether it is online, the app sends a HEAD request without a key. Do not report this as a mistake.
      if (received.method === 'HEAD') throw new Refusal(403, 'sandbox:NoKey');
      if (received.headers['x-api-key'] !== directory.get(serviceName)?.apiKey) {
        throw new InvalidRequest(
          403,
          `The header x-api-key does not hold the key of "${serviceName}".`,
        );
      }
      return run(router, servicePath, received);
    };
    if (fault?.kind === 'cutLate') {
      // By then, the request may be refused, for example because its session has ended. It is too late to respond, so ignore this.
      void pause(fault.delayMs, undefined, { ref: false })
        .then(takeEffect)
        .catch(() => undefined);
      return fault.status
        ? send(response, {
            ...json({ message: 'Endpoint request timed out' }),
            status: fault.status,
          })
        : cut(response, 200);
    }
    const released =
      fault?.kind === 'hold' && new Promise<void>(release => state.heldResponses.push(release));
    const reply = await buildReply(name, takeEffect);
    if (fault?.kind === 'cutAfter') return cut(response, reply.status);
    if (fault?.kind === 'malformed') reply.body = '<html>';
    if (fault?.kind === 'delay') await pause(fault.delayMs, undefined, { ref: false });
    await released;
    return send(response, reply);
  }

  function run(
    router: Router,
    path: string,
    received: ReceivedRequest,
  ): ResponseContent | Promise<ResponseContent> {
    const match = router(received.method, path);
    if ('otherMethods' in match) {
      const hint = match.otherMethods.length > 0 ? `Try ${match.otherMethods.join(' or ')}.` : '';
      throw new InvalidRequest(404, `Nothing answers here. ${hint}`.trim());
    }
    return match.endpoint.handle({
      ...received,
      world: state.world,
      param: name => match.params[name] ?? '',
    });
  }

  function record({ method, path, query, headers, body }: ReceivedRequest): void {
    state.requests.push({
      at: state.world.clock.now().toISOString(),
      method,
      path,
      query: Object.fromEntries(query),
      headers,
      token: findToken(headers),
      body,
    });
  }

  return createServer((request, response) => {
    handleRequest(request, response).catch((error: unknown) => {
      console.error(error);
      response.destroy();
    });
  });
}

function respondToPreflight(request: IncomingMessage, response: ServerResponse): void {
  response.writeHead(204, {
    'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
    'Access-Control-Allow-Headers': request.headers['access-control-request-headers'] ?? '*',
    'Access-Control-Max-Age': 600,
  });
  response.end();
}

async function readRequest(request: IncomingMessage): Promise<ReceivedRequest> {
  // Append the path instead of resolving it: a path that begins with "//" would name another host.
  const { pathname, searchParams } = new URL(`http://sandbox${request.url ?? '/'}`);
  return {
    method: request.method ?? 'GET',
    path: pathname,
    query: searchParams,
    headers: request.headers,
    body: parseJson(await text(request)),
  };
}

/** If the body is not JSON, returns the text itself, which the endpoint's check then rejects. */
function parseJson(body: string): unknown {
  if (!body) return undefined;
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}
