/** npm run bench: prints one figure per line, next to a yardstick that was measured in the same run. */
import { measureAnswers } from './bench/answers';
import { measureBoardingPasses } from './bench/boardingPasses';
import { measureCalendar } from './bench/calendar';
import { measureCart } from './bench/cart';
import { measureComponents } from './bench/components';
import type { Figure } from './bench/figure';
import { measureShell } from './bench/shell';
import { measureStartUp } from './bench/startUp';
import { measureStore } from './bench/store';

/**
 * The keys are the names that the command line accepts. Their order here decides the order of the
 * runs, whatever the order of the arguments.
 */
const MEASURES: Record<string, () => Promise<Figure[]>> = {
  startUp: measureStartUp,
  shell: measureShell,
  answers: measureAnswers,
  store: measureStore,
  cart: measureCart,
  boardingPasses: measureBoardingPasses,
  components: measureComponents,
  calendar: measureCalendar,
};

async function main() {
  const chosen = process.argv.slice(2);
  for (const [name, measure] of Object.entries(MEASURES)) {
    // Without arguments everything runs. A name that matches no key is passed over silently.
    if (chosen.length > 0 && !chosen.includes(name)) continue;
    // Each measurement is awaited before the next begins, so that they do not compete for the
    // processor and distort each other's times.
    for (const figure of await measure()) console.log(formatFigure(figure));
  }
}

/**
 * The ratio is taken before rounding: 30 ms beside a yardstick of 20 ms gives 1.5 ×. Names longer
 * than 58 characters are not cut, but push the columns to the right.
 */
function formatFigure({ name, ours, yardstick, unit }: Figure): string {
  const value = (amount: number) => `${Math.round(amount)} ${unit}`.padStart(11);
  const times = (ours / yardstick).toFixed(1);
  return `${name.padEnd(58)}${value(ours)}   yardstick${value(yardstick)}   ${times} ×`;
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
