import { mkdirSync, statSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';

import { chromium, type Browser } from 'playwright-core';

import { startSandbox } from '../../sandbox/server';
import { buildForBrowser } from '../buildForBrowser';
import { developmentSettings } from '../developmentSettings';
import { runExpo } from '../expo';
import { findBrowser } from '../findBrowser';
import { servePages } from '../servePages';
import type { Figure } from './figure';

const ROOT = join(__dirname, '..', '..');
const BUILDS = join(ROOT, 'dist', 'bench');
const EMPTY_APP = relative(ROOT, join(__dirname, 'emptyApp.tsx'));
const APP = 'index.ts';
const LOADS = 7;

const settings = developmentSettings('http://localhost:4010');

/** How long a traveller looks at nothing, and how much a phone has to load for it. */
export async function measureStartUp(): Promise<Figure[]> {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    return [
      {
        name: 'First screen in the browser',
        ours: await measureFirstPaint(browser, await buildForBrowser()),
        yardstick: await measureFirstPaint(browser, await buildEmptyPage()),
        unit: 'ms',
      },
      {
        name: 'Hermes bundle for Android',
        ours: await measureBytecode(APP),
        yardstick: await measureBytecode(EMPTY_APP),
        unit: 'KB',
      },
    ];
  } finally {
    await browser.close();
  }
}

/** The median of several first visits. */
async function measureFirstPaint(browser: Browser, folder: string): Promise<number> {
  const pages = await servePages(folder);
  const sandbox = await startSandbox({ port: 0 });
  const times: number[] = [];
  for (let load = 0; load < LOADS; load++) {
    const context = await browser.newContext();
    await context.addInitScript(
      `globalThis.brevanSettings = ${JSON.stringify(developmentSettings(sandbox.origin))}`,
    );
    const page = await context.newPage();
    await page.goto(pages.origin);
    const painted = await page.waitForFunction(
      () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime,
    );
    times.push(Number(await painted.jsonValue()));
    await context.close();
  }
  await sandbox.close();
  pages.close();
  return times.sort((a, b) => a - b)[Math.floor(LOADS / 2)] ?? 0;
}

async function buildEmptyPage(): Promise<string> {
  const folder = join(BUILDS, 'empty');
  mkdirSync(folder, { recursive: true });
  await bundle(EMPTY_APP, 'web', join(folder, 'app.js'));
  const page = '<!doctype html><div id="root"></div><script src="/app.js" defer></script>';
  writeFileSync(join(folder, 'index.html'), page);
  return folder;
}

async function measureBytecode(entry: string): Promise<number> {
  const folder = join(BUILDS, 'bytecode');
  mkdirSync(folder, { recursive: true });
  const file = join(folder, 'app.hbc');
  await bundle(entry, 'android', file, '--bytecode');
  return statSync(file).size / 1024;
}

async function bundle(entry: string, platform: string, output: string, ...options: string[]) {
  const target = ['--platform', platform, '--entry-file', entry, '--bundle-output', output];
  await runExpo(['export:embed', ...target, '--dev', 'false', ...options], {
    settings,
    stdio: 'pipe',
  });
}
