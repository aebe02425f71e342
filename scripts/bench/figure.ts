/** One line of the benchmark: what the app takes, beside what the same work costs at the very least. */
export interface Figure {
  name: string;
  ours: number;
  /** Measured in the same run, so that a slow machine slows both. */
  yardstick: number;
  unit: string;
}

export const median = (values: number[]) =>
  values.toSorted((first, second) => first - second)[Math.floor(values.length / 2)] ?? NaN;
