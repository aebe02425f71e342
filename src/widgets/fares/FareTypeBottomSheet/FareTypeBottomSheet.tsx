/*
 * Builds the sheet that explains one fare, with all its content taken from the FARE_DESCRIPTIONS
 * table. The selected fare type picks the entry for the title and subtitle. On a mixed trip, the
 * flight chosen in MixedFareFlights picks the entry for everything below them. The only state is
 * the index of that flight, which MixedFareFlights reports back through onSelect.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { AppBottomSheet, InfoMessageView } from '@/components';
import { useLocalization } from '@/localization';
import { FareType } from '@/model/enumerations';
import type { MixedFareTab } from '@/model/records';
import { useTheme } from '@/theme';

import { FARE_DESCRIPTIONS } from './fareDescriptions';
import { FareSection, PointsSection } from './FareSection';
import { Footnotes } from './Footnotes';
import { MixedFareFlights } from './MixedFareFlights';
import { getStyles } from './styles';

interface FareTypeBottomSheetProps {
  /** If this is undefined or has no description, no sheet is shown. */
  selectedFareType?: FareType;
  /** The flights of a trip with mixed fares. The sheet describes the fare of one flight at a time. */
  mixedFareTabs?: readonly MixedFareTab[];
  /** The booking was made before the described rules came into force. */
  isLegacyBooking?: boolean;
  onDismiss: () => void;
}

/**
 * Compared with the fare type the sheet was opened for, not with the fare of the flight chosen on
 * a mixed trip.
 */
const FARES_WITH_NEW_RULES: readonly FareType[] = [FareType.Flexible, FareType.Wendle];

/** Describes what a fare includes, what costs extra and what is not included. */
export function FareTypeBottomSheet(props: FareTypeBottomSheetProps) {
  const { selectedFareType, isLegacyBooking = false, onDismiss } = props;
  const [flightIndex, setFlightIndex] = useState(0);
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // This check has to come after the hooks above. React needs the same hooks on every render, also
  // while no fare is selected.
  const selected = selectedFareType && FARE_DESCRIPTIONS[selectedFareType];
  if (!selected) return null;

  // The tabs are ignored unless the fare type is Mixed, so a list passed along with another fare
  // has no effect.
  const flights = selectedFareType === FareType.Mixed ? props.mixedFareTabs : undefined;
  const flight = flights?.[flightIndex];
  // A flight without a fare type, or an index outside the list, falls back to the trip's own
  // entry. A fare type that is missing from the table gives undefined instead, which is why each
  // use below has a question mark.
  const fare = flight?.fareType ? FARE_DESCRIPTIONS[flight.fareType] : selected;
  return (
    <AppBottomSheet
      title={localize(selected.title)}
      subtitle={localize(selected.subtitle)}
      onDismiss={onDismiss}
    >
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        {flights && (
          <MixedFareFlights
            flights={flights}
            selectedIndex={flightIndex}
            fareTitle={fare?.flightTitle}
            onSelect={setFlightIndex}
          />
        )}
        {isLegacyBooking && FARES_WITH_NEW_RULES.includes(selectedFareType) && (
          <InfoMessageView type="General" body={localize('fareTypeBottomSheet.legacyBooking')} />
        )}
        <FareSection
          title="fareTypeBottomSheet.includedItems"
          subtitle={fare?.forFlexibility && 'fareTypeBottomSheet.comfort'}
          icon="checkmark"
          lines={fare?.included}
        />
        <FareSection title="fareTypeBottomSheet.forFee" icon="dollar" lines={fare?.forFee} />
        <FareSection
          subtitle="fareTypeBottomSheet.forFee.forFlexibiltyAndConvenience"
          icon="checkmark"
          lines={fare?.forFlexibility}
        />
        <FareSection
          title="fareTypeBottomSheet.notIncluded"
          icon="close_thick"
          lines={fare?.notIncluded}
        />
        {fare?.points && <PointsSection amount={fare.points} />}
        <Footnotes footnotes={fare?.footnotes} />
      </ScrollView>
    </AppBottomSheet>
  );
}
