/*
 * Centres a picture, a title and a body text in a column. The texts are rendered as given, so the
 * caller has to localize them. The caller's styles come last and override those of the theme.
 */
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { Picture, type PictureName } from '@/assets';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface EmptyStateProps {
  style?: StyleProp<ViewStyle>;
  imageSource: PictureName;
  title: string;
  body: string;
  titleStyle?: StyleProp<TextStyle>;
  bodyStyle?: StyleProp<TextStyle>;
}

/** Shown instead of an empty list. */
export function EmptyState(props: EmptyStateProps) {
  const styles = getStyles(useTheme());
  return (
    <View style={[styles.column, props.style]}>
      <Picture name={props.imageSource} />
      <Text style={[styles.title, props.titleStyle]}>{props.title}</Text>
      <Text style={[styles.body, props.bodyStyle]}>{props.body}</Text>
    </View>
  );
}
