/*
 * Draws a row of tiles that scrolls sideways, each tile starting one action. `HomeQuickActions`
 * fixes the order of the tiles and gives each an icon, an action name and one of its two
 * callbacks. `Tile` derives its texts from the action name and does not know where a press leads.
 * The flight status tile has a callback of its own, while the other five share
 * `navigateToRetrieveBooking`.
 */
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';

import { Icon, type IconName, Picture } from '@/assets';
import { getSeasonPictureSuffix, PressArea, ShadowView } from '@/components';
import { useLocalization } from '@/localization';
import { Shadows, useTheme } from '@/theme';

import { getStyles } from './styles';

interface HomeQuickActionsProps {
  navigateToFlightStatus: () => void;
  navigateToRetrieveBooking: () => void;
}

/** Shown on Home if there are no trip cards. Most of these actions start with finding a booking. */
export function HomeQuickActions({
  navigateToFlightStatus,
  navigateToRetrieveBooking,
}: HomeQuickActionsProps) {
  const styles = getStyles(useTheme());
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      <View style={styles.first}>
        <Picture
          name={`mr_brevan_pulling_${getSeasonPictureSuffix()}`}
          height={140}
          style={styles.mrBrevan}
        />
        <Tile icon="clock" action="flightStatus" onPress={navigateToFlightStatus} />
      </View>
      <Tile icon="checkmark_circle" action="checkIn" onPress={navigateToRetrieveBooking} />
      <Tile icon="bag" action="bags" onPress={navigateToRetrieveBooking} />
      <Tile icon="seat" action="seats" onPress={navigateToRetrieveBooking} />
      <Tile icon="airplane_ticket" action="changeFlight" onPress={navigateToRetrieveBooking} />
      <Tile icon="plane_horizontal" action="addTrips" onPress={navigateToRetrieveBooking} />
    </ScrollView>
  );
}

interface TileProps {
  icon: IconName;
  /**
   * The name becomes part of two text keys: `checkIn` gives `home.quickActions.checkIn.title` for
   * the title and `home.quickActions.checkIn` for the text below it. A new action needs both
   * texts.
   */
  action: 'flightStatus' | 'checkIn' | 'bags' | 'seats' | 'changeFlight' | 'addTrips';
  onPress: () => void;
}

function Tile({ icon, action, onPress }: TileProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // The tile widens with the user's font size, so that larger words still find room: at a scale of
  // 1.5 it is 165 wide instead of 110.
  const { fontScale } = useWindowDimensions();
  // Serves as the visible title and as the label of the press area, so the two cannot differ.
  const title = localize(`home.quickActions.${action}.title`);
  return (
    <ShadowView shadow={Shadows.elevation4Blue} style={[styles.tile, { width: 110 * fontScale }]}>
      <PressArea
        label={title}
        onPress={onPress}
        style={({ pressed }) => [styles.tileContent, pressed && styles.pressed]}
      >
        <View style={styles.disc}>
          <Icon name={icon} size={36} />
        </View>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{localize(`home.quickActions.${action}`)}</Text>
      </PressArea>
    </ShadowView>
  );
}
