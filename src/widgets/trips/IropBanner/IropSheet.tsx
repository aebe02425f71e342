/*
 * Shows the whole message about a changed trip in a bottom sheet that scrolls. The texts come from
 * `getIropMessage`, in which a piece of a paragraph can name a link. The sheet looks up the
 * callback prop of that name and passes it on as the action of the piece; a piece without a link
 * gets no action.
 */
import { ScrollView, Text, View } from 'react-native';

import { AppBottomSheet, HeadingText, TextWithLinks } from '@/components';
import type { IropInfo } from '@/model/records';
import { useTheme } from '@/theme';

import { getIropMessage, type IropLink } from './iropMessage';
import { getStyles } from './styles';

/**
 * Requires one callback for each `IropLink`, so a link added to the messages does not compile
 * until the users of the sheet handle it.
 */
interface IropSheetProps extends Record<IropLink, () => void> {
  iropInfo: IropInfo;
  closeIropSheet: () => void;
}

/** Explains how the airline has changed a trip, and what the traveller can do. */
export function IropSheet({ iropInfo, closeIropSheet, ...actions }: IropSheetProps) {
  const styles = getStyles(useTheme());
  // The title already heads the sheet, so a missing headline is left out here, while the banner
  // shows the title in its place.
  const { title, headline, paragraphs } = getIropMessage(iropInfo);
  return (
    <AppBottomSheet title={title} onDismiss={closeIropSheet}>
      <ScrollView contentContainerStyle={styles.sheet}>
        {headline && <Text style={styles.sheetStrong}>{headline}</Text>}
        {paragraphs.map((paragraph, index) => (
          <View key={index}>
            {paragraph.title && (
              <HeadingText headingLevel="h3" title={paragraph.title} style={styles.sheetStrong} />
            )}
            <TextWithLinks
              items={paragraph.pieces.map(({ text, link }) => ({
                text,
                action: link && actions[link],
              }))}
              textStyle={paragraph.isFootnote ? styles.footnote : styles.sheetText}
              linkStyle={styles.link}
            />
          </View>
        ))}
      </ScrollView>
    </AppBottomSheet>
  );
}
