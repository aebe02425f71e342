/** Appends the alpha part to "#rgb" or "#rrggbb". */
export function withOpacity(color: string, opacity: number): string {
  const digits = /^#([\da-f]{3}){1,2}$/i.test(color) ? (color.length - 1) / 3 : 0;
  if (digits === 0) {
    throw new Error(`Color string ${color} is not a valid color format. Use #rgb or #rrggbb.`);
  }
  const strongest = 16 ** digits - 1;
  const alpha = Math.round(strongest * Math.min(Math.max(opacity, 0), 1));
  return color + alpha.toString(16).padStart(digits, '0');
}
