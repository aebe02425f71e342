import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

interface Package {
  version: string;
  license?: string;
  dev?: boolean;
  optional?: boolean;
  devOptional?: boolean;
}

const ROOT = join(__dirname, '..');
const NOTICES = join(ROOT, 'src/assets/licences.txt');

/** Writes the licences of all packages that the app depends on to a file. `index.ts` adds it to every build. */
export function writeLicences() {
  const text = gatherLicences();
  // Metro would build the page again if the file was written without changes.
  if (!existsSync(NOTICES) || readFileSync(NOTICES, 'utf8') !== text) writeFileSync(NOTICES, text);
}

function gatherLicences(): string {
  const packagesByNotice = new Map<string, string[]>();
  for (const [folder, { version, license }] of getAppPackages()) {
    const notice = readNotices(folder) || `Licence: ${license}`;
    const name = `${folder.replace(/.*node_modules\//, '')} ${version}`;
    packagesByNotice.set(notice, [...(packagesByNotice.get(notice) ?? []), name]);
  }
  return [...packagesByNotice]
    .map(([notice, names]) => `${names.join('\n')}\n\n${notice}\n`)
    .join(`\n${'-'.repeat(80)}\n\n`);
}

function getAppPackages(): [folder: string, Package][] {
  const list = readFileSync(join(ROOT, 'node_modules/.package-lock.json'), 'utf8');
  const { packages } = JSON.parse(list) as { packages: Record<string, Package> };
  return Object.entries(packages).filter(
    ([, { dev, optional, devOptional }]) => !dev && !optional && !devOptional,
  );
}

const readNotices = (folder: string): string =>
  readdirSync(join(ROOT, folder), { withFileTypes: true })
    .filter(file => file.isFile() && /^(licen[cs]e|copying|notice)/i.test(file.name))
    .map(({ name }) => readFileSync(join(ROOT, folder, name), 'utf8').trim())
    .join('\n\n');
