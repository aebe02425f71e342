/*
 * Shows the categories of forbidden items as accordions, with a link to the full rules that opens
 * in the browser. The continue button in the footer loads the extras for the trip under the
 * frame's loading modal and then opens the next step. The list itself comes from DANGEROUS_GOODS,
 * whose text keys are localized here.
 */
import { Text, View } from 'react-native';

import { AccordionItem, InlineLink } from '@/components';
import { loadTripExtras, openNextStep } from '@/domain/checkIn';
import { openBrowser } from '@/domain/common';
import { useLocalization } from '@/localization';
import { BrowserLink } from '@/model/limits';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';

import { CheckInFrame, CheckInModal, StepFooter, useCheckInFrame } from '../frame';
import { DANGEROUS_GOODS } from './dangerousGoods';
import { getStyles } from './styles';

/**
 * The frame and openNextStep get the same step. The index is 0 because the page concerns all
 * passengers, and for the same reason no passenger is given to the frame.
 */
const STEP = { screen: NavigationIdentifier.DangerousGoodsScreen, paxIndex: 0 };

/** Lists what is forbidden on board. By continuing, the traveller confirms that no passenger carries any of it. */
export function DangerousGoodsScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const frame = useCheckInFrame(STEP);
  const onContinue = () =>
    frame.runWithLoading(CheckInModal.Loading, async () => {
      // Awaited before moving on, so a failure keeps the traveller on this page. The customize
      // step reads tripExtras from the check-in and would list no passengers without them.
      await loadTripExtras();
      openNextStep(STEP);
    });
  return (
    <CheckInFrame
      frame={frame}
      title="dangerousGoods.title"
      loadingTitle="dangerousGoods.loading"
      footer={<StepFooter text="dangerousGoods.continueCta" onPress={() => void onContinue()} />}
    >
      <Text style={styles.text}>{localize('dangerousGoods.subline')}</Text>
      <View>
        {DANGEROUS_GOODS.map(({ icon, title, description }) => (
          <AccordionItem
            key={title}
            style={styles.category}
            dangerousGoodsCategory={{
              icon,
              title: localize(title),
              description: localize(description),
            }}
          />
        ))}
      </View>
      <InlineLink onPress={() => openBrowser(BrowserLink.RestrictedItems)} style={styles.text}>
        {localize('dangerousGoods.detailsStart')}
        <Text style={styles.link}>{localize('dangerousGoods.detailsLink')}</Text>
        {localize('dangerousGoods.detailsEnd')}
      </InlineLink>
      <Text style={styles.text}>{localize('dangerousGoods.continueConfirmation')}</Text>
    </CheckInFrame>
  );
}
