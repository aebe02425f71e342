/*
 * Draws a bottom sheet about one of the traveller's numbers. The given modal picks an entry of
 * `TEXTS`, and its keys are translated during drawing. Optional keys extend the sheet: one
 * supplies a spoken version of the body, the other appends a link after it.
 */
import { ScrollView } from 'react-native';

import { AppBottomSheet, TextWithLinks } from '@/components';
import { openBrowser } from '@/domain/common';
import { type TextKey, useLocalization } from '@/localization';
import { BrowserLink } from '@/model/limits';
import { useTheme } from '@/theme';

import { getStepStyles } from '../frame';
import { CheckInPersonalInfoModal } from './checkInPersonalInfoModal';

/**
 * Holds keys and not finished texts, because `localize` is available only inside a component.
 */
interface SheetTexts {
  title: TextKey;
  body: TextKey;
  /**
   * Read out in place of the body. Without it, the accessibility label stays undefined.
   */
  spokenBody?: TextKey;
  /** A link to a page where travellers can look up their number. */
  address?: TextKey;
}

/**
 * `Record` over the enum makes the compiler demand an entry for each modal, so the lookup in the
 * component finds one for any new sheet too.
 */
const TEXTS: Record<CheckInPersonalInfoModal, SheetTexts> = {
  [CheckInPersonalInfoModal.QuiloraSheet]: {
    title: 'checkInPersonalInfo.quiloraNumber.sheet.title',
    body: 'checkInPersonalInfo.quiloraNumber.sheet.body',
    spokenBody: 'checkInPersonalInfo.quiloraNumber.sheet.bodyAccessibilityLabel',
  },
  [CheckInPersonalInfoModal.KnownTravellerSheet]: {
    title: 'checkInPersonalInfo.knownTravellerNumber.sheet.title',
    body: 'checkInPersonalInfo.knownTravellerNumber.sheet.body',
    address: 'checkInPersonalInfo.knownTravellerNumber.sheet.tsaPrecheckLink',
  },
  [CheckInPersonalInfoModal.CanadianKnownTravellerSheet]: {
    title: 'checkInPersonalInfo.canadianKnownTravellerNumber.sheet.title',
    body: 'checkInPersonalInfo.canadianKnownTravellerNumber.sheet.body',
  },
};

interface PersonalInfoSheetProps {
  modal: CheckInPersonalInfoModal;
  onDismiss: () => void;
}

/** Explains what a number is for. */
export function PersonalInfoSheet({ modal, onDismiss }: PersonalInfoSheetProps) {
  const { localize } = useLocalization();
  const styles = getStepStyles(useTheme());
  const { title, body, spokenBody, address } = TEXTS[modal];
  // The target is fixed, and `address` supplies only the words of the link. A second sheet with an
  // `address` would open this same page.
  const openTsaPrecheckURL = () => openBrowser(BrowserLink.TSAPrecheck);
  return (
    <AppBottomSheet wrapContent title={localize(title)} onDismiss={onDismiss}>
      <ScrollView contentContainerStyle={styles.sheet}>
        <TextWithLinks
          items={[
            { text: localize(body) },
            ...(address ? [{ text: localize(address), action: openTsaPrecheckURL }] : []),
          ]}
          accessibilityLabel={spokenBody && localize(spokenBody)}
          textStyle={styles.sheetText}
          linkStyle={styles.link}
        />
      </ScrollView>
    </AppBottomSheet>
  );
}
