/*
 * Builds the table of baggage pictures once, when the module loads. The first three entries frame
 * a bag directly; the others pass it through onDisc, which sets it on a coloured disc before
 * framing it. Both ways share one frame of 100 by 100, the area in which the bags are drawn.
 */
import type { ReactElement } from 'react';
import { Circle, G } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { framed } from '../framed';
import { BagForPersonalItems, CarryOnBag, CheckedBag } from './bags';

const frame = { x: 0, y: 0, width: 100, height: 100 };

/** A large picture of each kind of bag, and small ones on discs for the tabs. */
export const baggagePictures = {
  bag_personal_item_icon: framed(<BagForPersonalItems />, frame, 120),
  bag_carryon_icon: framed(<CarryOnBag />, frame, 120),
  bag_checked_icon: framed(<CheckedBag />, frame, 120),

  personal_circle_default_icon: onDisc(<BagForPersonalItems />),
  personal_circle_selected_icon: onDisc(<BagForPersonalItems />, true),
  carryon_circle_default_icon: onDisc(<CarryOnBag />),
  carryon_circle_selected_icon: onDisc(<CarryOnBag />, true),
  checked_bag_circle_default_icon: onDisc(<CheckedBag />),
  checked_bag_circle_selected_icon: onDisc(<CheckedBag />, true),
};

/**
 * The ring is 6 wide around a radius of 47, so it reaches 50 and just touches the frame. Scaled to
 * 0.6 and moved by 20, the bag fills 20 to 80 and stays centred.
 */
function onDisc(bag: ReactElement, isSelected = false) {
  const { lightBlue50, darkBlue50, lightBlue700, transparent } = ColorPalette;
  return framed(
    <G>
      <Circle
        cx={50}
        cy={50}
        r={47}
        fill={isSelected ? lightBlue50 : darkBlue50}
        stroke={isSelected ? lightBlue700 : transparent}
        strokeWidth={6}
      />
      <G transform="translate(20, 20) scale(0.6)">{bag}</G>
    </G>,
    frame,
    72,
  );
}
