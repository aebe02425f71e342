import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, type Text, type TextStyle, useWindowDimensions, View } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { ColorPalette, useTheme } from '@/theme';

import { type AppBarIcon, AppBarIconButton, type AppBarMode } from '../AppBar';
import { CompactText } from '../CompactText';
import { HeadingText } from '../HeadingText';
import { Logo } from './Logo';
import { getStyles } from './styles';

export interface TitleProps {
  ref?: Ref<TitleParts>;
  variant?:
    'Default' | 'Large' | 'Account' | 'Logo' | 'SmallSubline' | 'BigSubline' | 'BigSublineIcon';
  mode?: AppBarMode;
  title?: string;
  subtitle?: readonly [first?: string, second?: string, icon?: AppBarIcon, separator?: string];
  avatar?: IconName;
  centered?: boolean;
  isLogoAccessible?: boolean;
  /** Read out instead of the title. */
  accessibilityText?: string;
}

/** The views to which a screen reader can be moved. */
export interface TitleParts {
  logoRef: View | null;
  headerRef: Text | null;
}

/** The title of an `AppBar`. */
export function Title(props: TitleProps) {
  const theme = useTheme();
  const { ref, variant = 'Default', mode = theme.scheme, centered = false } = props;
  const [first = '', second = '', icon, separator = ''] = props.subtitle ?? [];
  const styles = getStyles(theme, mode, centered, useWindowDimensions().width);

  const logo = useRef<View>(null);
  const header = useRef<Text>(null);
  useImperativeHandle(ref, () => ({
    get logoRef() {
      return logo.current;
    },
    get headerRef() {
      return header.current;
    },
  }));

  const heading = (style: StyleProp<TextStyle>) => (
    <HeadingText
      isCompact
      ref={header}
      title={props.title ?? ''}
      accessibilityTitle={props.accessibilityText}
      style={style}
    />
  );

  switch (variant) {
    case 'Default':
      return heading(styles.default);
    case 'Large':
      return heading(styles.large);
    case 'Logo':
      return <Logo ref={logo} mode={mode} isAccessible={props.isLogoAccessible} />;
    case 'Account':
      return (
        <View style={styles.account}>
          {props.avatar && (
            <Icon
              name={props.avatar}
              size={64}
              color={styles.accountHeading.color}
              style={styles.avatar}
            />
          )}
          <View style={styles.accountTexts}>
            {heading(styles.accountHeading)}
            <CompactText style={styles.accountText}>{first}</CompactText>
          </View>
        </View>
      );
    case 'SmallSubline':
      return (
        <View style={styles.smallSubline}>
          {heading(styles.smallSublineHeading)}
          <CompactText style={styles.smallSublineText}>{first}</CompactText>
        </View>
      );
    case 'BigSubline':
      return (
        <View style={styles.bigSubline}>
          {heading(styles.bigSublineHeading)}
          <View style={styles.bigSublineRow}>
            <View
              accessible
              aria-label={[first, separator, second].join(' ')}
              style={styles.bigSublineRoute}
            >
              <CompactText style={styles.bigSublineText}>{first}</CompactText>
              <CompactText style={styles.bigSublineText}>{separator}</CompactText>
              <CompactText style={styles.bigSublineText}>{second}</CompactText>
            </View>
            {icon && <AppBarIconButton {...icon} small mode={mode} />}
          </View>
        </View>
      );
    case 'BigSublineIcon':
      return (
        <View style={styles.bigSublineIcon}>
          {heading(styles.bigSublineIconHeading)}
          <View style={styles.bigSublineIconRow}>
            <CompactText numberOfLines={1} style={styles.bigSublineIconPlace}>
              {first}
            </CompactText>
            {icon && (
              <Icon
                name={icon.icon}
                size={20}
                color={mode === 'light' ? ColorPalette.darkBlue300 : ColorPalette.darkBlue200}
              />
            )}
            <CompactText numberOfLines={1} style={styles.bigSublineIconPlace}>
              {second}
            </CompactText>
          </View>
        </View>
      );
  }
}
