/*
 * Renders seat and bag cards in each of four customization states, followed by one card of each
 * kind with nothing chosen. The same `STATES` list drives both groups, so a state added there
 * appears in both. Nothing is stored, and presses do nothing.
 */
import { CustomizationState, SeatProperty, SeatType } from '@/model/enumerations';
import { noop } from '@/model/utilities';
import { CustomizeBagCard, CustomizeSeatCard } from '@/widgets/extras';

import { Block } from '../Block';

const { Default, Disabled, BundleAvailable, Upgraded } = CustomizationState;
/**
 * States double as React keys, so each may occur once. The two groups are separate arrays, so
 * their equal keys don't clash.
 */
const STATES = [Default, Disabled, BundleAvailable, Upgraded];

/**
 * Both seats of a card share its state, and the second seat leaves out the optional property.
 */
export function CustomizeCards() {
  return (
    <Block title="Customize Seat and Bag Cards" look="white">
      {STATES.map(state => (
        <CustomizeSeatCard
          key={state}
          seatSelection={[
            {
              seatType: SeatType.BrevanClassicAmplo,
              seatProperty: SeatProperty.Window,
              unitDesignator: '3A',
              state,
            },
            { seatType: SeatType.BrevanReserve, unitDesignator: '12B', state },
          ]}
          onPress={noop}
        />
      ))}
      <CustomizeSeatCard seatSelection={[]} onPress={noop} />
      {STATES.map(state => (
        <CustomizeBagCard key={state} checkedBags={2} carryOnBag={1} state={state} onPress={noop} />
      ))}
      <CustomizeBagCard checkedBags={0} carryOnBag={0} state={Default} onPress={noop} />
    </Block>
  );
}
