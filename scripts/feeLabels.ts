type Labels = Record<string, string>;

/**
 * Parses a fee list. Below the heading, each line has a code, its English label and, if there is one, its French label. They are
 * separated by tabs, as in a copy from a spreadsheet. If there is no French label, the English one is used in French, too.
 */
export function parseFeeLabels(list: string): { english: Labels; french: Labels } {
  const english: Labels = {};
  const french: Labels = {};
  list.split(/\r?\n/).forEach((line, index) => {
    if (index === 0 || !line.trim()) return;
    const [code = '', inEnglish, inFrench] = line.split('\t').map(cell => cell.trim());
    const key = `feeCode.${code}`;
    if (!/^[A-Z0-9]+$/.test(code) || !inEnglish || key in english) {
      const fault =
        key in english ? `${code} has a label already` : 'a code and a label are needed';
      throw new Error(`Fee list, line ${index + 1}: ${fault}.`);
    }
    english[key] = inEnglish;
    french[key] = inFrench || inEnglish;
  });
  return { english, french };
}
