import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewProps,
} from 'react-native';

import { TextColumn } from '@/components';

interface PriceLineProps extends ViewProps {
  title: string;
  price: string;
  textStyle: StyleProp<TextStyle>;
  /** Shown below the price. */
  children?: ReactNode;
}

/** A title with a price. If large text leaves too little room, the price moves to a line of its own. */
export function PriceLine({ title, price, textStyle, children, style, ...rest }: PriceLineProps) {
  return (
    <View {...rest} style={[styles.line, style]}>
      <TextColumn width={80}>
        <Text style={textStyle}>{title}</Text>
      </TextColumn>
      <View style={styles.price}>
        <Text style={textStyle}>{price}</Text>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  price: { alignItems: 'flex-end', marginLeft: 'auto' },
});
