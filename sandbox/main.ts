import { networkInterfaces } from 'node:os';

import { startSandbox } from './server';

const DEFAULT_PORT = 4010;

/** Started by `npm run sandbox`. With `-- --network`, phones on the local network can use the sandbox, too. */
async function main() {
  const isOpen = process.argv.includes('--network');
  const { origin } = await startSandbox({
    port: Number(process.env.PORT ?? DEFAULT_PORT),
    host: isOpen ? '0.0.0.0' : undefined,
  });
  for (const address of isOpen ? getNetworkAddresses() : []) {
    console.log(`For other devices: http://${address}:${new URL(origin).port}`);
  }
  console.log(`The sandbox airline answers at ${origin}`);
}

function getNetworkAddresses(): string[] {
  return Object.values(networkInterfaces())
    .flatMap(addresses => addresses ?? [])
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => address);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
