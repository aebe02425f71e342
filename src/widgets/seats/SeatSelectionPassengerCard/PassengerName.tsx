/*
 * Shows the passenger's name, type and service icons as one pressable column. Two tables translate
 * the enumerations into text keys and icons. Because a press area is read out as a whole, its
 * label gathers everything the column shows, plus whether the passenger is selected, which has no
 * visible text here.
 */
import type { Ref } from 'react';
import { Text, View } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { PressArea, TextColumn } from '@/components';
import { type TextKey, useLocalization } from '@/localization';
import { PassengerSSRService, PassengerType } from '@/model/enumerations';
import { ColorPalette, useTheme } from '@/theme';

import { getPartStyles } from './styles';

interface PassengerNameProps {
  /**
   * Points to the press area, which stays mounted when the seat beside it changes. The card can
   * therefore move the screen reader here after the seat action has disappeared.
   */
  ref: Ref<View>;
  name: string;
  passengerType?: PassengerType;
  /**
   * Each service may occur only once, because its icon serves as the React key.
   */
  ssrServices: readonly PassengerSSRService[];
  isSelected: boolean;
  onPress: () => void;
}

/** Infants with a seat of their own have no label. */
const TYPES: Partial<Record<PassengerType, TextKey>> = {
  [PassengerType.Adult]: 'seatSelection.cart.passenger.adult',
  [PassengerType.Child]: 'seatSelection.cart.passenger.child',
  [PassengerType.LapInfant]: 'seatSelection.cart.passenger.infant',
  [PassengerType.AdultWithLapInfant]: 'seatSelection.cart.passenger.adultWithLapInfant',
};

/**
 * A full `Record`, unlike `TYPES`: a new service does not compile until it has an icon and a
 * label, so the lookup below needs no check for undefined.
 */
const SERVICES: Record<PassengerSSRService, { icon: IconName; label: TextKey }> = {
  [PassengerSSRService.SpecialAssistance]: {
    icon: 'special_assistance',
    label: 'seatSelection.cart.passenger.specialAssistance.accessibility',
  },
  [PassengerSSRService.PetInCabin]: {
    icon: 'pet',
    label: 'seatSelection.cart.passenger.petInCabin.accessibility',
  },
};

export function PassengerName(props: PassengerNameProps) {
  const { ref, name, passengerType, ssrServices, isSelected, onPress } = props;
  const { localize } = useLocalization();
  const styles = getPartStyles(useTheme());
  // Undefined for a missing type as well as for one without an entry in `TYPES`. In both cases
  // `type` becomes empty and its line is left out.
  const typeKey = passengerType === undefined ? undefined : TYPES[passengerType];
  const type = typeKey ? localize(typeKey) : '';
  const state = localize(`seatSelection.cart.passenger.${isSelected ? 'selected' : 'select'}`);
  const services = ssrServices.map(service => SERVICES[service]);
  return (
    <TextColumn width={110}>
      <PressArea
        ref={ref}
        label={[name, type, state, ...services.map(({ label }) => localize(label))].join(', ')}
        onPress={onPress}
        style={styles.passenger}
      >
        <Text style={styles.name}>{name}</Text>
        {type !== '' && <Text style={styles.type}>{type}</Text>}
        {services.length > 0 && (
          <View style={styles.services}>
            {services.map(({ icon }) => (
              <Icon key={icon} name={icon} color={ColorPalette.grey700} />
            ))}
          </View>
        )}
      </PressArea>
    </TextColumn>
  );
}
