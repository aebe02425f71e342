/*
 * Prints sample dates in several formats, so that the output can be compared with a caption that
 * tells what to expect. Each group becomes one text: the caption, then every moment formatted with
 * the variant of that group.
 */
import { Text } from 'react-native';

import { DateFormatVariant, getFormattedDate } from '@/model/dates';
import { useTheme } from '@/theme';

import { Block } from '../Block';
import { createDate } from '../createDate';
import { getStyles } from '../styles';

/**
 * `createDate` gets only the parts that matter here, such as minutes for one moment and an
 * afternoon hour for the other.
 */
const moments = [
  createDate({ month: '05', day: '01', minutes: '30' }),
  createDate({ month: '12', day: '23', hour: '17' }),
];

/**
 * The variant serves as React key, so a variant may have one group only.
 */
const groups = [
  {
    variant: DateFormatVariant.ShortDate,
    caption: 'Month and day number examples (Month and day for Eng, Day and Month for Fr)',
  },
  {
    variant: DateFormatVariant.YearlyFullDate,
    caption:
      'Month, day number and year examples (Month Day comma and Year for Eng, Day Month and Year for Fr)',
  },
  {
    variant: DateFormatVariant.WeeklyFullDate,
    caption:
      'Day name, month and day number examples (DayName comma ShortMonth and Day for Eng, DayName Day and ShortMonth for Fr)',
  },
  {
    variant: DateFormatVariant.Hour,
    caption: 'Hour examples (12h with am/pm for Eng, 24h without am/pm for Fr)',
  },
];

/**
 * With two moments, each text has three entries joined by line breaks. The captions describe
 * English and French, but no language is passed to the formatter here.
 */
export function DateFormats() {
  const styles = getStyles(useTheme());
  return (
    <Block title="Date Formats">
      {groups.map(({ variant, caption }) => (
        <Text key={variant} style={styles.messageBody}>
          {[caption, ...moments.map(moment => getFormattedDate(moment, variant))].join('\n')}
        </Text>
      ))}
    </Block>
  );
}
