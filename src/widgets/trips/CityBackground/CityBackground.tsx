import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { getCityPicture, Picture } from '@/assets';

interface CityBackgroundProps {
  /** If the code is empty or has no picture of its own, a general picture is shown. */
  airportCode: string;
  isBookingDetails?: boolean;
}

/** The width of the picture divided by its height, unless `isBookingDetails` is set. For placing content below the picture. */
export const DESTINATION_BACKGROUND_ASPECT_RATIO = 75 / 46;

/** A picture of a city across the window, behind the content of the parent view. */
export function CityBackground({ airportCode, isBookingDetails = false }: CityBackgroundProps) {
  const { width } = useWindowDimensions();
  const shape = isBookingDetails ? 'bkgdetails_bkg_city' : 'destination_image';
  return (
    <View style={styles.layer}>
      <Picture name={getCityPicture(shape, airportCode)} width={width} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
