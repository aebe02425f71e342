import { execFile } from 'node:child_process';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';

const run = promisify(execFile);

const SDK_FOLDERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'Library/Android/sdk',
  win32: 'AppData/Local/Android/Sdk',
};

/** Lets Android phones on a cable reach this port of the machine as `localhost`. */
export async function forwardToPhones(port: number) {
  const sdk =
    process.env.ANDROID_HOME ?? join(homedir(), SDK_FOLDERS[process.platform] ?? 'Android/Sdk');
  const adb = join(sdk, 'platform-tools', 'adb');
  const { stdout } = await run(adb, ['devices']);
  for (const [, phone = ''] of stdout.matchAll(/^(\S+)\tdevice\b/gm)) {
    await run(adb, ['-s', phone, 'reverse', `tcp:${port}`, `tcp:${port}`]);
  }
}
