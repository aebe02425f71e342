import { memo } from 'react';
import { View } from 'react-native';

import { Icon } from '@/assets';
import { AccessibilityGroupContainer, ShadowView, TextColumn } from '@/components';
import { useLatestCallback } from '@/domain/common';
import { useLocalization } from '@/localization';
import { DateFormatVariant, getFormattedDate } from '@/model/dates';
import { accessibleAbbreviation } from '@/model/utilities';
import { ColorPalette, Shadows, useTheme } from '@/theme';

import { CardHeader, type CardTime, getFirstDay, StationName, TimeLines } from '../CardParts';
import { type CardActions, HomeCardBottom } from './HomeCardBottom';
import type { HomeCardData } from './homeCardData';
import { getCardTime } from './homeCardTexts';
import { getStyles } from './styles';

interface HomeFlightCardProps extends CardActions {
  /** Pass the same object until it changes, so that the card is not rendered again. */
  cardData: HomeCardData;
  /** By default, the card fills the available width. */
  cardWidth?: number;
  /** Called when the traveller presses the badge "See details". */
  onSeeDetails: () => void;
}

/** A trip on Home, with buttons for what the traveller can do now. */
export function HomeFlightCard({ cardData, cardWidth, ...actions }: HomeFlightCardProps) {
  return (
    <Card
      cardData={cardData}
      cardWidth={cardWidth}
      onManageBooking={useLatestCallback(actions.onManageBooking)}
      onBoardingPassTap={useLatestCallback(actions.onBoardingPassTap)}
      onCheckIn={useLatestCallback(actions.onCheckIn)}
      onSeeDetails={useLatestCallback(actions.onSeeDetails)}
      onRefresh={useLatestCallback(actions.onRefresh)}
    />
  );
}

const Card = memo(function Card({
  cardData,
  cardWidth,
  onSeeDetails,
  ...actions
}: HomeFlightCardProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { flightIds, loading } = cardData;
  const firstDay = getFirstDay(cardData.departureTimeEstimated, cardData.departureTimeActual);
  return (
    <ShadowView shadow={Shadows.elevation5} style={[styles.card, { width: cardWidth }]}>
      <AccessibilityGroupContainer contentContainerStyle={styles.content}>
        <CardHeader
          title={getFormattedDate(firstDay, DateFormatVariant.ShortDate)}
          subtitle={localize('home.flightCard.flightNumbers', {
            flightNumbers: flightIds.join(', '),
            count: flightIds.length,
          })}
          status={loading ? undefined : cardData.status}
          onSeeDetails={onSeeDetails}
        />

        <View style={styles.row}>
          <Station
            code={cardData.departureAirportId}
            city={cardData.departureCity}
            labelKey="home.flightCard.departureAccessibilityLabel"
          />
          <Icon
            name="plane_horizontal_filled"
            size={20}
            color={ColorPalette.darkBlue300}
            style={styles.plane}
          />
          <Station
            code={cardData.arrivalAirportId}
            city={cardData.arrivalCity}
            labelKey="home.flightCard.arrivalAccessibilityLabel"
            isAtEnd
          />
        </View>

        <View style={styles.row}>
          <Time {...getCardTime(cardData, 'departure')} isStruck={cardData.isCancelled} />
          <Time {...getCardTime(cardData, 'arrival')} isStruck={cardData.isCancelled} isAtEnd />
        </View>

        <HomeCardBottom card={cardData} {...actions} />
      </AccessibilityGroupContainer>
    </ShadowView>
  );
});

interface StationProps {
  code: string;
  city: string;
  labelKey:
    'home.flightCard.departureAccessibilityLabel' | 'home.flightCard.arrivalAccessibilityLabel';
  isAtEnd?: boolean;
}

function Station({ code, city, labelKey, isAtEnd }: StationProps) {
  const { localize } = useLocalization();
  const label = localize(labelKey, {
    airportCode: accessibleAbbreviation(code),
    airportName: city,
  });
  return (
    <TextColumn accessible aria-label={label} width={100}>
      <StationName code={code} city={city} align={isAtEnd ? 'right' : 'left'} />
    </TextColumn>
  );
}

interface TimeProps extends CardTime {
  isStruck: boolean;
  isAtEnd?: boolean;
}

function Time({ label, isAtEnd, ...times }: TimeProps) {
  const styles = getStyles(useTheme());
  return (
    <View accessible aria-label={label} style={styles.half}>
      <TimeLines {...times} align={isAtEnd ? 'right' : 'left'} />
    </View>
  );
}
