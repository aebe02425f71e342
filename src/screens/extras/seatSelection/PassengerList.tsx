/*
 * Shows a card for each passenger in a short scrolling list and keeps the current one in view.
 * While the cards are laid out, their top edges are noted by passenger key. When the current
 * passenger changes, an effect looks up the edge and scrolls there. The selection itself belongs
 * to the caller, which gets the passenger's key with each press.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

import type { PassengerSeatState } from '@/model/records';
import { useTheme } from '@/theme';
import { SeatSelectionPassengerCard } from '@/widgets/seats';

import { getStyles } from './styles';

interface PassengerListProps {
  passengers: readonly PassengerSeatState[];
  currentPassengerKey: string;
  /** Applies to all passengers. */
  flight: {
    isE195Aircraft: boolean;
    isDayOfDeparture: boolean;
    isIROPDowngrade: boolean;
    isFlightFull: boolean;
  };
  /** False if no seat is offered to the current passenger although the flight is not full. */
  hasChoice: boolean;
  /**
   * Called for a tap on a card and for its change button alike.
   */
  onSelect: (passengerKey: string) => void;
  onClearSeat: (passengerKey: string) => void;
}

/** Takes at most a quarter of the window's height, to leave room for the cabin. Scrolls to the current passenger. */
export function PassengerList(props: PassengerListProps) {
  const { passengers, currentPassengerKey, flight, hasChoice, onSelect, onClearSeat } = props;
  const styles = getStyles(useTheme());
  // On a window 800 high, the list is at most 200 high. With fewer cards it is shorter, because
  // this is a maximum.
  const maxHeight = useWindowDimensions().height / 4;
  const list = useRef<ScrollView>(null);
  // A ref and not state, so that measuring the cards does not cause another render. A passenger
  // who is not measured yet counts as being at the top, at 0.
  const tops = useRef(new Map<string, number>());
  useEffect(
    () => list.current?.scrollTo({ y: tops.current.get(currentPassengerKey) ?? 0 }),
    [currentPassengerKey],
  );
  // Without a choice of seats, just the current passenger's card becomes unavailable. The others
  // depend on their own isAvailable. The fee is rounded to whole units, so 24.6 shows as 25, while
  // a missing fee stays missing.
  return (
    <ScrollView
      ref={list}
      nestedScrollEnabled
      style={{ maxHeight }}
      contentContainerStyle={styles.passengers}
    >
      {passengers.map(passenger => (
        <View
          key={passenger.passengerKey}
          onLayout={({ nativeEvent }) =>
            tops.current.set(passenger.passengerKey, nativeEvent.layout.y)
          }
        >
          <SeatSelectionPassengerCard
            {...flight}
            passengerKey={passenger.passengerKey}
            name={`${passenger.firstName} ${passenger.lastName}`}
            passengerType={passenger.passengerType}
            ssrServices={passenger.ssrServices}
            fareBundleType={passenger.fareBundleType}
            seatDesignator={passenger.selectedUnitDesignator}
            preassignedSeatDesignator={passenger.committedUnitDesignator}
            seatFeeType={passenger.seatFeeType}
            seatFee={passenger.seatFee && Math.round(passenger.seatFee)}
            isSelected={passenger.passengerKey === currentPassengerKey}
            isAvailable={
              passenger.isAvailable && (hasChoice || passenger.passengerKey !== currentPassengerKey)
            }
            onTap={onSelect}
            onChangeSeat={onSelect}
            onClearSeat={onClearSeat}
          />
        </View>
      ))}
    </ScrollView>
  );
}
