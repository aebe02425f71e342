import { useRef } from 'react';
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';

import { Button, HeadingText, Modal, useScreenReaderFocus } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface PassengerBagCount {
  /** Formatted with `formatName`. */
  name: string;
  carryonBagCount: number;
  checkinBagCount: number;
}

interface BaggageDetailsModalProps {
  /** For example "Toronto - Vancouver". */
  routeText: string;
  passengerBagList: readonly PassengerBagCount[];
  onPress: () => void;
}

/** Lists the number of bags of each passenger on a journey. */
export function BaggageDetailsModal(props: BaggageDetailsModalProps) {
  const { localize } = useLocalization();
  return (
    <Modal width={280} label={localize('addBag.baggage.details.label')} onBackKey={props.onPress}>
      <Contents {...props} />
    </Modal>
  );
}

function Contents({ routeText, passengerBagList, onPress }: BaggageDetailsModalProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const maxHeight = 0.4 * useWindowDimensions().height;
  const route = useRef<Text>(null);
  useScreenReaderFocus(route);
  return (
    <>
      <Text ref={route} style={styles.route}>
        {routeText}
      </Text>
      <HeadingText
        headingLevel="h2"
        title={localize('addBag.baggage.details.label')}
        style={styles.title}
      />
      <ScrollView nestedScrollEnabled tabIndex={0} style={[styles.list, { maxHeight }]}>
        {passengerBagList.map((passenger, index) => (
          <PassengerBags key={index} {...passenger} />
        ))}
      </ScrollView>
      <Button
        variant="secondary"
        size="small"
        text={localize('modal.baggageDetails.continueCta')}
        onPress={onPress}
      />
    </>
  );
}

function PassengerBags({ name, carryonBagCount, checkinBagCount }: PassengerBagCount) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const carryOn = carryonBagCount > 0 ? 'carryOn' : 'noCarryOn';
  const checkIn = checkinBagCount > 0 ? 'checkIn' : 'noCheckIn';
  const lines = [
    localize(`modal.baggageDetails.${carryOn}.bag.label`, { count: carryonBagCount }),
    localize(`modal.baggageDetails.${checkIn}.bag.label`, { count: checkinBagCount }),
  ];
  return (
    <View accessible style={styles.passenger}>
      <Text style={styles.name}>{name}</Text>
      {lines.map(line => (
        <View key={line} style={styles.line}>
          <Text style={styles.text} aria-hidden>
            •
          </Text>
          <Text style={[styles.text, styles.lineText]}>{line}</Text>
        </View>
      ))}
    </View>
  );
}
