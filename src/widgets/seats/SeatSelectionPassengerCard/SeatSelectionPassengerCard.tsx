import { memo, useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';

import { InfoMessageView, LineIcon } from '@/components';
import { useLocalization } from '@/localization';
import type {
  FareBundleType,
  PassengerSeatFeeType,
  PassengerSSRService,
  PassengerType,
} from '@/model/enumerations';
import { screenReader } from '@/platform/screenReader';
import { useTheme } from '@/theme';

import { SEAT_FARE_COLORS } from '../seatColors';
import { ChosenSeat } from './ChosenSeat';
import { getIncludedSeat } from './includedSeat';
import { MissingSeat } from './MissingSeat';
import { PassengerName } from './PassengerName';
import { getStyles } from './styles';

interface SeatSelectionPassengerCardProps {
  passengerKey: string;
  name: string;
  passengerType?: PassengerType;
  ssrServices: readonly PassengerSSRService[];
  fareBundleType?: FareBundleType;
  /** The currently chosen seat. */
  seatDesignator?: string;
  /** The saved seat. If there is none, the seat that the airline has assigned free of charge. */
  preassignedSeatDesignator?: string;
  seatFeeType?: PassengerSeatFeeType;
  seatFee?: number;
  isE195Aircraft: boolean;
  isDayOfDeparture?: boolean;
  /** The traveller is choosing a seat for this passenger. */
  isSelected?: boolean;
  /** False if no seat can be chosen for this passenger, for example because the airline assigns it. */
  isAvailable?: boolean;
  /** After a disruption, the airline has moved the traveller to a lower cabin. */
  isIROPDowngrade?: boolean;
  /** There are no free seats to change to. */
  isFlightFull?: boolean;
  /**
   * All three callbacks receive the passenger's key. Pass the same functions each time, or every press renders all cards again.
   */
  onTap: (passengerKey: string) => void;
  onChangeSeat: (passengerKey: string) => void;
  onClearSeat: (passengerKey: string) => void;
}

/** A passenger with their seat and its price. */
export const SeatSelectionPassengerCard = memo(function SeatSelectionPassengerCard(
  props: SeatSelectionPassengerCardProps,
) {
  const { passengerKey, ssrServices, seatDesignator, preassignedSeatDesignator } = props;
  const { isSelected = false, isAvailable = true, isFlightFull = false } = props;
  const { localize } = useLocalization();
  const isToBeSeated = isSelected && seatDesignator === undefined && ssrServices.length === 0;
  const styles = getStyles(useTheme(), isSelected, isToBeSeated);

  const name = useRef<View>(null);
  const action = useRef<View>(null);
  const [actionCount, setActionCount] = useState(0);
  useEffect(() => {
    // Move the screen reader, because the pressed button may have disappeared.
    const next = action.current ?? name.current;
    if (actionCount > 0 && next) screenReader.focusOn(next);
  }, [actionCount]);

  const changeOrClear = (act: (passengerKey: string) => void) => () => {
    act(passengerKey);
    setActionCount(count => count + 1);
  };

  const includedSeat = isFlightFull ? undefined : getIncludedSeat(props);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <PassengerName
          ref={name}
          name={props.name}
          passengerType={props.passengerType}
          ssrServices={ssrServices}
          isSelected={isSelected}
          onPress={() => props.onTap(passengerKey)}
        />
        {seatDesignator === undefined ? (
          <MissingSeat
            isSelected={isSelected}
            isAvailable={isAvailable}
            isFlightFull={isFlightFull}
          />
        ) : (
          <ChosenSeat
            designator={seatDesignator}
            feeType={props.seatFeeType}
            fee={props.seatFee}
            isAvailable={isAvailable}
            isFlightFull={isFlightFull}
            isSaved={seatDesignator === preassignedSeatDesignator}
            actionRef={action}
            onChange={changeOrClear(props.onChangeSeat)}
            onClear={changeOrClear(props.onClearSeat)}
          />
        )}
      </View>
      {includedSeat && (
        <View style={styles.note}>
          {includedSeat.seatFareType === undefined ? (
            <LineIcon name="bundle_star" size={16} lineHeight={styles.noteText.lineHeight} />
          ) : (
            <LineIcon
              name="seat_filled"
              size={16}
              color={SEAT_FARE_COLORS[includedSeat.seatFareType].fill}
              lineHeight={styles.noteText.lineHeight}
            />
          )}
          <Text style={styles.noteText}>{localize(includedSeat.text)}</Text>
        </View>
      )}
      {isFlightFull && (
        <InfoMessageView
          type="General"
          title={localize('seatSelection.cart.passenger.flightFull.title')}
          body={localize('seatSelection.cart.passenger.flightFull.message')}
        />
      )}
    </View>
  );
});
