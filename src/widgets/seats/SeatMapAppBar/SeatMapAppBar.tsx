/*
 * Shows an app bar with the page title and the route of the current flight. With exactly one
 * flight these are two plain headings. Otherwise they form a single button that also shows the
 * position of the flight and opens the list. The caller's `ref` gets whichever of the two variants
 * is on screen, and all presses go back to the caller.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { type HostInstance, type Text, View } from 'react-native';

import { Icon } from '@/assets';
import { AppBar, CompactText, HeadingText, PressArea, usePageTitle } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface SeatMapAppBarProps {
  /** The title, to which the screen reader moves when another flight is shown. */
  ref?: Ref<HostInstance>;
  /** Starts at 0. */
  flightSegmentIndex: number;
  /**
   * Exactly 1 gives the plain headings. Any other number, including 0, gives the button.
   */
  totalFlightSegments: number;
  departureAirportCity: string;
  arrivalAirportCity: string;
  openDropdown: () => void;
  onLeftIconPress: () => void;
  onRightIconPress: () => void;
}

/** Shows the flight to which the seat map belongs. If there are several flights, pressing the title opens a list of them. */
export function SeatMapAppBar(props: SeatMapAppBarProps) {
  const { ref, totalFlightSegments, departureAirportCity, arrivalAirportCity } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const title = localize('seatMapAppBar.title');
  const route = localize('seatMapAppBar.subTitle', { departureAirportCity, arrivalAirportCity });
  // Index 0 of 3 flights gives "(1/3)". It appears only in the variant with the button, both on
  // screen and in the label.
  const count = `(${props.flightSegmentIndex + 1}/${totalFlightSegments})`;
  usePageTitle(title);

  // Set only while the plain headings are mounted. `opener` is set only while the button is, so at
  // most one of them holds an element.
  const heading = useRef<Text>(null);
  const opener = useRef<View>(null);
  // There is no dependency list, so the handle is set again after every render. That matters when
  // the number of flights changes from one to several and the heading gives way to the button:
  // with an empty list, the caller would keep the element that was mounted first.
  useImperativeHandle<HostInstance | null, HostInstance | null>(
    ref,
    () => opener.current ?? heading.current,
  );
  return (
    <AppBar
      iconVariant="BackClose"
      sizeVariant="Large"
      leftIcons={[{ onPress: props.onLeftIconPress }]}
      rightIcons={[
        {
          icon: 'question_mark',
          localizableAccessibilityLabelKey: 'seatMapAppBar.actions.question',
          onPress: props.onRightIconPress,
        },
      ]}
    >
      {totalFlightSegments === 1 ? (
        <View style={styles.title}>
          <HeadingText isCompact ref={heading} title={title} style={styles.name} />
          <HeadingText
            isCompact
            headingLevel="h2"
            title={route}
            numberOfLines={2}
            style={styles.route}
          />
        </View>
      ) : (
        // Screen readers ignore a heading inside a button, so the button is inside the heading.
        <View role="heading" aria-level={1} style={styles.title}>
          <PressArea
            ref={opener}
            label={`${title}, ${route} ${count}`}
            onPress={props.openDropdown}
          >
            <CompactText style={styles.name}>{title}</CompactText>
            <View style={styles.line}>
              <CompactText numberOfLines={2} style={styles.route}>
                {route}
              </CompactText>
              <CompactText style={styles.count}>{count}</CompactText>
              <Icon name="chevron_down" />
            </View>
          </PressArea>
        </View>
      )}
    </AppBar>
  );
}
