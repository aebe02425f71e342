import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';

import { AppBottomSheet, HeadingText } from '@/components';
import { useLocalization } from '@/localization';
import { AircraftType, type FareType } from '@/model/enumerations';
import { useTheme } from '@/theme';

import { LegendBox } from './LegendBox';
import { SeatTypeSection } from './SeatTypeSection';
import { getSeatTypes } from './seatTypes';
import { getStyles } from './styles';

interface SeatSelectionSheetProps {
  aircraftType?: AircraftType;
  fareType?: FareType;
  /** Without the carrier code. */
  flightNumber: string;
  onClose: () => void;
}

/** Explains the seat map. For screen readers, it also describes the cabin. */
export function SeatSelectionSheet(props: SeatSelectionSheetProps) {
  const { aircraftType, fareType, flightNumber, onClose } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const [isScrolled, setIsScrolled] = useState(false);
  const isE195Aircraft = aircraftType === AircraftType.E195;
  const aircraft = isE195Aircraft ? 'aircraft195' : 'aircraftDHA';
  return (
    <AppBottomSheet
      titleAccessibilityText={localize('seatSelectionSheet.legend.title')}
      customHeaderView={
        <View
          accessible
          role="heading"
          aria-label={localize('seatSelectionSheet.legend.title.accessibility')}
          style={[styles.header, isScrolled && styles.headerOverContent]}
        >
          <Text style={styles.title}>{localize('seatSelectionSheet.legend.title')}</Text>
          <View style={styles.flight}>
            <Text style={styles.flightText}>
              {localize('seatSelectionSheet.legend.subtitle.flight', { flightNumber })}
            </Text>
            <View style={styles.flightRule} />
            <Text style={styles.flightText}>
              {localize(`seatSelectionSheet.legend.subtitle.${aircraft}`)}
            </Text>
          </View>
        </View>
      }
      onDismiss={onClose}
    >
      <ScrollView
        tabIndex={0}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
        contentContainerStyle={styles.content}
      >
        <LegendBox isE195Aircraft={isE195Aircraft} fareType={fareType} />
        <HeadingText
          headingLevel="h2"
          title={localize('seatSelectionSheet.legend.seatTypes')}
          style={styles.seatTypesTitle}
        />
        <View style={styles.box}>
          {getSeatTypes(isE195Aircraft).map((seatType, index) => (
            <SeatTypeSection key={seatType.title} {...seatType} isFirst={index === 0} />
          ))}
        </View>
        <View>
          {FOOTNOTES.map((footnote, index) => {
            const text = `${index + 1}. ${localize(`seatSelectionSheet.legend.footnote.${footnote}`)}`;
            return (
              <Text
                key={footnote}
                aria-label={`${localize('seatSelectionSheet.footnotes')}, ${text}`}
                style={styles.footnote}
              >
                {text}
              </Text>
            );
          })}
        </View>
      </ScrollView>
    </AppBottomSheet>
  );
}

/** The footnotes about meals, in the order of their numbers. */
const FOOTNOTES = ['complimentary', 'meals'] as const;
