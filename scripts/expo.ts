import { spawn, type StdioOptions } from 'node:child_process';

import { toEnvironment } from '../src/platform/settings/readSettings';
import type { Settings } from '../src/platform/settings/settings';

interface ExpoOptions {
  settings: Settings;
  environment?: Record<string, string>;
  stdio?: StdioOptions;
}

/** Runs Expo's command line with the app's settings. Resolves to its output if `stdio` is "pipe". */
export function runExpo(
  command: string[],
  { settings, environment, stdio }: ExpoOptions,
): Promise<string> {
  return new Promise((resolve, reject) => {
    const child = spawn(process.execPath, [require.resolve('expo/bin/cli'), ...command], {
      stdio: stdio ?? 'inherit',
      // In offline mode, Expo requests neither versions nor accounts from the internet.
      env: { ...process.env, EXPO_OFFLINE: '1', ...toEnvironment(settings), ...environment },
    });
    // If this process is terminated, Expo must end, too. For Ctrl-C, this is not needed, because it ends both processes.
    process.once('SIGTERM', () => child.kill());
    let output = '';
    child.stdout?.on('data', chunk => (output += String(chunk)));
    child.stderr?.on('data', chunk => (output += String(chunk)));
    child.on('error', reject);
    child.on('exit', code => {
      if (code === 0) resolve(output);
      else reject(new Error(`expo ${command.join(' ')} ended with ${code}.\n${output}`.trim()));
    });
  });
}
