/** npm run codegen:feesLocalization: writes the fee labels of both languages from `src/localization/fees.tsv`. */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { parseFeeLabels } from './feeLabels';

const texts = join(__dirname, '../src/localization');
const { english, french } = parseFeeLabels(readFileSync(join(texts, 'fees.tsv'), 'utf8'));

for (const [language, labels] of Object.entries({ en: english, fr: french })) {
  writeFileSync(
    join(texts, language, 'fees.ts'),
    `// Written by npm run codegen:feesLocalization from fees.tsv: change that list, not this file.\n` +
      `export const fees = ${JSON.stringify(labels)};\n`,
  );
}
