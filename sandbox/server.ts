import { createWorld } from './createWorld';
import { createDeveloperEndpoints } from './control';
import { createSandboxServer, type SandboxState } from './http/createSandboxServer';
import { SERVICES } from './services';

interface SandboxOptions {
  /** 0 takes a free one. */
  port: number;
  /** "0.0.0.0" lets the local network in. */
  host?: string;
  /** Where the sandbox's clock starts. */
  now?: Date;
}

export interface Sandbox {
  origin: string;
  close(): Promise<void>;
}

const LOOPBACK = '127.0.0.1';
const KEEP_ALIVE_MS = 60_000;

/** An airline with a state and a clock of its own. */
export async function startSandbox({
  port,
  host = LOOPBACK,
  now,
}: SandboxOptions): Promise<Sandbox> {
  const state: SandboxState = {
    world: createWorld(now),
    requests: [],
    faults: [],
    heldResponses: [],
  };
  const reset = () => Object.assign(state, { world: createWorld(now), requests: [], faults: [] });
  const server = createSandboxServer(state, SERVICES, createDeveloperEndpoints(state, reset));
  server.keepAliveTimeout = KEEP_ALIVE_MS;

  await new Promise<void>((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const isTaken = error.code === 'EADDRINUSE';
      reject(isTaken ? new Error(`Port ${port} is taken. Set PORT to another, or to 0.`) : error);
    });
    server.listen(port, host, resolve);
  });
  const address = server.address();
  const listeningPort = typeof address === 'object' && address ? address.port : port;
  return {
    origin: `http://${LOOPBACK}:${listeningPort}`,
    close: () =>
      new Promise(resolve => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
