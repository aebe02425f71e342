import { Text } from 'react-native';

import { CompactText } from '@/components';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface StationNameProps {
  code: string;
  city?: string;
  align?: 'left' | 'right';
}

/** The airport of a departure or an arrival. The view around it has the label for screen readers. */
export function StationName({ code, city, align }: StationNameProps) {
  const styles = getStyles(useTheme());
  return (
    <>
      <CompactText style={[styles.code, { textAlign: align }]}>{code}</CompactText>
      {city !== undefined && <Text style={[styles.city, { textAlign: align }]}>{city}</Text>}
    </>
  );
}
