/** Renders the app's icons and splash screen as PNG files, from the drawings that the app itself uses. */
import { statSync } from 'node:fs';
import { join } from 'node:path';

import { build } from 'esbuild';
import { chromium } from 'playwright-core';

import { ensureBrowser } from './ensureBrowser';

const ROOT = join(__dirname, '..');
const FOLDER = join(ROOT, 'src', 'assets', 'app');

const ENTRY = `
  import { renderToStaticMarkup } from 'react-dom/server.browser';
  import { appPictures } from './src/assets/app/appPictures';
  window.drawings = Object.entries(appPictures).map(([file, drawing]) => [file, renderToStaticMarkup(drawing)]);
`;

async function main() {
  const browser = await chromium.launch({
    executablePath: ensureBrowser(),
    args: ['--no-sandbox'],
  });
  const page = await browser.newPage();
  await page.addScriptTag({ content: await bundleForBrowser(ENTRY) });
  const drawings = await page.evaluate<[string, string][]>('drawings');

  for (const [file, svg] of drawings) {
    await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${svg}`);
    const path = join(FOLDER, file);
    await page.locator('svg').screenshot({ path, omitBackground: true });
    console.log(`${file}  ${(statSync(path).size / 1024).toFixed(1)} KB`);
  }
  await browser.close();
}

async function bundleForBrowser(contents: string): Promise<string> {
  const { outputFiles } = await build({
    stdin: { contents, resolveDir: ROOT },
    bundle: true,
    write: false,
    jsx: 'automatic',
    // The drawings need only the colours of the theme.
    alias: { 'react-native': 'react-native-web', '@/theme': './src/theme/colorPalette' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
    define: { 'process.env.NODE_ENV': '"production"', __DEV__: 'false', global: 'window' },
    logLevel: 'error',
  });
  return outputFiles[0]?.text ?? '';
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
