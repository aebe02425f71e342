/** One line of the benchmark: the cost in the app, and the least that the same work can cost. */
export interface Figure {
  name: string;
  ours: number;
  /** The yardstick is measured in the same run, so that a slow machine affects both figures. */
  yardstick: number;
  unit: string;
}

export const median = (values: number[]) =>
  values.toSorted((first, second) => first - second)[Math.floor(values.length / 2)] ?? NaN;
