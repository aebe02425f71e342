import { FARE_DESCRIPTIONS } from './fareDescriptions';

test.each(Object.entries(FARE_DESCRIPTIONS))(
  'what is said of a %s refers to footnotes that it has',
  (_fareType, { included, forFee, forFlexibility, notIncluded, footnotes = [] }) => {
    const lines = [included, forFee, forFlexibility, notIncluded].flatMap(part => part ?? []);
    const numbers = lines.flatMap(line => line.footnotes);
    expect(numbers.filter(number => !footnotes[number - 1])).toEqual([]);
  },
);
