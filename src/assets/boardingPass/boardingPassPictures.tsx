/*
 * Frames the wallet badges and the security mark at their drawn sizes. The badges exist once per
 * language because their words are part of the drawing.
 */
import { framed } from '../framed';
import { PreCheckMark } from './PreCheckMark';
import { WalletBadge } from './WalletBadge';

/**
 * Must match the outline in WalletBadge, which fills 124 by 40 including its stroke.
 */
const badgeFrame = { x: 0, y: 0, width: 124, height: 40 };

export const boardingPassPictures = {
  apple_wallet_icon_en: framed(<WalletBadge action="Add to" wallet="Apple Wallet" />, badgeFrame),
  apple_wallet_icon_fr: framed(
    <WalletBadge action="Ajouter à" wallet="Apple Wallet" />,
    badgeFrame,
  ),
  google_wallet_icon_en: framed(<WalletBadge action="Add to" wallet="Google Wallet" />, badgeFrame),
  google_wallet_icon_fr: framed(
    <WalletBadge action="Ajouter à" wallet="Google Wallet" />,
    badgeFrame,
  ),

  tsa_precheck_icon: framed(<PreCheckMark />, { x: 0, y: 0, width: 63, height: 18 }),
};
