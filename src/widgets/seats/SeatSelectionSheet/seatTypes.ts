import type { TextKey } from '@/localization';
import { SeatFareType } from '@/model/enumerations';

export interface SeatTypeDescription {
  seatFareType: SeatFareType;
  title: TextKey;
  benefits: readonly Benefit[];
}

interface Benefit {
  text: TextKey;
  /** Read out instead of the text. */
  label?: TextKey;
  hasFootnotes?: boolean;
}

const SNACKS: Benefit = {
  text: 'seatSelectionSheet.legend.seat.benefit.complimentaryBeveragesAndSnacks',
};
const OUTLETS: Benefit = { text: 'seatSelectionSheet.legend.seat.benefit.powerOutlets' };

/** The seat types of an aircraft, from front to back. Only the E195 has power outlets. */
export function getSeatTypes(isE195Aircraft: boolean): SeatTypeDescription[] {
  const outlets = isE195Aircraft ? [OUTLETS] : [];
  const reserve: SeatTypeDescription = {
    seatFareType: SeatFareType.Reserve,
    title: 'seatSelectionSheet.legend.brevanReserveSeatTitle',
    benefits: [
      { text: 'seatSelectionSheet.legend.brevanReserveSeat.benefit.frontOfCabin' },
      legroom(
        isE195Aircraft
          ? 'brevanReserveSeat.benefit.legroomE195'
          : 'brevanReserveSeat.benefit.legroomDash8',
      ),
      { text: 'seatSelectionSheet.legend.brevanReserveSeat.benefit.earlyBoarding' },
      SNACKS,
      {
        text: 'seatSelectionSheet.legend.brevanReserveSeat.benefit.complimentaryMeals',
        label:
          'seatSelectionSheet.legend.brevanReserveSeat.benefit.complimentaryMeals.accessibilityLabel',
        hasFootnotes: true,
      },
      ...outlets,
    ],
  };
  const amplo: SeatTypeDescription = {
    seatFareType: SeatFareType.Amplo,
    title: 'seatSelectionSheet.legend.brevanAmploSeatTitle',
    benefits: [legroom('brevanAmploSeat.benefit.legroom'), SNACKS, ...outlets],
  };
  const classic: SeatTypeDescription = {
    seatFareType: SeatFareType.Classic,
    title: 'seatSelectionSheet.legend.brevanClassicSeatTitle',
    benefits: [legroom('brevanClassicSeat.benefit.legroom'), SNACKS, ...outlets],
  };
  return isE195Aircraft ? [reserve, amplo, classic] : [reserve, classic];
}

type Legroom =
  | `brevanReserveSeat.benefit.legroom${'E195' | 'Dash8'}`
  | `brevan${'Amplo' | 'Classic'}Seat.benefit.legroom`;

const legroom = (key: Legroom): Benefit => ({
  text: `seatSelectionSheet.legend.${key}`,
  label: `seatSelectionSheet.legend.${key}.accessibilityLabel`,
});
