/*
 * The fare rules are built as an HTML fragment in English or French, from the conditions that
 * `PRODUCTS` holds for the product class of a fare. The change fees become a table, or a sentence
 * if there are none, followed by the refund rule, a link and the script. The texts of both
 * languages need the same keys, because one code path reads either of them.
 */
import type { Fare } from '../../airline/booking';
import { requireFound } from '../../airline/find';
import { PRODUCTS } from '../../data/prices';

const TEXTS = {
  en: {
    title: 'Fare rules',
    change: 'Change',
    // A fee of 0 is shown in words: 75 gives "$75", and 0 gives "No fee".
    fee: (fee: number) => (fee ? `$${fee}` : 'No fee'),
    inAdvance: 'Before the day of departure',
    sameDay: 'On the day of departure',
    noChange: 'This fare cannot be changed.',
    refund: 'If you cancel, the fare is refunded to your card.',
    credit: 'If you cancel, what is left of the fare is kept as a travel credit.',
    noRefund: 'This fare cannot be refunded.',
    more: 'All conditions',
  },
  fr: {
    title: 'Règles tarifaires',
    change: 'Modification',
    fee: (fee: number) => (fee ? `${fee} $` : 'Sans frais'),
    inAdvance: 'Avant le jour du départ',
    sameDay: 'Le jour du départ',
    noChange: 'Ce tarif ne peut pas être modifié.',
    refund: 'En cas d’annulation, le tarif est remboursé sur votre carte.',
    credit: 'En cas d’annulation, le solde du tarif est conservé comme crédit de voyage.',
    noRefund: 'Ce tarif n’est pas remboursable.',
    more: 'Toutes les conditions',
  },
};

/** The app must not run this script. If it does, the text replaces the page. */
const SCRIPT = '<script>document.body.textContent = "A script has run"</script>';

/** HTML with everything that the app must be able to handle: a table, a link and a script. */
export function buildFareRulesResponse({ productClass, fareBasisCode }: Fare, cultureCode: string) {
  const { changeFees, isRefundable } = requireFound(PRODUCTS[productClass], 'Fare');
  // Only the start of the code counts: "fr-CA" gives French, and "de-DE" falls back to English.
  // The response still returns the code as it was requested.
  const texts = TEXTS[cultureCode.startsWith('fr') ? 'fr' : 'en'];
  const rows = changeFees && [
    `<tr><th colspan="2">${texts.change}</th></tr>`,
    `<tr><td>${texts.inAdvance}</td><td>${texts.fee(changeFees.advance)}</td></tr>`,
    `<tr><td>${texts.sameDay}</td><td>${texts.fee(changeFees.sameDay)}</td></tr>`,
  ];
  const changes = rows ? `<table border="1">${rows.join('')}</table>` : `<p>${texts.noChange}</p>`;
  // Applies only if the fare is not refundable: a changeable fare leaves a credit, and any other
  // is lost.
  const refund = changeFees ? texts.credit : texts.noRefund;
  return {
    title: `${texts.title} ${fareBasisCode}`,
    text: [
      changes,
      `<p>${isRefundable ? texts.refund : refund}</p>`,
      `<p><a href="https://www.flybrevan.example/fares/${productClass}">${texts.more}</a></p>`,
      SCRIPT,
    ].join(''),
    dataType: 1,
    cultureCode,
  };
}
