import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { useLocalization } from '@/localization';

import { InlineLink } from '../InlineLink';

export interface TextWithLinksItem {
  text: string;
  /** Makes this text a link. */
  action?: () => void;
  accessibilityLabel?: string;
}

interface TextWithLinksProps {
  items: readonly TextWithLinksItem[];
  textStyle?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** A paragraph with links in it. Screen readers read it out as one text, and offer the links as actions. */
export function TextWithLinks(props: TextWithLinksProps) {
  const { items, textStyle, linkStyle, contentStyle, accessibilityLabel } = props;
  const { localize } = useLocalization();
  const links = new Map(items.filter(item => item.action).map(item => [item.text, item]));
  return (
    <View
      accessible
      aria-label={accessibilityLabel}
      style={contentStyle}
      accessibilityActions={[...links.values()].map(link => ({
        name: link.text,
        label: localize('textLink.accessibilityAction.Label', {
          link: link.accessibilityLabel ?? link.text,
        }),
      }))}
      onAccessibilityAction={event => links.get(event.nativeEvent.actionName)?.action?.()}
    >
      <Text style={textStyle}>
        {items.map(({ text, action, accessibilityLabel: label }, index) =>
          action ? (
            <InlineLink key={index} label={label} onPress={action} style={linkStyle}>
              {text}
            </InlineLink>
          ) : (
            <Text key={index}>{text}</Text>
          ),
        )}
      </Text>
    </View>
  );
}
