/*
 * Covers the screen with a panel that lists the flight segments of all journeys as one radio
 * group. Pressing a line hands the key of its segment to the caller. The selection is not stored
 * here: the marked line follows `currentSegmentKey`, so it moves only when the caller passes a new
 * key.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  Button,
  HeadingText,
  IconButton,
  Overlay,
  useFade,
  useScreenReaderFocus,
} from '@/components';
import { useLocalization } from '@/localization';
import type { Airport, BookingJourney } from '@/model/records';
import { useTheme } from '@/theme';

import { FlightLine } from './FlightLine';
import { getStyles } from './styles';

interface DropdownSeatMapProps {
  journeyList: readonly BookingJourney[];
  /**
   * Compared with the key of each segment. While it is undefined, no segment that has a key is
   * marked.
   */
  currentSegmentKey?: string;
  airports: readonly Airport[];
  /** Does not close the list. The caller has to do that. */
  onFlightSegmentChange: (segmentKey: string) => void;
  /**
   * Called by the back key, the close icon and the button below the list.
   */
  onClose: () => void;
}

/** Lists the flights of a booking, so that the traveller can switch to the seat map of another flight. */
export function DropdownSeatMap(props: DropdownSeatMapProps) {
  return (
    <Overlay onBackKey={props.onClose}>
      <Panel {...props} />
    </Overlay>
  );
}

/**
 * Holds the ref and the focus hook next to the close button they belong to, so they mount and
 * unmount together with the panel inside `Overlay`.
 */
function Panel(props: DropdownSeatMapProps) {
  const { journeyList, currentSegmentKey, airports, onFlightSegmentChange, onClose } = props;
  const { localize } = useLocalization();
  // The top inset becomes padding of the panel, so its background reaches the screen edge while
  // the header stays below the status bar.
  const styles = getStyles(useTheme(), useSafeAreaInsets().top);
  const closeButton = useRef<View>(null);
  useScreenReaderFocus(closeButton);
  const fade = useFade();
  const title = localize('seatMapAppBar.flightDropdown.title');
  // The segments of all journeys end up in one flat array. Two journeys with 2 and 1 segments give
  // three sibling lines in that order, so segment keys have to be unique across the whole booking.
  return (
    <Animated.View style={[styles.backdrop, fade]}>
      <View role="dialog" aria-label={title} style={styles.panel}>
        <View style={styles.header}>
          <HeadingText headingLevel="h2" title={title} style={styles.title} />
          <View style={styles.close}>
            <IconButton
              ref={closeButton}
              icon="close"
              label={localize('appBar.actions.close')}
              onPress={onClose}
            />
          </View>
        </View>
        <ScrollView
          role="radiogroup"
          aria-label={title}
          style={styles.list}
          contentContainerStyle={styles.flights}
        >
          {journeyList.flatMap(({ segments }) =>
            segments.map(segment => (
              <FlightLine
                key={segment.segmentKey}
                segment={segment}
                airports={airports}
                isSelected={segment.segmentKey === currentSegmentKey}
                onPress={() => onFlightSegmentChange(segment.segmentKey ?? '')}
              />
            )),
          )}
        </ScrollView>
        <Button
          variant="secondary"
          text={localize('seatMapAppBar.flightDropdown.seeSeatsCTAText')}
          onPress={onClose}
        />
      </View>
    </Animated.View>
  );
}
