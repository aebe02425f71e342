/*
 * Lets the traveller switch between kinds of bags and read the rules for the selected one. The
 * texts, pictures and links come from `BAGGAGE_GUIDELINES`, and the only state is the entry on
 * display. Pressing a tab stores its entry, which highlights that tab and fills the part below. A
 * new kind of bag therefore needs a new entry in the list and no change here.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';

import { Picture } from '@/assets';
import {
  CompactText,
  HeaderSafeScrollView,
  HeadingText,
  PressArea,
  TextWithLinks,
  useBottomInsetStyle,
} from '@/components';
import { openBrowser, useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';

import { BAGGAGE_GUIDELINES, type Guidelines } from './guidelines';
import { getStyles } from './styles';

/** Shows which bags a passenger may bring, and how large and heavy they may be. */
export function BaggageGuidelinesScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const content = useBottomInsetStyle();
  // Holds the entry itself and not an index. The tabs compare it by identity, so it has to be an
  // object from the list; a copy would leave no tab selected.
  const [shown, setShown] = useState<Guidelines>(BAGGAGE_GUIDELINES[0]);
  useScreenLog(NavigationIdentifier.BaggageGuidelinesScreen);
  return (
    <View style={styles.screen}>
      <HeaderSafeScrollView
        ScrollComponent={ScrollView}
        appBarProps={{ iconVariant: 'BackClose', leftIcons: null }}
        titleProps={{ title: localize('baggageGuidelines.title') }}
        style={content}
      >
        <View style={styles.tabs}>
          {BAGGAGE_GUIDELINES.map(guidelines => (
            <BagTab
              key={guidelines.title}
              tab={guidelines.tab}
              isSelected={guidelines === shown}
              onPress={() => setShown(guidelines)}
            />
          ))}
        </View>
        <BagGuidelines {...shown} />
      </HeaderSafeScrollView>
    </View>
  );
}

interface BagTabProps {
  tab: Guidelines['tab'];
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The selection changes the label, the picture and the text style. The label tells a screen reader
 * which tab is selected, since the picture and the style can't.
 */
function BagTab({ tab, isSelected, onPress }: BagTabProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <PressArea
      label={localize(isSelected ? tab.selectedLabel : tab.label)}
      onPress={onPress}
      style={styles.tab}
    >
      <Picture name={isSelected ? tab.selectedPicture : tab.picture} />
      <CompactText style={[styles.tabText, isSelected && styles.selectedTabText]}>
        {localize(tab.text)}
      </CompactText>
    </PressArea>
  );
}

/**
 * Shows one entry: its title, examples and picture, then the rules, then the links to further
 * pages. A rule without `spokenText` gets no `aria-label`, so its visible text is read out. The
 * titles serve as keys, so they must differ within the rules and within the further pages.
 */
function BagGuidelines({ title, examples, picture, rules, furtherPages }: Guidelines) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // The links of a subject form one sentence. From the second page on, the connecting text is put
  // before the link: two pages give the intro, link, connecting text, link, and one page gives
  // just the intro and its link.
  return (
    <View style={styles.guidelines}>
      <HeadingText headingLevel="h2" title={localize(title)} style={styles.title} />
      <Text style={styles.text}>{localize(examples)}</Text>
      <Picture name={picture} style={styles.picture} />
      {rules.map(rule => (
        <View key={rule.title} style={styles.rule}>
          <HeadingText headingLevel="h3" title={localize(rule.title)} style={styles.ruleTitle} />
          <Text aria-label={rule.spokenText && localize(rule.spokenText)} style={styles.text}>
            {localize(rule.text)}
          </Text>
        </View>
      ))}
      {furtherPages.map(({ title: subject, pages }) => (
        <View key={subject} style={styles.rule}>
          <HeadingText headingLevel="h3" title={localize(subject)} style={styles.ruleTitle} />
          <TextWithLinks
            items={[
              { text: localize('baggageGuidelines.learnMoreAbout.label') },
              ...pages.flatMap(({ text, link }, index) => [
                ...(index > 0
                  ? [{ text: localize('baggageGuidelines.checkedBag.otherType.midLabel') }]
                  : []),
                { text: localize(text), action: () => openBrowser(link) },
              ]),
            ]}
            textStyle={styles.text}
            linkStyle={styles.link}
          />
        </View>
      ))}
    </View>
  );
}
