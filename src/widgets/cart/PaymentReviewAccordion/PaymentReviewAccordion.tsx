import { useState } from 'react';
import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { PressArea } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { formatPrice, PriceLine } from '../PriceLine';
import { getStyles } from './styles';

export interface PaymentReviewSubItem {
  name: string;
  /** Negative for a credit. */
  cost: number;
}

interface PaymentReviewAccordionProps {
  item: string;
  total: string;
  totalPoints?: number;
  subItems: readonly PaymentReviewSubItem[];
}

/** A kind of charge or credit with its total. Pressing it shows the single items. */
export function PaymentReviewAccordion(props: PaymentReviewAccordionProps) {
  const { item, total, totalPoints, subItems } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const [expanded, setExpanded] = useState(false);
  const points =
    totalPoints !== undefined &&
    `-${localize('cancelFlight.points.label', { points: totalPoints })}`;
  return (
    <View>
      <PressArea
        label={[item, total, points].filter(Boolean).join(', ')}
        aria-expanded={expanded}
        onPress={() => setExpanded(!expanded)}
        style={styles.header}
      >
        <PriceLine title={item} price={total} textStyle={styles.text} style={styles.headerLine}>
          {points && <Text style={styles.points}>{points}</Text>}
        </PriceLine>
        <Icon name={expanded ? 'chevron_small_up' : 'chevron_small_down'} />
      </PressArea>
      {expanded &&
        subItems.map(({ name, cost }, index) => {
          const price = formatPrice(cost);
          return (
            <PriceLine
              key={index}
              accessible
              aria-label={localize('list.item.screenReaderLabel', {
                index: index + 1,
                total: subItems.length,
                label: `${name} ${price}`,
              })}
              title={name}
              price={price}
              textStyle={styles.text}
              style={styles.subItem}
            />
          );
        })}
    </View>
  );
}
