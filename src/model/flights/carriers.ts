import { EquipmentType } from '../enumerations/airports';
import { BrevanCarrierCode, SegmentType } from '../enumerations/flights';
import type { BookingSegment } from '../records/bookingJourney';
import type { FlightAvailabilityJourney } from '../records/flightAvailability';
import { filterOptionals } from '../utilities/lists';
import type { Localize } from '../utilities/localize';

export const brevanCarrierCode = BrevanCarrierCode.QB;

/** Added to the airline's code, these numbers stand for the companies that fly its jets (4) and its turboprops (3). */
export const e195AircraftIdentifer = '4';
export const q400AircraftIdentifer = '3';

export function isBrevanCarrierCode(carrierCode: string | undefined): boolean {
  return Object.values<string | undefined>(BrevanCarrierCode).includes(carrierCode);
}

export type SegmentCarriers = Pick<
  BookingSegment,
  'segmentType' | 'identifier' | 'externalIdentifier' | 'legs'
>;

/**
 * Whether the airline operates the flight. With `prefersMarketingCarrier`, a partner's flight that is sold under the airline's code
 * counts, too.
 */
export function isOperatedByBrevan(
  segment: SegmentCarriers | undefined,
  prefersMarketingCarrier = false,
): boolean {
  if (segment?.legs.some(leg => isBrevanCarrierCode(leg.legInfo?.operatingCarrier))) return true;
  const marketing = segment?.identifier?.carrierCode;
  const operating = segment?.externalIdentifier?.carrierCode;
  const isMarketingFirst =
    prefersMarketingCarrier && segment?.segmentType === SegmentType.CodeShareOperating;
  return isBrevanCarrierCode(
    isMarketingFirst ? (marketing ?? operating) : (operating ?? marketing),
  );
}

/** Completes the text key "flights.carrierCode". The airline's own flights have the name of the company that flies them. */
export function getCarrierName(carrierCode: string, equipmentType: string | undefined): string {
  if (!isBrevanCarrierCode(carrierCode)) return carrierCode;
  switch (equipmentType) {
    case EquipmentType.EQUIPMENT_195:
    case EquipmentType.EQUIPMENT_295:
      return brevanCarrierCode + e195AircraftIdentifer;
    case EquipmentType.EQUIPMENT_DH4:
    case EquipmentType.EQUIPMENT_DHA:
      return brevanCarrierCode + q400AircraftIdentifer;
    default:
      return brevanCarrierCode;
  }
}

/** Names the carriers that operate a journey's flights. Undefined if they are unknown. */
export function getAirlinesText(
  localize: Localize,
  { segments }: Pick<FlightAvailabilityJourney, 'segments'>,
): string | undefined {
  const names = segments.map(({ flightDesignator, legs: [firstLeg] }) => {
    const { operatingCarrier, equipmentType } = firstLeg?.legInfo ?? {};
    const carrierCode = operatingCarrier ?? flightDesignator.carrierCode;
    if (!carrierCode || !equipmentType) return undefined;
    return localize(`flights.carrierCode${getCarrierName(carrierCode, equipmentType)}`, {
      defaultValue: carrierCode,
    });
  });
  const carriers = [...new Set(names.filter(filterOptionals))];
  const last = carriers.pop();
  if (last === undefined) return undefined;
  if (carriers.length === 0) return localize('changeFlight.operatedBy', { carrierName: last });
  const separator = localize('changeFlight.includesFlightsOperatedBy.lastSeparator');
  return localize('changeFlight.includesFlightsOperatedBy', {
    carrierNames: carriers.join(', ') + separator + last,
  });
}
