import { ActivityIndicator, View } from 'react-native';

import { Button } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { CardFailure, CardNotice } from '../CardNotice';
import type { HomeCardData } from './homeCardData';
import { getCheckInNotOpenText } from './homeCardTexts';
import { getStyles } from './styles';

export interface CardActions {
  onManageBooking: () => void;
  onBoardingPassTap: () => void;
  onCheckIn: () => void;
  onRefresh: () => void;
}

interface CardBottomProps extends CardActions {
  card: HomeCardData;
}

/** The buttons for the trip, or a spinner or an error while its data is missing. */
export function HomeCardBottom({ card, ...actions }: CardBottomProps) {
  const { localize } = useLocalization();
  const { checkInNotOpenTime } = card;
  const styles = getStyles(useTheme());

  const boardingPass = card.showBoardingPass && (
    <Button
      variant="secondary"
      text={localize('home.flightCard.boardingPass')}
      enabled={card.canViewBoardingPass}
      onPress={actions.onBoardingPassTap}
    />
  );
  if (card.loading || card.error) {
    return (
      <View style={styles.bottom}>
        {card.loading ? (
          <Loading />
        ) : (
          <View style={styles.failure}>
            <CardFailure onRefresh={actions.onRefresh} />
          </View>
        )}
        {/* A traveller at the gate needs the boarding pass, even if the rest is still loading or has failed. */}
        {card.canViewBoardingPass && boardingPass}
      </View>
    );
  }

  const hasNotice = card.isActionRequired || checkInNotOpenTime !== undefined;
  return (
    <View style={[styles.bottom, hasNotice && styles.bottomWithNotice]}>
      {card.isActionRequired && (
        <CardNotice icon="alert_closed" text={localize('home.flightCard.actionRequired')} />
      )}
      {checkInNotOpenTime && (
        <CardNotice
          icon={card.showDepartingIcon ? 'flight_depart' : 'alert_closed'}
          text={getCheckInNotOpenText(checkInNotOpenTime)}
        />
      )}
      <Button
        variant="tertiary"
        text={localize('home.flightCard.manageBooking')}
        enabled={card.canManageBooking}
        onPress={actions.onManageBooking}
      />
      {boardingPass}
      {card.showCheckIn && (
        <Button
          variant="tertiary"
          text={localize('home.flightCard.checkIn')}
          enabled={card.canCheckIn}
          onPress={actions.onCheckIn}
        />
      )}
    </View>
  );
}

function Loading() {
  const { localize } = useLocalization();
  const theme = useTheme();
  const styles = getStyles(theme);
  return (
    <ActivityIndicator
      size="small"
      color={theme.colors.text}
      aria-label={localize('home.flightCard.loading')}
      style={styles.spinner}
    />
  );
}
