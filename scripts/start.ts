/**
 * npm start: starts the sandbox airline, and the app in the browser. `npm start -- run:android` or `run:ios` builds the app and
 * opens it on a phone or simulator instead, with the same sandbox.
 */
import { startSandbox } from '../sandbox/server';
import { developmentSettings } from './developmentSettings';
import { runExpo } from './expo';
import { forwardToPhones } from './forwardToPhones';
import { openFirstPage } from './openFirstPage';
import { getFreePort } from './ports';

const FORWARD_EVERY_MS = 5000;

interface Directory {
  bookings: { recordLocator: string; lastName: string; story: string }[];
  members: { userName: string; password: string; story: string }[];
}

async function main() {
  const everyAddress = '0.0.0.0'; // so that phones on the same network can reach it
  const sandbox = await startSandbox({ port: await getFreePort(4010), host: everyAddress });
  const port = Number(new URL(sandbox.origin).port);
  const origin = `http://localhost:${port}`;
  const appPort = await getFreePort(8081);
  const app = `http://localhost:${appPort}`;
  const directory = (await (await fetch(origin)).json()) as Directory;

  console.log(formatIntroduction(app, origin, directory));

  const command = process.argv.slice(2);
  if (command.length === 0) {
    // Expo Go lacks the app's native code, so Expo must open the installed app instead. The app does not support Expo's links. With
    // `--scheme http`, Expo opens it by its id.
    command.push('start', '--dev-client', '--scheme', 'http');
    openFirstPage(app).catch(() => {}); // fails if the developer stops the command before the page is built
  }
  // Repeat this, because a phone loses the forwarding when it is unplugged.
  setInterval(() => forwardToPhones(port).catch(() => {}), FORWARD_EVERY_MS).unref();
  await runExpo([...command, '--port', String(appPort)], {
    settings: developmentSettings(origin),
    environment: {
      BREVAN_DEVELOPMENT_PUSH_URL: `${origin}/control/push`,
      EXPO_NO_QR_CODE: '1',
    },
  });
  await sandbox.close();
}

function formatIntroduction(
  app: string,
  sandbox: string,
  { bookings, members }: Directory,
): string {
  return [
    '',
    `  The app:             ${app}`,
    `  The sandbox airline: ${sandbox}`,
    '',
    '  Find a booking:',
    ...bookings.slice(0, 6).map(b => `    ${b.recordLocator}  ${b.lastName.padEnd(12)} ${b.story}`),
    '',
    '  Or sign in:',
    ...members.slice(0, 2).map(m => `    ${m.userName}  ${m.password}  ${m.story}`),
    '',
    `  All of them: ${sandbox}`,
    '',
  ].join('\n');
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
