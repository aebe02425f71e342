/*
 * Draws a grey outline of the booking card, with blocks where the texts will be. It uses the style
 * sheet, TimeColumns and CardFooterActions of the real card, so a change to their layout shows up
 * here too. The titles of the times and of the confirmation number are real texts, as they do not
 * depend on the booking.
 */
import { View } from 'react-native';

import { Icon } from '@/assets';
import { CompactText, ShadowView, TextColumn } from '@/components';
import { useLocalization } from '@/localization';
import { ColorPalette, Shadows, useTheme } from '@/theme';

import { CardFooterActions } from '../CardFooterActions';
import { getStyles } from './styles';
import { TimeColumns } from './TimeColumns';

/** A placeholder for the card of a flight while its booking is loading. */
export function BookingDetailsLoadingCardView() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Hidden from screen readers as a whole, because the blocks have nothing to read out.
  // CardFooterActions gets no onPress here, as there are no details to open yet.
  return (
    <ShadowView shadow={Shadows.elevation4Blue} style={[styles.card, styles.content]} aria-hidden>
      <View style={styles.loadingHeader}>
        <View style={styles.blocks}>
          <Block width={80} />
          <Block width={100} />
        </View>
        <Block width={90} height={30} />
      </View>
      <View style={styles.trip}>
        <View style={[styles.route, styles.loadingRoute]}>
          <View style={styles.blocks}>
            <Block width={80} height={35} />
            <Block width={80} />
          </View>
          <View style={styles.connector}>
            <Icon name="plane_horizontal_filled" color={ColorPalette.darkBlue500} />
            <Block width={60} />
          </View>
          <View style={styles.blocks}>
            <Block width={80} height={35} />
            <Block width={80} />
          </View>
        </View>
        <View style={styles.rule} />
        <TimeColumns
          boarding={<Block width={45} />}
          departure={<Block width={45} />}
          arrival={<Block width={45} />}
        />
      </View>
      <View style={styles.footer}>
        <CardFooterActions oversized />
        <View style={styles.footerRow}>
          <TextColumn width={110} style={styles.blocks}>
            <Block width={80} />
            <Block width={110} height={30} />
          </TextColumn>
          <TextColumn width={110} style={styles.blocks}>
            <CompactText style={styles.label}>
              {localize('bookingDetailsCard.confirmationTitle')}
            </CompactText>
            <Block width={80} />
          </TextColumn>
        </View>
      </View>
    </ShadowView>
  );
}

/**
 * The size is set inline because it differs from block to block. The shared style limits the width
 * to that of the parent, so a block of 110 in a column of 80 shrinks to 80. The default height of
 * 20 stands for a line of text.
 */
function Block({ width, height = 20 }: { width: number; height?: number }) {
  const styles = getStyles(useTheme());
  return <View style={[styles.block, { width, height }]} />;
}
