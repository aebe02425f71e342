import { AirportCode } from '@/model/enumerations';

import { framed } from '../framed';
import { cities, elsewhere } from './cities';
import { CityScene } from './CityScene';
import { Veil } from './Veil';

/** How much of a city shows, with the horizon at zero. Texts stand on the wide ones. */
const shapes = {
  trip_card_image: { frame: { x: -175, y: -120, width: 350, height: 155 }, isVeiled: false },
  destination_image: { frame: { x: -187.5, y: -180, width: 375, height: 230 }, isVeiled: true },
  bkgdetails_bkg_city: { frame: { x: -187.5, y: -142, width: 375, height: 192 }, isVeiled: true },
};

type CityShape = keyof typeof shapes;
type CityName = Lowercase<AirportCode> | 'general_other';

const codes = Object.values(AirportCode);

export const cityPictures = {
  ...picturesOf('trip_card_image'),
  ...picturesOf('destination_image'),
  ...picturesOf('bkgdetails_bkg_city'),
};

/** The city's picture, or the general one for a code that has none. */
export function getCityPicture(shape: CityShape, airportCode: string): keyof typeof cityPictures {
  return nameOf(
    shape,
    codes.find(known => known === airportCode),
  );
}

function picturesOf<Shape extends CityShape>(shape: Shape) {
  const { frame, isVeiled } = shapes[shape];
  const pictures = [undefined, ...codes].map(code => [
    nameOf(shape, code),
    framed(<City code={code} isVeiled={isVeiled} />, frame),
  ]);
  return Object.fromEntries(pictures) as Record<`${Shape}_${CityName}`, ReturnType<typeof framed>>;
}

function nameOf(shape: CityShape, code: AirportCode | undefined) {
  const city = code ? (code.toLowerCase() as Lowercase<AirportCode>) : 'general_other';
  return `${shape}_${city}` as const;
}

/** Looks for its scene when it is drawn: Home has pictures, but none of a city. */
function City({ code, isVeiled }: { code?: AirportCode; isVeiled: boolean }) {
  const scene = code ? cities[code] : elsewhere;
  const city = <CityScene {...scene} />;
  return isVeiled ? <Veil sky={scene.sky}>{city}</Veil> : city;
}
