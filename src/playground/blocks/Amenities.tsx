/*
 * Renders the amenities menu three times, once for each of three aircraft types, so that the
 * results can be compared together.
 */
import { AircraftType } from '@/model/enumerations';
import { DropdownAmenities } from '@/widgets/trips';

import { Block } from '../Block';

export function Amenities() {
  return (
    <Block title="Amenities Drop Down Menu">
      <DropdownAmenities aircraftType={AircraftType.E195} />
      <DropdownAmenities aircraftType={AircraftType.Q400} />
      <DropdownAmenities aircraftType={AircraftType.Interline} />
    </Block>
  );
}
