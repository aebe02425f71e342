import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { HeadingText, InfoMessageView, SwitchTabView, TextWithLinks } from '@/components';
import { openBrowser } from '@/domain/common';
import { type TextKey, useLocalization } from '@/localization';
import { ChangeOptionEnum } from '@/model/enumerations';
import type { BrowserLink } from '@/model/limits';
import { useTheme } from '@/theme';

import { FlightStatusSingleCardView } from '../FlightStatusSingleCardView';
import { getStyles } from './styles';

/** A part of the text about the conditions for changing the flight. */
export interface AdvisoryInfo {
  text: string;
  /** The page that opens when this part is pressed. */
  link?: BrowserLink;
}

interface ChangeFlightSectionViewProps extends ComponentProps<typeof FlightStatusSingleCardView> {
  /** Shown as one paragraph. */
  advisoryInfos: readonly AdvisoryInfo[];
  /** A single option is not shown, because there is nothing to choose. */
  availableOptions: readonly ChangeOptionEnum[];
  selectedOption: ChangeOptionEnum;
  onChangeOptionTapped: (option: ChangeOptionEnum) => void;
}

const OPTION_TITLES: Record<ChangeOptionEnum, TextKey> = {
  [ChangeOptionEnum.NoChange]: 'changeFlight.options.noChange',
  [ChangeOptionEnum.Change]: 'changeFlight.options.ChangeFlight',
  [ChangeOptionEnum.Cancel]: 'changeFlight.options.CancelFlight',
};

/** A journey of a booking, and what the traveller can do with it: keep, change or cancel it. */
export function ChangeFlightSectionView(props: ChangeFlightSectionViewProps) {
  const { advisoryInfos, availableOptions, selectedOption, onChangeOptionTapped } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const toTab = (option: ChangeOptionEnum) => ({
    index: option,
    title: localize(OPTION_TITLES[option]),
  });
  return (
    <View style={styles.section}>
      {advisoryInfos.length > 0 && (
        <InfoMessageView type="General">
          <TextWithLinks
            items={advisoryInfos.map(({ text, link }) => ({
              text,
              action: link && (() => openBrowser(link)),
            }))}
            textStyle={styles.advisory}
            linkStyle={styles.link}
          />
        </InfoMessageView>
      )}
      <FlightStatusSingleCardView {...props} />
      {availableOptions.length > 1 && (
        <View style={styles.options}>
          <HeadingText
            headingLevel="h2"
            title={localize('changeFlight.options.title')}
            style={styles.question}
          />
          <SwitchTabView
            isButtonGroup
            tabs={availableOptions.map(toTab)}
            selectedTab={toTab(selectedOption)}
            onTabSelect={({ index }) => onChangeOptionTapped(index)}
          />
        </View>
      )}
    </View>
  );
}
