import { FlatList, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { PageIndicator } from '@/components';
import type { BoardingPassDetails } from '@/domain/boardingPasses';
import { ColorPalette, useTheme } from '@/theme';
import { BOARDING_PASS_WIDTH, BoardingPassCard } from '@/widgets/trips';

interface PassPagerProps {
  passes: readonly BoardingPassDetails[];
  onWalletTap: (pass: BoardingPassDetails) => void;
}

/** Contains `isInfant`, because an infant's boarding pass has the passenger key of the adult. */
const getKey = ({ passengerKey, isInfant, departureStation }: BoardingPassDetails) =>
  [passengerKey, isInfant, departureStation].join();

/** Shows several boarding passes side by side. */
export function PassPager({ passes, onWalletTap }: PassPagerProps) {
  const { spacing } = useTheme();
  const { width } = useWindowDimensions();
  const position = useSharedValue(0);
  const pageWidth = BOARDING_PASS_WIDTH + spacing.lg;
  return (
    <>
      <FlatList
        horizontal
        tabIndex={0} // so that the arrow keys scroll it
        bounces={false}
        showsHorizontalScrollIndicator={false}
        snapToInterval={pageWidth}
        decelerationRate="fast"
        initialNumToRender={2}
        data={passes}
        keyExtractor={getKey}
        renderItem={({ item }) => (
          // Without this view, phones would read out the first lines of all passes, then their second lines.
          <View collapsable={false}>
            <BoardingPassCard boardingPass={item} onWalletTap={() => onWalletTap(item)} />
          </View>
        )}
        onScroll={({ nativeEvent }) => position.set(nativeEvent.contentOffset.x / pageWidth)}
        scrollEventThrottle={16}
        style={{ width }}
        contentContainerStyle={{
          gap: spacing.lg,
          // On a narrow phone, this centres the card.
          paddingHorizontal: Math.min(spacing.xxl, (width - BOARDING_PASS_WIDTH) / 2),
        }}
      />
      <PageIndicator
        count={passes.length}
        current={position}
        gap={4}
        activeColor={ColorPalette.darkBlue600}
      />
    </>
  );
}
