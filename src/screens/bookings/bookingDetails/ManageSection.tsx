import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { HeadingText, InfoMessageView, TextWithLinks } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';
import { TripOption } from '@/widgets/trips';

import { getMissingOptionsNote } from './restrictions';
import { getStyles } from './styles';
import type { useBookingDetailsScreen } from './useBookingDetailsScreen';

interface ManageSectionProps {
  screen: ReturnType<typeof useBookingDetailsScreen>;
}

/** What the traveller can do with the booking. Unavailable options can be pressed, too, and then explain why. */
export function ManageSection({ screen }: ManageSectionProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const trip = screen.booking?.trip;
  const options = trip?.options;
  // Without the business rules, it is unknown what is available. Pressing an option loads them.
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
            items={getMissingOptionsNote(message)}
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
          isLoading={!trip}
          onPress={screen.onViewPassenger}
          isLast
        />
      </View>
    </View>
  );
}

interface ManageBookingOptionProps extends Omit<
  ComponentProps<typeof TripOption>,
  'title' | 'description'
> {
  name: 'changeFlight' | 'changeSeats' | 'addBags' | 'passengers';
  isLast?: boolean;
}

function ManageBookingOption({ name, isLast = false, ...option }: ManageBookingOptionProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <>
      <TripOption
        {...option}
        title={localize(`bookingDetails.manage.${name}`)}
        description={localize(`bookingDetails.manage.${name}.subline`)}
      />
      {!isLast && <View style={styles.optionDivider} />}
    </>
  );
}
