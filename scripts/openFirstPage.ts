import { spawn } from 'node:child_process';
import { setTimeout as pause } from 'node:timers/promises';

const OPENERS: Partial<Record<NodeJS.Platform, string[]>> = {
  darwin: ['open'],
  win32: ['cmd', '/c', 'start'],
};

/** Builds the first page while the developer reads the introduction, and then opens the browser. */
export async function openFirstPage(app: string) {
  console.log(
    '  The first page is being built: up to a minute the first time, later a few seconds.\n',
  );
  const bundle = /<script src="([^"]+)"/.exec(await waitUntilServed(app))?.[1] ?? '';
  const start = performance.now();
  const response = await fetch(new URL(bundle, app));
  await response.arrayBuffer();
  const seconds = Math.ceil((performance.now() - start) / 1000);
  if (response.ok) console.log(`\n  The first page is ready after ${seconds} s: ${app}\n`);
  openBrowser(app);
}

async function waitUntilServed(address: string): Promise<string> {
  for (;;) {
    try {
      return await (await fetch(address)).text();
    } catch {
      await pause(250);
    }
  }
}

function openBrowser(address: string) {
  const [command = 'xdg-open', ...options] = OPENERS[process.platform] ?? [];
  const opener = spawn(command, [...options, address], { stdio: 'ignore' });
  opener.on('error', () => {}); // without a browser, the developer still sees the address
}
