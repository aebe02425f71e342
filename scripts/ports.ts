import { createServer } from 'node:net';

function isFree(port: number, host?: string): Promise<boolean> {
  return new Promise(resolve => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen({ port, host, exclusive: true }, () => probe.close(() => resolve(true)));
  });
}

/** Returns the first port from `wished` on that is free on every address of the machine. */
export async function getFreePort(wished: number): Promise<number> {
  for (let port = wished; port < wished + 100; port++) {
    if ((await isFree(port)) && (await isFree(port, '127.0.0.1'))) return port;
  }
  throw new Error(`None of the ports ${wished} to ${wished + 99} is free.`);
}
