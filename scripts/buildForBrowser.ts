import { join } from 'node:path';

import { developmentSettings } from './developmentSettings';
import { runExpo } from './expo';

export const BROWSER_BUILD = join(__dirname, '..', 'dist', 'web');

/**
 * Exports the browser build. The compiled address of the sandbox hardly matters, because tests give each page its own sandbox.
 */
export async function buildForBrowser(
  folder = BROWSER_BUILD,
  environment?: Record<string, string>,
): Promise<string> {
  await runExpo(['export', '--platform', 'web', '--output-dir', folder], {
    settings: developmentSettings('http://localhost:4010'),
    environment,
    stdio: 'pipe',
  });
  return folder;
}
