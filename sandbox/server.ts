import { createDeveloperEndpoints } from './control';
import { createWorld } from './createWorld';
import { createSandboxServer, type SandboxState } from './http/createSandboxServer';
import { SERVICES } from './services';

interface SandboxOptions {
  /** If this is 0, the sandbox uses any free port. */
  port: number;
  /** "0.0.0.0" lets other devices on the local network connect. */
  host?: string;
  /** The time at which the sandbox's clock starts. */
  now?: Date;
}

export interface Sandbox {
  origin: string;
  close(): Promise<void>;
}

const LOOPBACK = '127.0.0.1';
const KEEP_ALIVE_MS = 60_000;

/** Starts an airline with its own state and clock. */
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
