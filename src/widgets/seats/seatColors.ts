import { SeatFareType } from '@/model/enumerations';
import { ColorPalette } from '@/theme';

const { black, white, grey800, yellow600, darkBlue100 } = ColorPalette;
const { lightBlue100, lightBlue500, lightBlue900 } = ColorPalette;

interface SeatColors {
  fill: string;
  ink: string;
}

/** The colours of seats on the seat map, in its legend and elsewhere. */
export const SEAT_COLORS = {
  reserved: { fill: yellow600, ink: black },
  assigned: { fill: grey800, ink: white },
  unavailable: { fill: darkBlue100, ink: black },
} satisfies Record<string, SeatColors>;

export const SEAT_FARE_COLORS: Record<SeatFareType, SeatColors> = {
  [SeatFareType.Reserve]: { fill: lightBlue900, ink: white },
  [SeatFareType.Amplo]: { fill: lightBlue500, ink: white },
  [SeatFareType.Classic]: { fill: lightBlue100, ink: black },
};
