import { memo } from 'react';
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';

import { Icon } from '@/assets';
import { PressArea } from '@/components';
import { useLatestCallback } from '@/domain/common';
import type { TravelAdvisory } from '@/domain/trips';
import { capitalized, removeHTML, separateWords } from '@/model/utilities';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface TravelAdvisoryBannerProps {
  /** Pass the same list until it changes, so that the banner is not rendered again. */
  travelAdvisories: readonly TravelAdvisory[];
  /** Advisories of this type are for all travellers, and have no coloured mark. */
  generalTravelAlertType: number;
  openTravelAdvisoryLink: (advisory: TravelAdvisory) => void;
}

export function TravelAdvisoryBanner({
  openTravelAdvisoryLink,
  ...rest
}: TravelAdvisoryBannerProps) {
  return <Strip {...rest} openTravelAdvisoryLink={useLatestCallback(openTravelAdvisoryLink)} />;
}

const Strip = memo(function Strip({
  travelAdvisories,
  generalTravelAlertType,
  openTravelAdvisoryLink,
}: TravelAdvisoryBannerProps) {
  const styles = getStyles(useTheme());
  const window = useWindowDimensions();
  const isSingle = travelAdvisories.length < 2;
  const room = window.width - 2 * styles.row.paddingHorizontal;
  const width = isSingle ? room : Math.min(312, room);
  // Larger words also leave more unused space at the end of each line, so the number of lines grows faster than the text.
  const lines = Math.ceil(2.5 * window.fontScale - 1.5);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      bounces={!isSingle}
      overScrollMode={isSingle ? 'never' : 'always'}
      contentContainerStyle={styles.row}
    >
      {travelAdvisories.map(advisory => {
        const title = separateWords(advisory.title);
        const summary = removeHTML(capitalized(advisory.description));
        return (
          <PressArea
            key={advisory.id}
            label={`${title}. ${summary}`}
            onPress={() => openTravelAdvisoryLink(advisory)}
            style={[styles.item, { width }]}
          >
            {advisory.alertType !== generalTravelAlertType && (
              <View style={[styles.mark, advisory.isNew && styles.markOfNew]} />
            )}
            <View style={styles.texts}>
              <Text numberOfLines={lines} style={styles.title}>
                {title}
              </Text>
              <Text numberOfLines={lines} style={styles.summary}>
                {summary}
              </Text>
            </View>
            <Icon name="chevron_small_right" />
          </PressArea>
        );
      })}
    </ScrollView>
  );
});
