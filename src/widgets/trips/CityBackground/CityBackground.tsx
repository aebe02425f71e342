import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { getCityPicture, Picture } from '@/assets';

interface CityBackgroundProps {
  /** A code without a picture of its own, also an empty one, gets the general one. */
  airportCode: string;
  /** How far below the parent's top edge the picture begins. */
  topInset?: number;
  isBookingDetails?: boolean;
}

/** Width to height of a picture without `isBookingDetails`, for what stands below it. */
export const DESTINATION_BACKGROUND_ASPECT_RATIO = 75 / 46;

/** A city across the window, behind what its parent holds. */
export function CityBackground({
  airportCode,
  topInset = 0,
  isBookingDetails = false,
}: CityBackgroundProps) {
  const { width } = useWindowDimensions();
  const shape = isBookingDetails ? 'bkgdetails_bkg_city' : 'destination_image';
  return (
    <View style={[styles.layer, { top: topInset }]}>
      <Picture name={getCityPicture(shape, airportCode)} width={width} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
