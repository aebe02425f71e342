/*
 * Shows the result of a cancellation: a confirmation text, the refund facts, and notes on what
 * happens next. `useCancellationProcessed` supplies a single outcome object, which the screen
 * reads for its layout and hands on to `RefundFacts`. Approval, travel credits and agency bookings
 * each change the wording independently, so several conditions here look at different combinations
 * of the same flags.
 */
import { ScrollView, Text, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Picture } from '@/assets';
import {
  AppBar,
  Button,
  HeadingText,
  InfoMessageView,
  TextWithLinks,
  type TextWithLinksItem,
  useHeaderFocus,
} from '@/components';
import { useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { AmountCurrencySymbol, formatAmount } from '@/model/amounts';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';
import { CARD_NAMES, PaymentFact } from '@/widgets/cart';

import {
  getDeclinedRefundNotes,
  getPointsNotes,
  getRefundNotes,
  getTravelCreditNotes,
} from './refundNotes';
import { getStyles } from './styles';
import { useCancellationProcessed } from './useCancellationProcessed';

/** Shows how much is refunded after a cancellation, and how. */
export function CancellationProcessedScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  const outcome = useCancellationProcessed();
  const { confirmationEmail, isApproved, isAgentBooking, isTravelCredits, refundPoints } = outcome;
  useScreenLog(NavigationIdentifier.CancellationProcessedScreen);
  const header = useHeaderFocus();
  // Travel credits are checked before approval, so a credit always brings its own note, while a
  // declined refund to a card brings none here. The points note is added separately: a declined
  // refund with 500 points still gets it. Zero points add no note.
  const footnotes = [
    ...(isTravelCredits ? getTravelCreditNotes() : isApproved ? getRefundNotes() : []),
    ...(refundPoints ? getPointsNotes() : []),
  ];
  // The back key and the button at the bottom share `onContinue`, so both ways out lead to the
  // same place. The button's text depends on whether the booking still has trips. The footer adds
  // the bottom inset as a margin, because it lies outside the scroll view.
  return (
    <View style={styles.page}>
      <AppBar iconVariant="NoIcons" onBackKey={outcome.onContinue} />
      <ScrollView contentContainerStyle={styles.content}>
        <Picture name="mr_brevan_checking_flights" style={styles.mascot} />
        <HeadingText ref={header} title={localize('cancelFlight.title')} style={styles.title} />
        {!!confirmationEmail && (
          <Text style={styles.email}>
            {localize(
              isAgentBooking
                ? 'cancelFlight.confirmationEmail.travelAgentRefundMessage'
                : 'cancelFlight.confirmationEmail.message',
              { confirmationEmail },
            )}
          </Text>
        )}
        <RefundFacts {...outcome} />
        {!isApproved && (
          <InfoMessageView type="General" containerStyle={styles.message}>
            <Paragraphs paragraphs={getDeclinedRefundNotes()} textStyle={styles.messageText} />
          </InfoMessageView>
        )}
        {footnotes.length > 0 && (
          <View style={styles.footnotes}>
            <Paragraphs paragraphs={footnotes} textStyle={styles.footnote} />
          </View>
        )}
      </ScrollView>
      <View style={[styles.footer, { marginBottom: bottom }]}>
        <Button
          variant="secondary"
          text={localize(
            outcome.hasTrips
              ? 'cancelFlight.cta.returnBoookingDetails'
              : 'cancelFlight.cta.returnHome',
          )}
          onPress={outcome.onContinue}
        />
      </View>
    </View>
  );
}

/**
 * Each inner array is one paragraph, made of plain and linked pieces in reading order.
 */
interface ParagraphsProps {
  paragraphs: (readonly TextWithLinksItem[])[];
  textStyle: TextStyle;
}

/**
 * The position is a sufficient key, because the paragraphs are fixed texts without state of their
 * own.
 */
function Paragraphs({ paragraphs, textStyle }: ParagraphsProps) {
  const styles = getStyles(useTheme());
  return (
    <View style={styles.paragraphs}>
      {paragraphs.map((items, index) => (
        <TextWithLinks key={index} items={items} textStyle={textStyle} linkStyle={styles.link} />
      ))}
    </View>
  );
}

/**
 * Lists the facts that apply, and always ends with the status. A part that is zero is left out:
 * with a refund of 0 and vouchers of 75, only "Vouchers returned" and "Status" remain, provided
 * that no card type is given.
 */
function RefundFacts(outcome: ReturnType<typeof useCancellationProcessed>) {
  const { isApproved, isAgentBooking, refundAmount, refundPoints, voucherAmount = 0 } = outcome;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // An agency booking is worded as a refund even if the outcome says travel credits, so it shows
  // "Payment type" and "Total refund". This matches `getRefundKind`, which has no credit type for
  // it.
  const isCredit = outcome.isTravelCredits && !isAgentBooking;
  // A text key rather than a finished text. If it is undefined, the whole line is left out.
  const kind = getRefundKind(outcome);
  // Vouchers and refund use the same currency, that of the outcome, so 1234.5 in CAD reads
  // "$1,234.50 CAD".
  const format = (amount: number) =>
    formatAmount({
      amount,
      currencyVariant: outcome.currency,
      currencySymbol: AmountCurrencySymbol.Dollar,
    });
  return (
    <View style={styles.facts}>
      {voucherAmount > 0 && (
        <PaymentFact
          label="cancelFlight.totalVouchers.label"
          value={format(voucherAmount)}
          look="good"
        />
      )}
      {kind && (
        <PaymentFact
          label={isCredit ? 'cancelFlight.creditType.label' : 'cancelFlight.paymentType.label'}
          value={localize(kind)}
        />
      )}
      {refundAmount > 0 && (
        <PaymentFact
          label={isCredit ? 'cancelFlight.totalCredit.label' : 'cancelFlight.totalRefund.label'}
          value={format(refundAmount)}
          look="good"
        />
      )}
      {refundPoints !== undefined && (
        <PaymentFact
          label="cancelFlight.totalPoints.label"
          value={localize('cancelFlight.points.label', { points: refundPoints })}
          look="good"
        />
      )}
      <PaymentFact
        label="cancelFlight.status.label"
        value={localize(
          isApproved ? 'cancelFlight.status.approved' : 'cancelFlight.status.declined',
        )}
        look={isApproved ? 'good' : 'bad'}
      />
    </View>
  );
}

/** Undefined if several kinds of cards were refunded, or none. */
function getRefundKind(outcome: ReturnType<typeof useCancellationProcessed>) {
  const { isAgentBooking, isTravelCredits, isQuiloraBooking, paymentCardType } = outcome;
  // Has to come first, because an agency booking can also have `isTravelCredits` set and would
  // otherwise be given a credit type.
  if (isAgentBooking) return 'cancelFlight.refund.unavailable';
  // A single card type such as UATP gives its name, "Universal Air Travel Plan". Without one, the
  // undefined value is returned as it is.
  if (!isTravelCredits) return paymentCardType && CARD_NAMES[paymentCardType];
  // The credit goes to an account or stays with the reservation, depending on this flag alone.
  return isQuiloraBooking
    ? 'cancelFlight.creditType.accountCredit'
    : 'cancelFlight.creditType.reservationCredit';
}
