/*
 * Collects the app's drawings in one table, so that a picture can be asked for by name. `framed`
 * combines a drawing with the rectangle of its coordinates that the picture covers, and for most
 * entries here with a third number for the size. Pictures that belong together share a rectangle,
 * so they can replace each other without a jump. Other folders bring tables of their own, which
 * are spread in at the end; if two of them had the same name, the later one would win.
 */
import type { ReactElement } from 'react';

import { baggagePictures } from './baggage/baggagePictures';
import { boardingPassPictures } from './boardingPass/boardingPassPictures';
import { BrevanSymbol } from './brand/BrevanSymbol';
import { Logo, logoColors } from './brand/Logo';
import { cabinPictures } from './cabin/cabinPictures';
import { BoardingDesk } from './checkIn/BoardingDesk';
import { cityPictures } from './cities/cityPictures';
import { creditCardPictures } from './creditCards/creditCardPictures';
import { BlurredLandscape } from './landscapes/BlurredLandscape';
import { Landscape } from './landscapes/Landscape';
import { membershipPictures } from './membership/membershipPictures';
import {
  CarryingLuggage,
  LeaningOnTrolley,
  LookingAtWatch,
  LookingAtWatchAtNight,
  PullingTrolley,
  WalkingWithSuitcase,
  Waving,
} from './mrBrevan/scenes';
import { framed } from './framed';
import { GlassOfBeer, WifiOnPhone } from './promotions';
import { GatingPicture } from './welcome/GatingPicture';

/**
 * Used for the light and the dark version, which differ in their colours alone.
 */
const symbolFrame = { x: 0, y: 0, width: 78, height: 100 };
const logoFrame = { x: 0, y: 0, width: 391, height: 100 };
/**
 * Covers x from -110 to 112 and y from -243 to 16. It starts higher than the suitcase pictures
 * because of `Air`: the sun's rays reach y = -180 - 25 = -205, above the -196 where those pictures
 * begin. All four seasons use it, so Mr. Brevan keeps his place and size.
 */
const pullingFrame = { x: -110, y: -243, width: 222, height: 259 };
/**
 * `Waving` has neither `Air` nor a shadow, so this frame can start lower than `pullingFrame` and
 * end 4 units below the ground.
 */
const wavingFrame = { x: -102, y: -212, width: 194, height: 216 };
/**
 * Exactly the square around the disc of radius 35 on which the promotions are drawn.
 */
const promotionFrame = { x: 0, y: 0, width: 70, height: 70 };

/**
 * The height serves as the height of the frame and as the third argument of `framed`.
 * `BlurredLandscape` needs the same number as a prop, so change both together: a full background
 * has 844 in both places, the others 580.
 */
const landscape = (drawing: ReactElement, height: number) =>
  framed(drawing, { x: 0, y: 0, width: 390, height }, height);

/** All pictures by name. A drawing is only built when it is shown. */
export const pictures = {
  brevan_symbol: framed(<BrevanSymbol {...logoColors.onLight} />, symbolFrame, 32),
  brevan_symbol_on_dark: framed(<BrevanSymbol {...logoColors.onDark} />, symbolFrame, 32),
  brevan_logo: framed(<Logo colors={logoColors.onLight} />, logoFrame, 28),
  brevan_logo_on_dark: framed(<Logo colors={logoColors.onDark} />, logoFrame, 28),

  walking_suit: framed(<WalkingWithSuitcase />, { x: -92, y: -196, width: 180, height: 206 }, 260),
  leaning_suit: framed(<LeaningOnTrolley />, { x: -124, y: -196, width: 206, height: 206 }, 260),
  mr_brevan_carrying_luggage: framed(
    <CarryingLuggage />,
    { x: -110, y: -196, width: 220, height: 206 },
    180,
  ),
  mr_brevan_checking_flights: framed(
    <LookingAtWatch />,
    { x: -104, y: -196, width: 176, height: 206 },
    180,
  ),
  mr_brevan_checking_flights_dark: framed(
    <LookingAtWatchAtNight />,
    { x: -112, y: -196, width: 208, height: 206 },
    180,
  ),

  mr_brevan_pulling_winter: framed(<PullingTrolley season="winter" />, pullingFrame, 140),
  mr_brevan_pulling_spring: framed(<PullingTrolley season="spring" />, pullingFrame, 140),
  mr_brevan_pulling_summer: framed(<PullingTrolley season="summer" />, pullingFrame, 140),
  mr_brevan_pulling_fall: framed(<PullingTrolley season="fall" />, pullingFrame, 140),

  mr_brevan_signin_winter: framed(<Waving season="winter" />, wavingFrame, 120),
  mr_brevan_signin_spring: framed(<Waving season="spring" />, wavingFrame, 120),
  mr_brevan_signin_summer: framed(<Waving season="summer" />, wavingFrame, 120),
  mr_brevan_signin_fall: framed(<Waving season="fall" />, wavingFrame, 120),

  background_winter: landscape(<Landscape season="winter" />, 580),
  background_winter_blurred: landscape(<BlurredLandscape season="winter" height={580} />, 580),
  background_winter_blurred_full: landscape(<BlurredLandscape season="winter" height={844} />, 844),

  background_spring: landscape(<Landscape season="spring" />, 580),
  background_spring_blurred: landscape(<BlurredLandscape season="spring" height={580} />, 580),
  background_spring_blurred_full: landscape(<BlurredLandscape season="spring" height={844} />, 844),

  background_summer: landscape(<Landscape season="summer" />, 580),
  background_summer_blurred: landscape(<BlurredLandscape season="summer" height={580} />, 580),
  background_summer_blurred_full: landscape(<BlurredLandscape season="summer" height={844} />, 844),

  background_fall: landscape(<Landscape season="fall" />, 580),
  background_fall_blurred: landscape(<BlurredLandscape season="fall" height={580} />, 580),
  background_fall_blurred_full: landscape(<BlurredLandscape season="fall" height={844} />, 844),

  promo_beer: framed(<GlassOfBeer />, promotionFrame, 70),
  promo_wifi: framed(<WifiOnPhone />, promotionFrame, 70),

  boarding_desk: framed(<BoardingDesk />, { x: 0, y: 0, width: 113, height: 96 }),

  background_gating: framed(<GatingPicture />, { x: -187.5, y: -345, width: 375, height: 375 }),

  ...baggagePictures,
  ...boardingPassPictures,
  ...cabinPictures,
  ...creditCardPictures,
  ...membershipPictures,
  ...cityPictures,
};

/**
 * Follows from the keys of the table, including those that are spread in, so a new picture needs
 * no second entry here. Don't annotate `pictures` as a `Record<string, …>`, because this type
 * would then accept any string.
 */
export type PictureName = keyof typeof pictures;
