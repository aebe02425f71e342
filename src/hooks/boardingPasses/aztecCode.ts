import { raw } from 'bwip-js/browser';

import { encodeBitmap } from './encodeBitmap';

/** The picture that the scanner at the gate reads, as an address that every image component can show. */
export function generateAztecCode(barcode: string): string {
  const [symbol] = raw({ bcid: 'azteccode', text: barcode });
  if (!symbol || !('pixs' in symbol)) throw new Error('The barcode cannot be drawn');
  return `data:image/png;base64,${btoa(encodeBitmap(symbol.pixs, symbol.pixx))}`;
}
