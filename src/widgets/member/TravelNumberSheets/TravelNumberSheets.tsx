/*
 * Provides two bottom sheets that explain travel numbers. Each one only translates its texts and
 * passes them as `items` to the shared `Sheet`, which takes care of scrolling and styles. An item
 * with an `action` becomes a link, the others are plain text. Neither sheet keeps state; closing
 * is up to the caller through `onDismiss`.
 */
import { type ComponentProps } from 'react';
import { ScrollView } from 'react-native';

import { AppBottomSheet, TextWithLinks } from '@/components';
import { openBrowser } from '@/domain/common';
import { useLocalization } from '@/localization';
import { BrowserLink } from '@/model/limits';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface TravelNumberSheetProps {
  onDismiss: () => void;
}

/** Explains who has a known traveller number, and where to find it. */
export function KnownTravellerSheet({ onDismiss }: TravelNumberSheetProps) {
  const { localize } = useLocalization();
  return (
    <Sheet
      title={localize('bottomSheet.knownTravellerNo.title')}
      titleAccessibilityText={localize('bottomSheet.knownTravellerNo.title.accessibilityLabel')}
      items={[
        { text: localize('bottomSheet.knownTravellerNo.subline.preText') },
        {
          text: localize('bottomSheet.knownTravellerNo.tsaPrecheck.hyperLink'),
          // Wrapped in a function so that the browser opens on the press and not during rendering.
          action: () => openBrowser(BrowserLink.TSAPrecheck),
        },
        { text: localize('bottomSheet.knownTravellerNo.subline.postText') },
      ]}
      onDismiss={onDismiss}
    />
  );
}

/** Explains who needs a redress number. */
export function RedressNumberSheet({ onDismiss }: TravelNumberSheetProps) {
  const { localize } = useLocalization();
  return (
    <Sheet
      title={localize('bottomSheet.redressNo.title')}
      items={[{ text: localize('bottomSheet.redressNo.subline') }]}
      onDismiss={onDismiss}
    />
  );
}

/**
 * Accepts the props of `AppBottomSheet` except its children, which `Sheet` fills with the text
 * made from `items`.
 */
type SheetProps = Omit<ComponentProps<typeof AppBottomSheet>, 'children'> &
  Pick<ComponentProps<typeof TextWithLinks>, 'items'>;

/**
 * Splits off `items` for the text and spreads the rest onto `AppBottomSheet`. The scroll view
 * keeps long or enlarged text reachable.
 */
function Sheet({ items, ...sheet }: SheetProps) {
  const styles = getStyles(useTheme());
  return (
    <AppBottomSheet wrapContent {...sheet}>
      <ScrollView contentContainerStyle={styles.sheet}>
        <TextWithLinks items={items} textStyle={styles.text} linkStyle={styles.link} />
      </ScrollView>
    </AppBottomSheet>
  );
}
