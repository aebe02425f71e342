/*
 * Draws a trip as a card with a picture of its destination, a check-in badge, the details below
 * and, after an error, a link for refreshing. `MyTripsCard` only passes its callbacks through
 * `useLatestCallback`, and the memoized `Card` does the drawing. A list can therefore pass new
 * functions each time without having its cards drawn again, while a press still reaches the newest
 * function.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';

import { getCityPicture, Icon, Picture } from '@/assets';
import { PressArea, ShadowView } from '@/components';
import { useLatestCallback } from '@/domain/common';
import { useLocalization } from '@/localization';
import { Shadows, useTheme } from '@/theme';

import { RefreshLink } from '../CardNotice';
import { MyTripsCardBottom } from './MyTripsCardBottom';
import type { MyTripsCardData } from './myTripsCardData';
import { getCardLabel, getCheckInBadge } from './myTripsCardTexts';
import { getStyles } from './styles';

interface MyTripsCardProps {
  /** Pass the same object until it changes, so that the card is not rendered again. */
  cardData: MyTripsCardData;
  onPress: () => void;
  /** Loads the missing data again after an error. */
  onRefresh: () => void;
}

/** A trip in a list of trips. Pressing the card opens the trip. */
export function MyTripsCard({ cardData, onPress, onRefresh }: MyTripsCardProps) {
  return (
    <Card
      cardData={cardData}
      onPress={useLatestCallback(onPress)}
      onRefresh={useLatestCallback(onRefresh)}
    />
  );
}

/**
 * `memo` compares each prop by identity. A new `cardData` object draws the card again even if its
 * content is equal, and a field changed inside the same object goes unnoticed, so changes must
 * come as a new object.
 */
const Card = memo(function Card({ cardData, onPress, onRefresh }: MyTripsCardProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const badge = getCheckInBadge(cardData);
  // The link for refreshing is placed beside the press area and not in it, so that each is a
  // button of its own.
  return (
    <ShadowView shadow={Shadows.elevation4Blue} style={styles.card}>
      <PressArea label={getCardLabel(cardData)} onPress={onPress}>
        <View style={styles.picture}>
          <Picture
            name={getCityPicture('trip_card_image', cardData.trip.destination)}
            width="100%"
          />
          {badge && (
            <View style={styles.badge}>
              <Icon name={badge.icon} size={18} />
              <Text style={styles.badgeText}>{localize(badge.text)}</Text>
            </View>
          )}
        </View>
        <MyTripsCardBottom card={cardData} />
      </PressArea>
      {cardData.error && (
        <View style={styles.retry}>
          <RefreshLink onPress={onRefresh} />
        </View>
      )}
    </ShadowView>
  );
});
