import { Text, View } from 'react-native';

import { Button, HeadingText, InfoMessageView } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import type { ShownTrip } from './shownBooking';
import { getStyles } from './styles';

interface BoardingPassSectionProps {
  checkIn: ShownTrip['checkIn'];
  onBoardingPassTap: () => void;
}

/** The button for the boarding passes, and notes about passengers who have none in the app. */
export function BoardingPassSection({ checkIn, onBoardingPassTap }: BoardingPassSectionProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const {
    showBoardingPass,
    missingSomeCheckIns,
    somePassengersAreInelegibleForOnlineBoardPass: hasIneligible,
  } = checkIn;
  if (!showBoardingPass && !missingSomeCheckIns && !hasIneligible) return null;
  return (
    <View style={styles.band}>
      <HeadingText
        headingLevel="h2"
        title={localize('bookingDetails.boardingPass')}
        style={styles.heading}
      />
      {hasIneligible && (
        <InfoMessageView
          type="General"
          title={checkIn.pendingBoardingPassUsers}
          body={localize(
            checkIn.anyPassengerHasUnpaidDodudIruvova
              ? 'bookingDetails.boardingPass.dodudIruvovaPaymentMissing'
              : 'bookingDetails.boardingPass.ineligible',
          )}
        />
      )}
      {missingSomeCheckIns && (
        <Text style={styles.text}>
          {localize(
            hasIneligible
              ? 'bookingDetails.boardingPass.allCheckedInSomeInelegible'
              : 'bookingDetails.boardingPass.missingSomeCheckIns',
          )}
        </Text>
      )}
      {showBoardingPass && (
        <Button
          variant="secondary"
          text={localize('bookingDetails.boardingPassCTA')}
          leftIcon="qr_code"
          edgeIcon="chevron_small_right"
          enabled={checkIn.canViewBoardingPass}
          onPress={onBoardingPassTap}
        />
      )}
    </View>
  );
}
