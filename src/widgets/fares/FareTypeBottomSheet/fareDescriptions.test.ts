/*
 * Guards the link between the lines of a fare and its footnotes, which is made by number only and
 * which the compiler cannot check.
 */
import { FARE_DESCRIPTIONS } from './fareDescriptions';

test.each(Object.entries(FARE_DESCRIPTIONS))(
  'the description of "%s" only refers to footnotes that exist',
  (_fareType, { included, forFee, forFlexibility, notIncluded, footnotes = [] }) => {
    const lines = [included, forFee, forFlexibility, notIncluded].flatMap(part => part ?? []);
    // A number n needs an entry at n - 1. With three footnotes, 3 passes, while 0 and 4 are
    // reported.
    const numbers = lines.flatMap(line => line.footnotes);
    expect(numbers.filter(number => !footnotes[number - 1])).toEqual([]);
  },
);
