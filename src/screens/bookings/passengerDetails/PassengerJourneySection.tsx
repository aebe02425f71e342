/*
 * Draws one direction of a passenger's booking as a titled block with seats, checked bags and, if
 * there are any, special services. Seats and bags share the same kind of line, with the stations
 * on the left and the text on the right.
 */
import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { HeadingText } from '@/components';
import { type TextKey, useLocalization } from '@/localization';
import { accessibleAbbreviation } from '@/model/utilities';
import { useTheme } from '@/theme';

import type { PassengerJourney, StationsLine } from './passengerDetails';
import { getStyles } from './styles';

/** In a text such as "12A | Window", makes a screen reader pause instead of reading out the vertical line. */
const getSpokenText = (text: string) => text.replace(' |', ',');

/**
 * The seats and bags blocks are shown for every journey, since their lines carry a text even if
 * nothing was chosen. The services block and its separator disappear together when the string is
 * empty.
 */
export function PassengerJourneySection({ journey }: { journey: PassengerJourney }) {
  const styles = getStyles(useTheme());
  const { title, seats, checkedBags, specialServices } = journey;
  // A title such as "Depart | Thursday, May 2, 2030" is read out as "Depart, Thursday, May 2,
  // 2030", while the visible title keeps the vertical line.
  return (
    <View style={styles.journey}>
      <HeadingText
        headingLevel="h3"
        title={title}
        accessibilityTitle={getSpokenText(title)}
        style={styles.journeyTitle}
      />
      <BlockTitle title="passengerDetails.page.seats.title" />
      {seats.map((line, index) => (
        <Line key={index} {...line} />
      ))}
      <View style={styles.separator} />
      <BlockTitle title="passengerDetails.page.checkedBags.title" />
      <Line {...checkedBags} />
      {specialServices !== '' && (
        <>
          <View style={styles.separator} />
          <BlockTitle title="passengerDetails.page.ssr.title" />
          <Text style={styles.text}>{specialServices}</Text>
        </>
      )}
    </View>
  );
}

function BlockTitle({ title }: { title: TextKey }) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return <HeadingText headingLevel="h4" title={localize(title)} style={styles.blockTitle} />;
}

/**
 * The two stations and the plane icon form one accessible element with a single label, so a screen
 * reader reads a phrase instead of two separate codes.
 */
function Line({ departureStation, arrivalStation, text }: StationsLine) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View style={styles.line}>
      <View
        accessible
        aria-label={localize('passengerDetails.page.segmentLocation.accessibilityLabel', {
          departureStation: accessibleAbbreviation(departureStation),
          arrivalStation: accessibleAbbreviation(arrivalStation),
        })}
        style={styles.stations}
      >
        <Text style={styles.text}>{departureStation}</Text>
        <Icon name="plane_horizontal_filled" size={16} />
        <Text style={styles.text}>{arrivalStation}</Text>
      </View>
      <Text aria-label={getSpokenText(text)} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}
