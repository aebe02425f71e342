/*
 * Draws the passenger's part of a boarding pass: program level, name with fare, special marks,
 * barcode and wallet button. PassengerHalf hands the whole pass to Name and Barcode, while Tier
 * gets just the program level. Nothing here holds state of its own. A press on the wallet button
 * goes through the debounce and then to the caller, which does the actual work.
 */
import { View } from 'react-native';

import { Picture } from '@/assets';
import { CompactText, HeadingText, PressArea, TextColumn } from '@/components';
import type { BoardingPassDetails } from '@/domain/boardingPasses';
import { useDebounceCallback } from '@/domain/common';
import { useLocalization } from '@/localization';
import { getLocale } from '@/model/dates';
import { operatingSystem } from '@/platform/operatingSystem';
import { useTheme } from '@/theme';

import { getTierName } from '../../member/QuiloraBadge';
import { Barcode } from './Barcode';
import { getStyles } from './styles';

/** Presses within this time count as one, for example those of a trembling finger. */
const SAME_PRESS_MS = 300;

interface PassengerHalfProps {
  boardingPass: BoardingPassDetails;
  onWalletTap: () => void;
}

export function PassengerHalf({ boardingPass, onWalletTap }: PassengerHalfProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Becomes the end of the wallet picture's name: with 'fr', Android shows google_wallet_icon_fr.
  // A new language therefore needs a picture for both wallets.
  const { languageCode } = getLocale();
  // Chooses the label and the picture of the button together. Each platform other than Android
  // gets the Apple variant.
  const isAndroid = operatingSystem === 'android';
  return (
    <View style={styles.passenger}>
      <Tier programLevel={boardingPass.passengerProgramLevel} />
      <Name boardingPass={boardingPass} />
      <View style={styles.marks}>
        {boardingPass.isWayfarer && (
          <CompactText style={styles.mark}>{localize('boardingpass.wayfarer.title')}</CompactText>
        )}
        {boardingPass.isQuadS && (
          <CompactText style={styles.mark}>{localize('boardingpass.page.quadS')}</CompactText>
        )}
        {boardingPass.isTSAApproved && (
          <View accessible role="img" aria-label="TSA PreCheck">
            <Picture name="tsa_precheck_icon" />
          </View>
        )}
      </View>
      <Barcode boardingPass={boardingPass} />
      <PressArea
        label={localize(
          isAndroid
            ? 'boardingpass.page.accessibilityLabel.addToGoogleWallet'
            : 'boardingpass.page.accessibilityLabel.addToAppleWallet',
        )}
        onPress={useDebounceCallback(onWalletTap, SAME_PRESS_MS)}
        style={styles.wallet}
      >
        <Picture name={`${isAndroid ? 'google' : 'apple'}_wallet_icon_${languageCode}`} />
      </PressArea>
    </View>
  );
}

function Tier({ programLevel }: { programLevel: BoardingPassDetails['passengerProgramLevel'] }) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Tests for undefined alone, so any other level, even a falsy one, goes on to getTierName.
  if (programLevel === undefined) {
    return (
      <CompactText style={styles.caption}>
        {localize('boardingpass.page.label.passenger')}
      </CompactText>
    );
  }
  // The name is built into two text keys. For 'lirra' the label comes from
  // quilora.lirraAccessibilityLabel but the visible text from boardingpass.quilora.basic. Other
  // tiers use their own name in both, so a new tier needs both texts.
  const tier = getTierName(programLevel);
  return (
    <CompactText aria-label={localize(`quilora.${tier}AccessibilityLabel`)} style={styles.caption}>
      {localize(`boardingpass.quilora.${tier === 'lirra' ? 'basic' : tier}`)}
    </CompactText>
  );
}

/**
 * The text for deadheading crew takes the place of the fare, even if a fare category is set. An
 * infant's name loses its vertical padding, because the infant label follows directly below it.
 */
function Name({ boardingPass }: { boardingPass: BoardingPassDetails }) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { passengerFullName, isInfant, isCrewDeadheading, fareCategory } = boardingPass;
  return (
    <>
      <View style={[styles.name, !isInfant && styles.nameOfAdult]}>
        <TextColumn width={130}>
          <HeadingText headingLevel="h2" title={passengerFullName} style={styles.fullName} />
        </TextColumn>
        {isCrewDeadheading && (
          <CompactText style={styles.fare}>{localize('boardingpass.crew.deadheading')}</CompactText>
        )}
        {!isCrewDeadheading && fareCategory && (
          <CompactText style={styles.fare}>
            {localize(`boardingpass.fareTitle${fareCategory}`)}
          </CompactText>
        )}
      </View>
      {isInfant && (
        <CompactText
          aria-label={localize('boardingpass.accessibilityLabel.infant')}
          style={styles.infant}
        >
          {localize('boardingpass.infant.label')}
        </CompactText>
      )}
    </>
  );
}
