/*
 * Puts the booking card together from a header, the trip and a footer. The exported component only
 * prepares the callbacks; the memoized Card inside does the drawing. The status goes to the header
 * as it is, while the trip and the footer depend just on whether the flight is cancelled.
 */
import { memo } from 'react';

import { AccessibilityGroupContainer, ShadowView } from '@/components';
import { useLatestCallback } from '@/domain/common';
import { useLocalization } from '@/localization';
import { DateFormatVariant, getFormattedDate } from '@/model/dates';
import { type FareType, FlightStatus } from '@/model/enumerations';
import type { BookingCardModel } from '@/model/records';
import { Shadows, useTheme } from '@/theme';

import { CardHeader, getFirstDay } from '../CardParts';
import { BookingCardFooter } from './BookingCardFooter';
import { BookingCardTrip } from './BookingCardTrip';
import { getStyles } from './styles';

interface BookingDetailsCardProps {
  /** Pass the same object until it changes, so that the card is not rendered again. */
  cardData: BookingCardModel;
  status?: FlightStatus;
  /** Opens the flight details. */
  onPress: () => void;
  onFareTypeTap: (fareType: FareType) => void;
  /** Explains why there are several confirmation numbers. */
  onConfirmationNumberPress: () => void;
}

/** A journey of a booking, with its route, times, fare and confirmation numbers. */
export function BookingDetailsCard(props: BookingDetailsCardProps) {
  // Callers may pass new inline functions on each render. Card skips rendering only if all its
  // props are the same, so this relies on useLatestCallback to return a stable function.
  return (
    <Card
      cardData={props.cardData}
      status={props.status}
      onPress={useLatestCallback(props.onPress)}
      onFareTypeTap={useLatestCallback(props.onFareTypeTap)}
      onConfirmationNumberPress={useLatestCallback(props.onConfirmationNumberPress)}
    />
  );
}

/**
 * The rest in actions holds the two callbacks for the fare and the confirmation numbers, which go
 * to the footer untouched. A new callback prop would end up there as well.
 */
const Card = memo(function Card({
  cardData,
  status,
  onPress,
  ...actions
}: BookingDetailsCardProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { flightIds, boardingTimeEstimated, boardingTimeActual } = cardData;
  // getCardTime calls getFirstDay with the same two values, so a "+1" beside a time refers to the
  // date in this title.
  const firstDay = getFirstDay(boardingTimeEstimated, boardingTimeActual);
  // A missing status counts as not cancelled. Cancelling strikes out the times and takes the
  // details action from the footer.
  const isCancelled = status === FlightStatus.Cancelled;
  return (
    <ShadowView shadow={Shadows.elevation4Blue} style={styles.card}>
      <AccessibilityGroupContainer contentContainerStyle={styles.content}>
        <CardHeader
          title={getFormattedDate(firstDay, DateFormatVariant.ShortDate)}
          subtitle={localize('bookingDetailsCard.flightNumbers', {
            flightNumbers: flightIds.join(', '),
            count: flightIds.length,
          })}
          status={status}
          onSeeDetails={onPress}
        />
        <BookingCardTrip card={cardData} isCancelled={isCancelled} />
        <BookingCardFooter
          card={cardData}
          onViewFlightDetails={isCancelled ? undefined : onPress}
          {...actions}
        />
      </AccessibilityGroupContainer>
    </ShadowView>
  );
});
