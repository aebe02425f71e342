/*
 * Writes the change and refund rules of a fare as HTML paragraphs in English or French. The rules
 * come from the product that the fare's class points to, and the fare itself adds only its basis
 * code to the title.
 */
import type { Fare } from '../../airline/booking';
import { found } from '../../airline/find';
import { PRODUCTS } from '../../data/prices';

const TEXTS = {
  en: {
    title: 'Fare rules',
    // A fee of 0 reads as "no fee", and 75 as "$75". The French texts put the sign after the
    // amount: "75 $".
    change: (fee: number) => `Change before the day of departure: ${fee ? `$${fee}` : 'no fee'}.`,
    changeToday: (fee: number) => `Change on the day of departure: ${fee ? `$${fee}` : 'no fee'}.`,
    noChange: 'This fare cannot be changed.',
    refund: 'If you cancel, the fare is refunded to your card.',
    credit: 'If you cancel, what is left of the fare is kept as a travel credit.',
    noRefund: 'This fare cannot be refunded.',
  },
  fr: {
    title: 'Règles tarifaires',
    change: (fee: number) =>
      `Modification avant le jour du départ : ${fee ? `${fee} $` : 'sans frais'}.`,
    changeToday: (fee: number) =>
      `Modification le jour du départ : ${fee ? `${fee} $` : 'sans frais'}.`,
    noChange: 'Ce tarif ne peut pas être modifié.',
    refund: 'En cas d’annulation, le tarif est remboursé sur votre carte.',
    credit: 'En cas d’annulation, le solde du tarif est conservé comme crédit de voyage.',
    noRefund: 'Ce tarif n’est pas remboursable.',
  },
};

/** In HTML. */
export function describeFareRules({ productClass, fareBasisCode }: Fare, cultureCode: string) {
  const { changeFees, isRefundable } = found(PRODUCTS[productClass], 'Fare');
  // A code such as `fr-CA` selects French and anything else English, while the answer still
  // repeats the code as it was asked for.
  const texts = TEXTS[cultureCode.startsWith('fr') ? 'fr' : 'en'];
  // Missing `changeFees` means the fare cannot be changed, which differs from fees of 0, where
  // changing is free.
  const changes = changeFees
    ? [texts.change(changeFees.advance), texts.changeToday(changeFees.sameDay)]
    : [texts.noChange];
  // Applies only to fares that are not refundable: one that can be changed leaves a travel credit,
  // one that cannot leaves nothing.
  const refund = changeFees ? texts.credit : texts.noRefund;
  const rules = [...changes, isRefundable ? texts.refund : refund];
  return {
    title: `${texts.title} ${fareBasisCode}`,
    text: rules.map(rule => `<p>${rule}</p>`).join(''),
    dataType: 1,
    cultureCode,
  };
}
