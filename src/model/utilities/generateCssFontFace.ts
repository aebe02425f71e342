import { operatingSystem } from '@/platform/operatingSystem';

/** CSS that makes a font of the app available to a page in a web view. */
export function generateCssFontFace(fontName: string): string {
  const folder = operatingSystem === 'android' ? 'file:///android_asset/fonts/' : '';
  return `
    @font-face {
      font-family: '${fontName}';
      src: local('${fontName}'), url('${folder}${fontName}.ttf') format('truetype');
    }`;
}
