import { Fragment } from 'react';
import { Text, View } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { HeadingText, InfoMessageView, PressArea, TextWithLinks } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { explainMissingOptions } from './restrictions';
import { getStyles } from './styles';
import type { useBookingDetailsScreen } from './useBookingDetailsScreen';

interface ManageSectionProps {
  screen: ReturnType<typeof useBookingDetailsScreen>;
}

/** What the traveller can do with the booking. What is not possible can be pressed, too, and says why. */
export function ManageSection({ screen }: ManageSectionProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const trip = screen.booking?.trip;
  const options = trip?.options;
  // Without the rules nobody knows. A press asks for them.
  const isUnknown = !screen.booking?.businessRules;
  const message = trip?.isPastTrip ? undefined : options?.manageBookingInfoMessage;
  return (
    <View style={styles.band}>
      <HeadingText
        headingLevel="h2"
        title={localize('bookingDetails.manageTitle')}
        style={styles.heading}
      />
      {message !== undefined && (
        <InfoMessageView type="General">
          <TextWithLinks
            items={explainMissingOptions(message)}
            textStyle={styles.smallText}
            linkStyle={styles.link}
          />
        </InfoMessageView>
      )}
      <View>
        {options?.isChangeFlightVisible && (
          <ManageBookingOption
            name="changeFlight"
            accessibilityTitle={localize('bookingDetails.manage.changeFlight.accessibility')}
            icon="airplane_ticket"
            enabled={isUnknown || options.isChangeFlightEnabled}
            onPress={screen.onModifyFlight}
          />
        )}
        {options?.isManageBookingAvailable && (
          <>
            <ManageBookingOption
              name="changeSeats"
              icon="seat"
              enabled={isUnknown || options.isSeatsEnabled}
              onPress={screen.onChangeSeats}
            />
            <ManageBookingOption
              name="addBags"
              icon="bag"
              enabled={isUnknown || options.isBagEnabled}
              onPress={screen.onAddBags}
            />
          </>
        )}
        <ManageBookingOption
          name="passengers"
          icon="person"
          isWaiting={!trip}
          onPress={screen.onViewPassenger}
          isLast
        />
      </View>
    </View>
  );
}

interface ManageBookingOptionProps {
  name: 'changeFlight' | 'changeSeats' | 'addBags' | 'passengers';
  accessibilityTitle?: string;
  icon: IconName;
  enabled?: boolean;
  /** For the booking, without which there is nothing to open. */
  isWaiting?: boolean;
  onPress: () => void;
  isLast?: boolean;
}

function ManageBookingOption(props: ManageBookingOptionProps) {
  const { name, icon, enabled = true, isWaiting = false, onPress, isLast = false } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const title = localize(`bookingDetails.manage.${name}`);
  const description = localize(`bookingDetails.manage.${name}.subline`);
  const isFaint = isWaiting || !enabled;
  const tint = isFaint ? styles.disabled.color : styles.option.color;
  return (
    <Fragment>
      <PressArea
        label={`${props.accessibilityTitle ?? title}, ${description}`}
        disabled={isWaiting}
        onPress={onPress}
        style={styles.option}
      >
        <View style={styles.optionBadge}>
          <Icon name={icon} size={24} color={tint} />
        </View>
        <View style={styles.optionTexts}>
          <Text style={[styles.optionTitle, isFaint && styles.disabled]}>{title}</Text>
          <Text style={[styles.smallText, isFaint && styles.disabled]}>{description}</Text>
        </View>
        {!isWaiting && (
          <Icon name={enabled ? 'chevron_small_right' : 'question_mark'} size={enabled ? 12 : 20} />
        )}
      </PressArea>
      {!isLast && <View style={styles.optionDivider} />}
    </Fragment>
  );
}
