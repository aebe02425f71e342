import { ColorPalette } from '@/theme';

import { getLetteringWidth, Lettering, LETTERING_HEIGHT } from '../brand/Lettering';
import { framed } from '../framed';
import { getBadgeWidth, TierBadge, WayfarerBadge } from './badges';
import { MembershipCardArt } from './MembershipCardArt';
import { PointsSign } from './PointsSign';
import { QualifyingSpend } from './QualifyingSpend';
import { type Tier, tiers } from './tiers';

const lirra = draw(tiers.lirra);
const tovin = draw(tiers.tovin);
const kaddo = draw(tiers.kaddo);
const merrow = draw(tiers.merrow);
const zalen = draw(tiers.zalen);

/** The tiers have the same names in both languages, so both languages share a picture. */
export const membershipPictures = {
  membership_card_lirra: lirra.card,
  membership_card_tovin: tovin.card,
  membership_card_kaddo: kaddo.card,
  membership_card_merrow: merrow.card,
  membership_card_zalen: zalen.card,

  membership_card_tier_name_lirra_english: lirra.name,
  membership_card_tier_name_lirra_french: lirra.name,
  membership_card_tier_name_tovin_english: tovin.name,
  membership_card_tier_name_tovin_french: tovin.name,
  membership_card_tier_name_kaddo_english: kaddo.name,
  membership_card_tier_name_kaddo_french: kaddo.name,
  membership_card_tier_name_merrow_english: merrow.name,
  membership_card_tier_name_merrow_french: merrow.name,
  membership_card_tier_name_zalen_english: zalen.name,
  membership_card_tier_name_zalen_french: zalen.name,

  quilora_points: framed(<PointsSign />, { x: 0, y: 0, width: 32, height: 32 }),
  qualifying_spend: framed(<QualifyingSpend />, { x: 0, y: 0, width: 160, height: 96 }),

  membership_card_wayfarer_badge: framed(<WayfarerBadge />, { x: 0, y: 0, width: 70, height: 60 }),

  quilora_lirra_en: lirra.badge,
  quilora_lirra_fr: lirra.badge,
  quilora_tovin_en: tovin.badge,
  quilora_tovin_fr: tovin.badge,
  quilora_kaddo_en: kaddo.badge,
  quilora_kaddo_fr: kaddo.badge,
  quilora_merrow_en: merrow.badge,
  quilora_merrow_fr: merrow.badge,
  quilora_zalen_en: zalen.badge,
  quilora_zalen_fr: zalen.badge,
};

function draw(tier: Tier) {
  const nameFrame = { x: 0, y: 0, width: getLetteringWidth(tier.name), height: LETTERING_HEIGHT };
  return {
    card: framed(<MembershipCardArt tier={tier} />, { x: 0, y: 0, width: 350, height: 220 }),
    name: framed(<Lettering text={tier.name} color={ColorPalette.white} />, nameFrame, 24),
    badge: framed(<TierBadge tier={tier} />, {
      x: 0,
      y: 0,
      width: getBadgeWidth(tier),
      height: 32,
    }),
  };
}
