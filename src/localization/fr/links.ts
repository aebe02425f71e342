import type { links as english } from '../en/links';
import type { Translation } from '../translation';

export const links = {
  'address.airline.partners': 'https://{{host.airline}}/fr-ca/about-brevan/our-airline-partners',
  'address.amelia.chat': 'https://{{host.chat}}/Amelia/chat',
  'address.book.a.flight': 'https://{{host.airline}}/fr-ca/book-travel/book-flights-online',
  'address.brevan.experience': 'https://{{host.airline}}/fr-ca/info/brevan-experience',
  'address.check.in.times': 'https://{{host.airline}}/fr-ca/travel-information/check-in/times',
  'address.createQuilora.phoneNumber.privacyStatement': 'https://{{host.airline}}/fr-ca/privacy',
  'address.disability.assistance':
    'https://{{host.airline}}/fr-ca/travel-information/disability-assistance',
  'address.faq': 'https://{{host.airline}}/fr-ca/customer-service/faq',
  'address.feedback': 'https://{{host.airline}}/fr-ca/customer-service/help-contact/feedback',
  'address.flybrevan': 'https://{{host.airline}}/fr-ca',
  'address.help.and.contact': 'https://{{host.airline}}/fr-ca/customer-service/help-contact',
  'address.help.and.contact.quilora.feedback':
    'https://{{host.airline}}/fr-ca/customer-service/help-contact/quilora-feedback',
  'address.optional.services':
    'https://{{host.airline}}/fr-ca/book-travel/our-fares-and-fees/optional-services-and-fees',
  'address.password.forgot': 'https://{{host.airline}}/fr-ca/login/find-password',
  'address.payment.options':
    'https://{{host.airline}}/fr-ca/book-travel/our-fares-and-fees/payment-options',
  'address.quilora.about': 'https://{{host.airline}}/fr-ca/about-brevan/quilora',
  'address.quilora.aboutAccessibilityUrl':
    'https://{{host.airlineSpoken}}/fr-ca/about-brevan/Quilora',
  'address.quilora.account.created.about': 'https://{{host.airline}}/fr-ca/about-brevan/quilora',
  'address.quilora.benefits':
    'https://{{host.airline}}/fr-ca/about-brevan/quilora#quilora__rewards',
  'address.quilora.signin': 'https://{{host.airline}}/fr-ca/login',
  'address.quilora.terms.and.conditions':
    'https://{{host.airline}}/fr-ca/about-brevan/quilora/terms-and-conditions',
  'address.refund.request.form':
    'https://{{host.airline}}/fr-ca/customer-service/help-contact/claims/refund-request',
  'address.restrictedItems':
    'https://{{host.airline}}/fr-ca/travel-information/baggage/restricted-and-prohibited-items',
  'address.smsTnC': 'https://{{host.airline}}/Content/Documents/SMS_Terms_and_Conditions_fr.pdf',
  'address.travel.advisories':
    'https://{{host.airline}}/fr-ca/travel-information/travel-alerts-and-advisories',
  'address.travel.disruptions':
    'https://{{host.airline}}/fr-ca/travel-information/travel-disruptions',
  'address.travel.information':
    'https://{{host.airline}}/fr-ca/travel-information/travel-alerts-and-advisories/travel-updates',
  'address.travel.terms.and.conditions':
    'https://{{host.airline}}/fr-ca/travel-terms-and-conditions',
  'address.wifi': 'https://{{host.airline}}/fr-ca/travel-information/inflight/wi-fi',
  'android.appStore':
    'https://{{host.androidStore}}/store/apps/details?id={{store.androidPackage}}',
  'apple.walletLink': 'https://{{host.iosStore}}/fr/app/apple-wallet/id1160481993',
  'baggage.guidelines.optionalServicesFees':
    'https://{{host.airline}}/fr-ca/book-travel/our-fares-and-fees/optional-services-and-fees',
  'baggage.guidelines.spcialItems':
    'https://{{host.airline}}/fr-ca/travel-information/baggage/special-items',
  'baggage.guidelines.sportingEquipment':
    'https://{{host.airline}}/fr-ca/travel-information/baggage/sporting-equipment',
  'canadian.transportation.agency': 'https://{{host.transportRegulator}}/eng/splashify-splash',
  'fareSummary.conditionsOfCarriageLink':
    'https://{{host.airline}}/Content/Documents/fr/Conditions-of-Carriage.pdf',
  'google.walletLink':
    'https://{{host.androidStore}}/store/apps/details?id=com.google.android.apps.walletnfcrel',
  'iOS.appStore':
    'https://{{host.iosLegacyStore}}/{{location}}/app/brevanmobile/id{{store.iosStoreId}}?mt=8',
  'tsa.precheck': 'https://{{host.transportSecurity}}/precheck',
  'tsa.privacy.policy': 'https://{{host.transportSecurity}}/privacy-policy',
} satisfies Translation<typeof english>;
