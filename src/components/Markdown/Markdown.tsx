import { Fragment, type ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { openURL } from '@/model/utilities';
import { useTheme } from '@/theme';

import { HeadingText } from '../HeadingText';
import { InlineLink } from '../InlineLink';
import { type Inline, parseInlines, parseMarkdown } from './parseMarkdown';
import { getStyles } from './styles';

/** Added to the default styles. */
export interface MarkdownStyles {
  body?: StyleProp<TextStyle>;
  link?: StyleProp<TextStyle>;
  bullet?: StyleProp<TextStyle>;
  listItem?: StyleProp<ViewStyle>;
  /** The container of the blocks. Its `gap` is the distance between them. */
  blocks?: StyleProp<ViewStyle>;
}

interface MarkdownProps {
  children: string;
  styles?: MarkdownStyles;
  /** Called if a link cannot be opened. */
  onLinkFailure: (error: unknown) => void;
}

export function Markdown({ children, styles: customStyles = {}, onLinkFailure }: MarkdownProps) {
  const styles = getStyles(useTheme());
  const body = [styles.body, customStyles.body];

  const draw = (inline: Inline): ReactNode => {
    switch (inline.kind) {
      case 'text':
        return inline.text;
      case 'link':
        return markdownrenderRules.link(
          inline.address,
          drawAll(inline.content),
          [styles.link, customStyles.link],
          onLinkFailure,
        );
      case 'html_inline':
        return markdownrenderRules.html_inline(inline.tag);
      default:
        return <Text style={styles[inline.kind]}>{drawAll(inline.content)}</Text>;
    }
  };
  const drawAll = (inlines: Inline[]) =>
    inlines.map((inline, index) => <Fragment key={index}>{draw(inline)}</Fragment>);

  return (
    <View style={[styles.blocks, customStyles.blocks]}>
      {parseMarkdown(children).map(({ kind, text }, index) => {
        if (kind === 'heading') {
          return (
            <HeadingText
              key={index}
              headingLevel="h2"
              title={text}
              style={[body, styles.heading]}
            />
          );
        }
        const content = drawAll(parseInlines(text));
        if (kind === 'paragraph') {
          return (
            <Text key={index} style={body}>
              {content}
            </Text>
          );
        }
        return (
          <View key={index} style={[styles.listItem, customStyles.listItem]}>
            <Text style={[body, customStyles.bullet]} aria-hidden>
              •
            </Text>
            <Text style={[body, styles.itemText]}>{content}</Text>
          </View>
        );
      })}
    </View>
  );
}

export const markdownrenderRules = {
  link: (
    address: string,
    content: ReactNode,
    style: StyleProp<TextStyle>,
    onFailure: (error: unknown) => void,
  ) => (
    <InlineLink style={style} onPress={() => openURL(address).catch(onFailure)}>
      {content}
    </InlineLink>
  ),
  /** The airline's descriptions contain more HTML tags than the app can draw. Only line breaks are drawn. */
  html_inline: (tag: string) => (/^<br ?\/?>$/i.test(tag.trim()) ? '\n' : null),
};
