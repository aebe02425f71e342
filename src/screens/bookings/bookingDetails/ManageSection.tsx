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
            enabled={options.isChangeFlightEnabled}
            onPress={screen.onModifyFlight}
          />
        )}
        {options?.isManageBookingAvailable && (
          <>
            <ManageBookingOption
              name="changeSeats"
              icon="seat"
              enabled={options.isSeatsEnabled}
              onPress={screen.onChangeSeats}
            />
            <ManageBookingOption
              name="addBags"
              icon="bag"
              enabled={options.isBagEnabled}
              onPress={screen.onAddBags}
            />
          </>
        )}
        <ManageBookingOption
          name="passengers"
          icon="person"
          enabled={trip !== undefined}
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
  enabled: boolean;
  onPress: () => void;
  isLast?: boolean;
}

function ManageBookingOption(props: ManageBookingOptionProps) {
  const { name, icon, enabled, onPress, isLast = false } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const title = localize(`bookingDetails.manage.${name}`);
  const description = localize(`bookingDetails.manage.${name}.subline`);
  const tint = enabled ? styles.option.color : styles.disabled.color;
  return (
    <Fragment>
      <PressArea
        label={`${props.accessibilityTitle ?? title}, ${description}`}
        onPress={onPress}
        style={styles.option}
      >
        <View style={styles.optionBadge}>
          <Icon name={icon} size={24} color={tint} />
        </View>
        <View style={styles.optionTexts}>
          <Text style={[styles.optionTitle, !enabled && styles.disabled]}>{title}</Text>
          <Text style={[styles.smallText, !enabled && styles.disabled]}>{description}</Text>
        </View>
        <Icon name={enabled ? 'chevron_small_right' : 'question_mark'} size={enabled ? 12 : 20} />
      </PressArea>
      {!isLast && <View style={styles.optionDivider} />}
    </Fragment>
  );
}
