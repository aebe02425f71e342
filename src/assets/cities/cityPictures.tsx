import { AirportCode } from '@/model/enumerations';

import { framed } from '../framed';
import { cities, elsewhere } from './cities';
import { CityScene } from './CityScene';
import type { Scene } from './scene';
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
  const code = codes.find(known => known === airportCode);
  return `${shape}_${code ? lowerCase(code) : 'general_other'}`;
}

function picturesOf<Shape extends CityShape>(shape: Shape) {
  const pictures = [
    [`${shape}_general_other`, show(elsewhere, shape)],
    ...codes.map(code => [`${shape}_${lowerCase(code)}`, show(cities[code], shape)]),
  ];
  return Object.fromEntries(pictures) as Record<`${Shape}_${CityName}`, ReturnType<typeof framed>>;
}

function show(scene: Scene, shape: CityShape) {
  const { frame, isVeiled } = shapes[shape];
  const city = <CityScene {...scene} />;
  return framed(isVeiled ? <Veil sky={scene.sky}>{city}</Veil> : city, frame);
}

function lowerCase<Text extends string>(text: Text) {
  return text.toLowerCase() as Lowercase<Text>;
}
