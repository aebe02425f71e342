/*
 * Holds the measurements and style sheets of the seat selection screen, grouped by where they
 * apply: the screen, the cabin, the sheets and the dialogs. Each sheet is built from the theme,
 * and the cabin's also from the aircraft type and from whether it is greyed out. The side margin
 * is shared, so the passenger list, the sheets and the text for a missing cabin line up.
 */
import { StyleSheet } from 'react-native';

import { buildOnce, ColorPalette, type Theme } from '@/theme';

const SIDE = 20;
const WING_WIDTH = 16;
/**
 * The limit takes effect from a window width of 452, which is 420 plus two wings of 16. A window
 * of 390 gives a cabin of 358, and one of 800 gives 420.
 */
const WIDEST_CABIN = 420;

/** The cabin fills the window between the wings, up to a limit. */
export const getCabinWidth = (windowWidth: number) =>
  Math.min(windowWidth - 2 * WING_WIDTH, WIDEST_CABIN);

/**
 * `noCabin` has the same growth and background as `sky` in the cabin styles, so the area keeps its
 * look with or without a seat map.
 */
export const getStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: ColorPalette.white },
    noCabin: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.lg,
      padding: SIDE,
      backgroundColor: ColorPalette.darkBlue50,
    },
    noCabinText: {
      ...typography.paragraphBodyRegularMedium,
      color: ColorPalette.darkBlue500,
      textAlign: 'center',
    },
    passengers: {
      gap: spacing.sm,
      paddingHorizontal: SIDE,
      paddingTop: spacing.md,
      paddingBottom: spacing.xl,
    },

    dialogText: {
      ...typography.paragraphBodyRegularRegular,
      width: '100%',
      marginBottom: spacing.xl,
      color: colors.text,
    },
    credit: typography.paragraphBodyRegularBold,
  }),
);

/**
 * In a row that centres its items, as `aircraft` does, a top margin shifts an item by half its
 * size: -234 lifts a wing by 117, and 174 lowers it by 87.
 */
export const getCabinStyles = buildOnce(
  ({ spacing, typography }: Theme, isE195Aircraft: boolean, isGrey: boolean) => {
    // Spread after the typography, so that this colour wins over one set there.
    const ink = { color: ColorPalette.darkBlue500 };
    return StyleSheet.create({
      sky: { flex: 1, backgroundColor: ColorPalette.darkBlue50 },
      aircraft: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
      // The wings of the E195 are at its middle exits. Those of the Q400 are behind the middle of the cabin.
      wing: { marginTop: isE195Aircraft ? -234 : 174 },

      hull: StyleSheet.absoluteFill,
      walls: {
        flex: 1,
        borderColor: isGrey ? ColorPalette.grey400 : ColorPalette.darkBlue100,
        borderLeftWidth: 2,
        borderRightWidth: 2,
        backgroundColor: isGrey ? ColorPalette.grey100 : ColorPalette.white,
      },
      front: { height: isE195Aircraft ? 100 : 110 },
      rows: { gap: spacing.md, paddingHorizontal: spacing.lg },
      row: { flexDirection: 'row', alignItems: 'center' },
      cell: { flexBasis: 0, alignItems: 'center' },
      end: { height: 32 },

      lavatory: { marginHorizontal: spacing.md },
      label: { ...typography.singleLineTextBodySmallMedium, ...ink, textAlign: 'center' },
      letter: { marginTop: isE195Aircraft ? spacing.xxl : spacing.md },
      exit: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', minHeight: 32 },
      rightExit: { justifyContent: 'flex-end' },
      mirrored: { transform: [{ scaleX: -1 }] },
      leftDoor: { marginLeft: -spacing.md },
      rightDoor: { marginRight: -spacing.md },
      exitText: { ...typography.singleLineTextBodyRegularMedium, ...ink },
    });
  },
);

/**
 * React Native views do not shrink by default. `scroll` has to, so that long content scrolls
 * instead of pushing the buttons out of the sheet. The buttons share a row while each can have a
 * width of 130, and wrap otherwise.
 */
export const getSheetStyles = buildOnce(({ colors, spacing, typography }: Theme) => {
  // Kept in a constant because `bullet` needs its line height, too.
  const text = { ...typography.paragraphBodyRegularRegular, color: colors.text };
  return StyleSheet.create({
    scroll: { flexShrink: 1 },
    content: { gap: spacing.md, paddingHorizontal: SIDE, paddingTop: SIDE, paddingBottom: SIDE },
    text,
    conditions: { gap: spacing.sm },
    condition: { flexDirection: 'row', gap: spacing.xl },
    /** Vertically centred on the first line of text. */
    bullet: { color: colors.text, fontSize: 6, lineHeight: text.lineHeight },
    conditionText: { flex: 1 },
    buttons: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: spacing.lg,
      paddingHorizontal: SIDE,
      paddingTop: spacing.xl,
      paddingBottom: spacing.xxxl,
      borderTopWidth: 1,
      borderColor: ColorPalette.darkBlue100,
    },
    button: { flexGrow: 1, minWidth: 130 },
  });
});

export const getDialogStyles = buildOnce(({ colors, spacing, typography }: Theme) =>
  StyleSheet.create({
    close: { alignSelf: 'flex-end', padding: spacing.lg },
    texts: { gap: spacing.xl, paddingHorizontal: spacing.xxl, paddingBottom: spacing.xxl },
    title: {
      ...typography.paragraphBodyLargeMedium,
      color: colors.brand,
      textAlign: 'center',
    },
    text: { ...typography.paragraphBodyRegularRegular, color: colors.text, textAlign: 'center' },
    call: {
      alignSelf: 'stretch',
      alignItems: 'center',
      padding: spacing.xl,
      borderTopWidth: 1,
      borderColor: ColorPalette.darkBlue100,
    },
  }),
);
