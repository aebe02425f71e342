import { mkdirSync, statSync } from 'node:fs';
import { join, relative } from 'node:path';

import { type Browser, chromium } from 'playwright-core';

import { startSandbox } from '../../sandbox/server';
import { buildForBrowser } from '../buildForBrowser';
import { developmentSettings } from '../developmentSettings';
import { ensureBrowser } from '../ensureBrowser';
import { runExpo } from '../expo';
import { servePages } from '../servePages';
import { type Figure, median } from './figure';
import { openPhone } from './openPhone';

const ROOT = join(__dirname, '..', '..');
const BUILDS = join(ROOT, 'dist', 'bench');
const EMPTY_APP = relative(ROOT, join(__dirname, 'emptyApp.tsx'));
const APP = 'index.ts';
const LOADS = 7;

/** In the bundle, each module is a function that is passed to `__d`. This script records which of these functions are called. */
const WATCH_MODULES = `{
  let define;
  globalThis.evaluated = [];
  Object.defineProperty(globalThis, '__d', {
    set: given => void (define = given),
    get: () => define && ((factory, ...rest) =>
      define((...given) => (evaluated.push(factory), factory(...given)), ...rest)),
  });
}`;

const FIRST_SCREEN = `{
  const paint = performance.getEntriesByName('first-contentful-paint')[0];
  paint && {
    time: paint.startTime,
    modules: evaluated.length,
    code: evaluated.reduce((sum, factory) => sum + String(factory).length, 0) / 1024,
  };
}`;

interface FirstScreen {
  time: number;
  modules: number;
  code: number;
}

/** How long the first screen takes to appear, and how much code a phone has to load for it. */
export async function measureStartUp(): Promise<Figure[]> {
  const browser = await chromium.launch({ executablePath: ensureBrowser() });
  try {
    const [ours, yardstick] = await measureFirstScreens(browser);
    const compare = (name: string, key: keyof FirstScreen, unit: string): Figure => ({
      name,
      ours: ours[key],
      yardstick: yardstick[key],
      unit,
    });
    return [
      compare('First screen in the browser', 'time', 'ms'),
      compare('Modules evaluated before it', 'modules', ''),
      compare('Code evaluated before it', 'code', 'KB'),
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

/** The median of several first visits. The app and the empty app take turns, so that a busy machine affects both. */
async function measureFirstScreens(browser: Browser): Promise<[FirstScreen, FirstScreen]> {
  const app = await servePages(await buildForBrowser());
  const emptyApp = await servePages(await buildEmptyApp());
  const sandbox = await startSandbox({ port: 0 });
  const ours: FirstScreen[] = [];
  const yardstick: FirstScreen[] = [];
  for (let load = 0; load < LOADS; load++) {
    ours.push(await visit(browser, app.origin, sandbox.origin));
    yardstick.push(await visit(browser, emptyApp.origin, sandbox.origin));
  }
  await sandbox.close();
  app.close();
  emptyApp.close();
  return [getMedianScreen(ours), getMedianScreen(yardstick)];
}

async function visit(browser: Browser, address: string, airline: string): Promise<FirstScreen> {
  const page = await openPhone(browser, airline);
  await page.addInitScript(WATCH_MODULES);
  await page.goto(address);
  const screen = await page.waitForFunction(FIRST_SCREEN);
  const measured = (await screen.jsonValue()) as FirstScreen;
  await page.context().close();
  return measured;
}

function getMedianScreen(visits: FirstScreen[]): FirstScreen {
  const middle = (key: keyof FirstScreen) => median(visits.map(it => it[key]));
  return { time: middle('time'), modules: middle('modules'), code: middle('code') };
}

const buildEmptyApp = () =>
  buildForBrowser(join(BUILDS, 'empty'), {
    EXPO_OVERRIDE_METRO_CONFIG: join(__dirname, 'emptyApp.metro.config.js'),
  });

async function measureBytecode(entry: string): Promise<number> {
  const folder = join(BUILDS, 'bytecode');
  mkdirSync(folder, { recursive: true });
  const file = join(folder, 'app.hbc');
  const target = ['--platform', 'android', '--entry-file', entry, '--bundle-output', file];
  await runExpo(['export:embed', ...target, '--dev', 'false', '--bytecode'], {
    settings: developmentSettings('http://localhost:4010'),
    stdio: 'pipe',
  });
  return statSync(file).size / 1024;
}
