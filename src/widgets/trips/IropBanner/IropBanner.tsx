import { useState } from 'react';
import { type LayoutChangeEvent, Text, useWindowDimensions, View } from 'react-native';

import { PressArea } from '@/components';
import { useLocalization } from '@/localization';
import type { IropInfo } from '@/model/records';
import { useTheme } from '@/theme';

import { getIropMessage, type IropMessage } from './iropMessage';
import { getStyles } from './styles';

interface IropBannerProps {
  iropInfo: IropInfo;
  openIropSheet: () => void;
}

const MAX_IROP_TEXT_LINE_COUNT: Record<IropInfo['kind'], number> = {
  travelAdvisory: 7,
  rebooked: 6,
  cancelled: 7,
  delayed: 7,
};

/** Shows the beginning of the message about a trip that the airline has changed. `IropSheet` shows the full message. */
export function IropBanner({ iropInfo, openIropSheet }: IropBannerProps) {
  const styles = getStyles(useTheme());
  const { width, fontScale } = useWindowDimensions();
  const message = getIropMessage(iropInfo);
  // If the text or its width changes, a new key makes the banner measure it again.
  const key = JSON.stringify([message, width, fontScale]);
  return (
    <View style={styles.banner}>
      <View style={styles.mark} />
      <ShortenedMessage
        key={key}
        message={message}
        lines={MAX_IROP_TEXT_LINE_COUNT[iropInfo.kind]}
        onReadMore={openIropSheet}
      />
    </View>
  );
}

interface ShortenedMessageProps {
  message: IropMessage;
  lines: number;
  onReadMore: () => void;
}

function ShortenedMessage({ message, lines, onReadMore }: ShortenedMessageProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { isTruncated, isMeasured, onLayout } = useTruncation();
  const { title, headline = title, paragraphs } = message;
  const readMore = localize('bookingDetails.irop.readMoreCta');
  return (
    <View style={styles.column}>
      <Text numberOfLines={isMeasured ? lines : undefined} onLayout={onLayout} style={styles.text}>
        <Text style={styles.strong}>{headline}</Text>
        {paragraphs.map((paragraph, index) => (
          <Text key={index}>
            {'\n\n'}
            {paragraph.title && <Text style={styles.strong}>{`${paragraph.title}\n`}</Text>}
            {paragraph.pieces.map(({ text }) => text)}
          </Text>
        ))}
      </Text>
      {isTruncated && (
        <PressArea label={readMore} onPress={onReadMore} hitSlop={10} style={styles.readMoreArea}>
          <Text style={styles.readMore}>{readMore}</Text>
        </PressArea>
      )}
    </View>
  );
}

/**
 * Whether the text is cut off because its number of lines is limited. Browsers do not report the number of lines, so this compares
 * the height of the text with its full height.
 */
function useTruncation() {
  const [heights, setHeights] = useState({ full: 0, shown: 0 });
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout; // 0 while the screen is hidden
    setHeights(({ full }) => ({ full: Math.max(full, height), shown: height }));
  };
  return { isTruncated: heights.shown < heights.full, isMeasured: heights.full > 0, onLayout };
}
