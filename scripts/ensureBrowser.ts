import { execFileSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

import { chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

const OTHER_PATHS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

const ADVICE =
  'The journeys need Chromium or Chrome. Install one (Debian: apt-get install chromium; elsewhere: ' +
  'npx playwright-core install chromium), or name its file in BREVAN_BROWSER.';

/** Returns the path of the browser for the journeys. If the machine has none, tries to install one. */
export function ensureBrowser(): string {
  const named = process.env.BREVAN_BROWSER;
  if (named) {
    if (isExecutable(named)) return named;
    throw new Error(`BREVAN_BROWSER names ${named}, which cannot be run.`);
  }
  const found = findInstalledBrowser();
  if (found) return found;

  console.log('No browser found: installing Chromium.');
  installBrowser();
  const installed = findInstalledBrowser();
  if (!installed) throw new Error(ADVICE);
  return installed;
}

function findInstalledBrowser(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = NAMES.flatMap(name => folders.map((folder: string) => join(folder, name)));
  return [...onPath, ...OTHER_PATHS, chromium.executablePath()].find(isExecutable);
}

function installBrowser() {
  const isDebian = isExecutable('/usr/bin/apt-get') && process.getuid?.() === 0;
  try {
    if (isDebian) {
      execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
      execFileSync('apt-get', ['install', '-y', '-qq', 'chromium'], { stdio: 'inherit' });
    } else {
      const playwright = require.resolve('playwright-core/cli.js');
      execFileSync(process.execPath, [playwright, 'install', 'chromium'], { stdio: 'inherit' });
    }
  } catch {
    throw new Error(ADVICE);
  }
}

function isExecutable(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
