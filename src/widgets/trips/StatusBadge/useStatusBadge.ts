/*
 * Maps a flight status to what its badge needs: title, colour, shape and base size. One table
 * holds the titles and colours, while some widths and one height also depend on whether the
 * language is French. The hook combines title, size and shape for the badge, and the title and the
 * shape can also be asked for without the hook.
 */
import { localize, type TextKey } from '@/localization';
import { getLocale } from '@/model/dates';
import { FlightStatus, LanguageCode } from '@/model/enumerations';
import { ColorPalette } from '@/theme';

/**
 * Also used for suspended and in-flight flights, which therefore read as on time.
 */
const ON_TIME = { title: 'flightStatusBadge.onTime', color: ColorPalette.green600 } as const;
const ARRIVED = { title: 'flightStatusBadge.arrived', color: ColorPalette.green600 } as const;

/**
 * The Record type makes the compiler demand an entry for a new status. The sizes below have no
 * such check.
 */
const LOOKS: Record<FlightStatus, { title: TextKey; color: string }> = {
  [FlightStatus.Early]: { title: 'flightStatusBadge.early', color: ColorPalette.lightBlue100 },
  [FlightStatus.OnTime]: ON_TIME,
  [FlightStatus.Confirmed]: { title: 'flightStatusBadge.confirmed', color: ColorPalette.green600 },
  [FlightStatus.Departed]: { title: 'flightStatusBadge.departed', color: ColorPalette.green600 },
  [FlightStatus.Arrived]: ARRIVED,
  [FlightStatus.Completed]: ARRIVED,
  [FlightStatus.Rebooked]: { title: 'flightStatusBadge.rebooked', color: ColorPalette.green600 },
  [FlightStatus.Delayed]: { title: 'flightStatusBadge.delayed', color: ColorPalette.orange500 },
  [FlightStatus.OtherAirline]: {
    title: 'flightStatusBadge.otherAirline',
    color: ColorPalette.darkBlue600,
  },
  [FlightStatus.SeeDetails]: {
    title: 'flightStatusBadge.seeDetails',
    color: ColorPalette.darkBlue600,
  },
  [FlightStatus.Cancelled]: { title: 'flightStatusBadge.cancelled', color: ColorPalette.red600 },
  [FlightStatus.Pending]: { title: 'flightStatusBadge.pending', color: ColorPalette.darkBlue600 },
  [FlightStatus.Cancelling]: { title: 'flightStatusBadge.cancelling', color: ColorPalette.grey600 },
  [FlightStatus.Suspended]: ON_TIME,
  [FlightStatus.InFlight]: ON_TIME,
};

export const getSvgBackgroundColor = (status: FlightStatus): string => LOOKS[status].color;

export const getStatusTitle = (status: FlightStatus): string => localize(LOOKS[status].title);

/** All other badges are shaped like a tag, and placed at the edge of a card. */
export const isRoundedBadge = (status: FlightStatus): boolean =>
  status === FlightStatus.Pending || status === FlightStatus.Cancelling;

/**
 * The sizes are meant to be scaled by the caller. Cancelling is 121 by 35 in French, and 92 by 24
 * in other languages.
 */
export function useStatusBadge(status: FlightStatus) {
  const isFrench = getLocale().languageCode === LanguageCode.FR;
  return {
    title: getStatusTitle(status),
    width: getWidth(status, isFrench),
    height: status === FlightStatus.Cancelling && isFrench ? 35 : 24,
    isRoundedSvg: isRoundedBadge(status),
  };
}

/**
 * A status without a case of its own gets 91, in French as well. A longer title needs its own
 * case, since the badge does not widen to fit the text.
 */
function getWidth(status: FlightStatus, isFrench: boolean): number {
  switch (status) {
    case FlightStatus.OtherAirline:
      return isFrench ? 99 : 110;
    case FlightStatus.SeeDetails:
      return isFrench ? 120 : 91;
    case FlightStatus.Cancelling:
      return isFrench ? 121 : 92;
    case FlightStatus.Pending:
      return 92;
    default:
      return 91;
  }
}
