import { AirportCode } from '@/model/enumerations';

import { framed } from '../framed';
import { cities, defaultCity } from './cities';
import { CityScene } from './CityScene';
import { FadedScene } from './FadedScene';

/** The visible part of a city in each kind of picture, with the horizon at zero. The faded pictures have texts on them. */
const shapes = {
  trip_card_image: { frame: { x: -175, y: -120, width: 350, height: 155 }, isFaded: false },
  destination_image: { frame: { x: -187.5, y: -180, width: 375, height: 230 }, isFaded: true },
  bkgdetails_bkg_city: { frame: { x: -187.5, y: -142, width: 375, height: 192 }, isFaded: true },
};

type CityShape = keyof typeof shapes;
type CityName = Lowercase<AirportCode> | 'general_other';

const codes = Object.values(AirportCode);

export const cityPictures = {
  ...buildPictures('trip_card_image'),
  ...buildPictures('destination_image'),
  ...buildPictures('bkgdetails_bkg_city'),
};

/** Returns the picture of the city, or the general one if the city has none. */
export function getCityPicture(shape: CityShape, airportCode: string): keyof typeof cityPictures {
  return getPictureName(
    shape,
    codes.find(known => known === airportCode),
  );
}

function buildPictures<Shape extends CityShape>(shape: Shape) {
  const { frame, isFaded } = shapes[shape];
  const pictures = [undefined, ...codes].map(code => [
    getPictureName(shape, code),
    framed(<City code={code} isFaded={isFaded} />, frame),
  ]);
  return Object.fromEntries(pictures) as Record<`${Shape}_${CityName}`, ReturnType<typeof framed>>;
}

function getPictureName(shape: CityShape, code: AirportCode | undefined) {
  const city = code ? (code.toLowerCase() as Lowercase<AirportCode>) : 'general_other';
  return `${shape}_${city}` as const;
}

/** The scene is only looked up when it is rendered. So the cities are not loaded for pages with other pictures, such as Home. */
function City({ code, isFaded }: { code?: AirportCode; isFaded: boolean }) {
  const scene = code ? cities[code] : defaultCity;
  const city = <CityScene {...scene} />;
  return isFaded ? <FadedScene sky={scene.sky}>{city}</FadedScene> : city;
}
