/*
 * Draws the bottom of a booking card: the action that opens the flight details, the fare, and the
 * confirmation numbers. Whether onViewFlightDetails is given decides if the action appears, and
 * the count of confirmation numbers decides the layout of their column. Screen readers get all
 * numbers in one label from getConfirmationNumbersLabel, which is why the visible title is hidden
 * from them.
 */
import { Text, View } from 'react-native';

import { CompactText, IconButton, TextColumn } from '@/components';
import { useLocalization } from '@/localization';
import type { FareType } from '@/model/enumerations';
import type { BookingCardModel } from '@/model/records';
import { useTheme } from '@/theme';

import { CardFooterActions } from '../CardFooterActions';
import { FareLines } from '../CardParts';
import { getConfirmationNumbersLabel } from './bookingCardTexts';
import { getStyles } from './styles';

interface BookingCardFooterProps {
  card: BookingCardModel;
  /** Undefined for a cancelled flight. */
  onViewFlightDetails?: () => void;
  onFareTypeTap: (fareType: FareType) => void;
  /**
   * Can be reached only with two or more confirmation numbers, because the info button is not
   * drawn otherwise.
   */
  onConfirmationNumberPress: () => void;
}

export function BookingCardFooter(props: BookingCardFooterProps) {
  const { card, onViewFlightDetails, onFareTypeTap, onConfirmationNumberPress } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Carrier and number together form the React key, so the same pair must not occur twice. A
  // number without a carrier name is shown bare.
  const { confirmationNumbers } = card;
  // Two numbers give a column of 125, aligned right, with the info button. One number gives a
  // column of 95 without it. An empty list is laid out like a single number, with just the title.
  const hasPartners = confirmationNumbers.length > 1;
  return (
    <View style={styles.footer}>
      {onViewFlightDetails && <CardFooterActions oversized onPress={onViewFlightDetails} />}
      <View style={[styles.footerRow, !onViewFlightDetails && styles.footerRowAlone]}>
        <View style={styles.fare}>
          <FareLines card={card} onFareTypeTap={onFareTypeTap} />
        </View>
        <TextColumn width={hasPartners ? 125 : 95} style={styles.confirmation}>
          <View style={[styles.confirmationTitle, hasPartners && styles.atEnd]}>
            <CompactText aria-hidden style={styles.label}>
              {localize('bookingDetailsCard.confirmationTitle')}
            </CompactText>
            {hasPartners && (
              <IconButton
                icon="info"
                size={18}
                label={localize('bookingDetailsCard.confirmationButtonAccessibilityLabel')}
                onPress={onConfirmationNumberPress}
              />
            )}
          </View>
          <View accessible aria-label={getConfirmationNumbersLabel(card)}>
            {confirmationNumbers.map(({ carrierName, confirmationNumber }) => (
              <Text
                key={`${carrierName} ${confirmationNumber}`}
                style={hasPartners ? styles.partnerNumber : styles.number}
              >
                {carrierName
                  ? localize('bookingDetailsCard.confirmationFormat', {
                      carrierName,
                      confirmationNumber,
                    })
                  : confirmationNumber}
              </Text>
            ))}
          </View>
        </TextColumn>
      </View>
    </View>
  );
}
