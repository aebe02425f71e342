import { operatingSystem } from '@/platform/operatingSystem';

/** Lets a page in a web view use a font of the app, which it does not see by itself. */
export function generateCssFontFace(fontName: string): string {
  const folder = operatingSystem === 'android' ? 'file:///android_asset/fonts/' : '';
  return `
    @font-face {
      font-family: '${fontName}';
      src: local('${fontName}'), url('${folder}${fontName}.ttf') format('truetype');
    }`;
}
