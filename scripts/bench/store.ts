import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { projects } from '../../jest.config';
import type { Figure } from './figure';

/** Measures the store in Jest, because Node.js alone cannot load the packages that it needs. */
export async function measureStore(): Promise<Figure[]> {
  const folder = mkdtempSync(join(tmpdir(), 'brevan-bench-'));
  const file = join(folder, 'figures.json');
  const config = {
    ...projects.find(({ displayName }) => displayName === 'unit'),
    rootDir: resolve(__dirname, '../..'),
    testMatch: ['<rootDir>/scripts/bench/store.measure.tsx'],
  };
  try {
    const jest = [require.resolve('jest/bin/jest'), '--config', JSON.stringify(config)];
    const { status, stderr } = spawnSync(process.execPath, jest, {
      env: { ...process.env, FIGURES: file },
      encoding: 'utf8',
    });
    if (status !== 0) throw new Error(`The store could not be measured:\n${stderr}`);
    return JSON.parse(readFileSync(file, 'utf8'));
  } finally {
    rmSync(folder, { recursive: true });
  }
}
