/*
 * Shows the tier emblem as a button that leads to the programme page through the caller's
 * callback. The level is reduced to a tier name, which selects both the label for screen readers
 * and the picture.
 */
import { Picture } from '@/assets';
import { PressArea } from '@/components';
import { useLocalization } from '@/localization';
import { getLocale } from '@/model/dates';
import { type BrevanProgramLevel, LanguageCode } from '@/model/enumerations';

import { getTierName } from './tier';

interface QuiloraBadgeProps {
  programLevel: BrevanProgramLevel;
  navigateToQuilora: () => void;
}

/** The emblem of the member's tier. */
export function QuiloraBadge({ programLevel, navigateToQuilora }: QuiloraBadgeProps) {
  const { localize } = useLocalization();
  const tier = getTierName(programLevel);
  // Part of the picture name: Tovin gives `quilora_tovin_fr` in French and `quilora_tovin_en` in
  // any other language.
  const language = getLocale().languageCode === LanguageCode.FR ? 'fr' : 'en';
  return (
    <PressArea
      label={localize(`quilora.${tier}AccessibilityLabel`)}
      onPress={navigateToQuilora}
      hitSlop={10}
    >
      <Picture name={`quilora_${tier}_${language}`} />
    </PressArea>
  );
}
