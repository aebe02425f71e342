import type { IconName } from '@/assets';
import type { TextKey } from '@/localization';
import { AircraftType } from '@/model/enumerations';

export interface Amenity {
  icon: IconName;
  title: TextKey;
  footnote?: { number: string; text: TextKey };
}

const REFRESHMENTS: readonly Amenity[] = [
  { icon: 'cookie', title: 'flightDetails.amenities.cookie' },
  { icon: 'liquor', title: 'flightDetails.amenities.liquor' },
];

/** What the airline offers on its own aircraft. */
export const AMENITIES: Record<
  Exclude<AircraftType, AircraftType.Interline>,
  readonly Amenity[]
> = {
  [AircraftType.Q400]: REFRESHMENTS,
  [AircraftType.E195]: [
    { icon: 'plug', title: 'flightDetails.amenities.plug' },
    { icon: 'wifi', title: 'flightDetails.amenities.wifi' },
    { icon: 'streaming_media', title: 'flightDetails.amenities.streaming-media' },
    ...REFRESHMENTS,
    {
      icon: 'dining',
      title: 'flightDetails.amenities.dining',
      footnote: { number: '1', text: 'flightDetails.amenities.dining.footer' },
    },
  ],
};
