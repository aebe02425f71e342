import { getLocale } from '@/model/dates';
import type { Category50FareRules } from '@/model/records';
import { generateCssFontFace } from '@/model/utilities';
import { ColorPalette, FontFamily } from '@/theme';

/** Returns a page that looks like the app. The text of the rules is HTML already, but their title has to be escaped. */
export const renderRulesPage = ({ title, text }: Category50FareRules): string => `<!DOCTYPE html>
<html lang="${getLocale().languageCode}">
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1.0">
    <title>${escapeHtml(title)}</title>
    <style>
      ${generateCssFontFace(FontFamily.Regular)}
      body {
        margin: 0;
        padding: 24px 20px;
        background-color: white;
        color: ${ColorPalette.darkBlue900};
        font: 14px/1.5 '${FontFamily.Regular}', sans-serif;
      }
      a { color: ${ColorPalette.lightBlue700}; }
      table { border-collapse: collapse; }
      td, th { padding: 8px; text-align: left; }
    </style>
  </head>
  <body>${text}</body>
</html>`;

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

const escapeHtml = (text: string) => text.replace(/[&<>"]/g, sign => ENTITIES[sign] ?? sign);
