/*
 * Shows one background picture at a time and steps through the list with a button.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import type { PictureName } from '@/assets';
import { Button, ImageBackground } from '@/components';

import { Block } from '../Block';

/**
 * This is the order of display, with the blurred picture of a season right after its plain one.
 */
const pictures: PictureName[] = [
  'background_winter',
  'background_winter_blurred_full',
  'background_spring',
  'background_spring_blurred_full',
  'background_summer',
  'background_summer_blurred_full',
  'background_fall',
  'background_fall_blurred_full',
];

export function Backgrounds() {
  // The remainder keeps the index inside the list: after 7 comes (7 + 1) % 8 = 0.
  const [index, setIndex] = useState(0);
  const { width } = useWindowDimensions();
  return (
    <Block title="Image Background">
      <ImageBackground source={pictures[index]}>
        <View style={{ height: 1.5 * width }}>
          <Button
            text="Next background"
            mode="dark"
            variant="tertiary"
            onPress={() => setIndex((index + 1) % pictures.length)}
          />
        </View>
      </ImageBackground>
    </Block>
  );
}
