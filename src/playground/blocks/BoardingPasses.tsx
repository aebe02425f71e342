/*
 * Shows two boarding pass cards from fixed data, one for a delayed flight and one for a cancelled
 * flight. The second record copies the first and replaces what differs, so an edit to the first
 * can reach both cards. The block's test compares labels made from these times, station names,
 * gate and seat, so they must change together.
 */
import type { BoardingPassDetails } from '@/domain/boardingPasses';
import { BREVAN_FARE_CATEGORIES } from '@/model/codes';
import { BrevanProgramLevel } from '@/model/enumerations';
import { noop } from '@/model/utilities';
import { BoardingPassCard } from '@/widgets/trips';

import { Block } from '../Block';

/**
 * The departure text is two hours later than the scheduled text, 5:20pm against 3:20pm, and the
 * card then also reports the original time.
 */
const MEMBER: BoardingPassDetails = {
  departureStation: 'BOS',
  departureStationName: 'Boston',
  departureTimeText: '5:20pm',
  scheduledTimeText: '3:20pm',
  departureTimeTextShort: 'March 5',
  departureDay: '2030-03-05T00:00:00',
  arrivalStation: 'YTZ',
  arrivalStationName: 'Toronto Island',
  arrivalTimeText: '6:55pm',
  boardingTimeText: '4:50pm',
  isCancelled: false,
  carrierCode: 'QB',
  carrierCodeWithAircraftIdentifier: 'QB3',
  flightNumber: 'QB591',
  gate: 'B22',
  seat: '12A',
  sequenceNumber: '7',
  passengerFullName: 'Alexandria Featherstone-Montgomery',
  pnr: 'ABC123',
  barcode: 'M1FEATHERSTONE/ALEX    EABC123 BOSYTZQB 0591 064Y012A0007 100',
  isQuadS: true,
  isTSAApproved: true,
  isSelectee: false,
  fareCategory: BREVAN_FARE_CATEGORIES.BrevanReserve,
  isWayfarer: true,
  passengerProgramLevel: BrevanProgramLevel.Zalen,
  isInfant: false,
  isCrewDeadheading: false,
};

/**
 * The scheduled time now equals the inherited departure time, so no delay remains. The undefined
 * fields must be written out, or the spread would bring in the gate, seat, barcode and program
 * level of the first passenger.
 */
const INFANT: BoardingPassDetails = {
  ...MEMBER,
  scheduledTimeText: '5:20pm',
  isCancelled: true,
  gate: undefined,
  seat: undefined,
  passengerFullName: 'Ivy Reed',
  barcode: undefined,
  isQuadS: false,
  isTSAApproved: false,
  isWayfarer: false,
  passengerProgramLevel: undefined,
  isInfant: true,
};

export function BoardingPasses() {
  return (
    <Block title="Boarding Passes" look="large">
      <BoardingPassCard boardingPass={MEMBER} onWalletTap={noop} />
      <BoardingPassCard boardingPass={INFANT} onWalletTap={noop} />
    </Block>
  );
}
