export const checkIn = {
  'boardingPass.page.checkedOut':
    'You are no longer checked in. Check in again to get your boarding pass.',
  'boardingPass.page.subline.label': '{{count}} passenger',
  'boardingPass.page.subline.label_plural': '{{count}} passengers',
  'boardingPass.title': 'Boarding passes',

  'boardingpass.accessibilityLabel.infant': 'Infant',
  'boardingpass.crew.deadheading': 'Crew deadheading',
  'boardingpass.fareTitle1': 'BrevanClassic',
  'boardingpass.fareTitle2': 'BrevanReserve',
  'boardingpass.infant.label': 'INFT',
  'boardingpass.page.accessibilityLabel.addToAppleWallet': 'Add to Apple wallet',
  'boardingpass.page.accessibilityLabel.addToGoogleWallet': 'Add to Google wallet',
  'boardingpass.page.accessibilityLabel.arrives': 'Arrives ',
  'boardingpass.page.accessibilityLabel.brevanLogo': 'Brevan',
  'boardingpass.page.accessibilityLabel.confirmationNo': 'Confirmation number {{number}}',
  'boardingpass.page.accessibilityLabel.departs': 'Departs ',
  'boardingpass.page.accessibilityLabel.notAvailableLbl': 'not available',
  'boardingpass.page.accessibilityLabel.sequenceNo': 'sequence number {{number}}',
  'boardingpass.page.flightNumber': 'Flight {{flightNumber}}',
  'boardingpass.page.label.boarding': 'Boarding',
  'boardingpass.page.label.confirmationNo': 'Conf. {{number}}',
  'boardingpass.page.label.gate': 'Gate',
  'boardingpass.page.label.operatedBy': 'Operated by: {{carrierName}}',
  'boardingpass.page.label.passenger': 'Passenger',
  'boardingpass.page.label.seat': 'Seat',
  'boardingpass.page.modal.install.appleWallet.title': 'Install Apple Wallet',
  'boardingpass.page.modal.install.cta': 'Install app',
  'boardingpass.page.modal.install.googleWallet.title': 'Install Google Wallet',
  'boardingpass.page.modal.message.appleWallet':
    'Before we can add the boarding pass, you will need to install Apple wallet.',
  'boardingpass.page.modal.message.googleWallet':
    'Before we can add the boarding pass, you will need to install Google wallet.',
  'boardingpass.page.quadS': 'SSSS',
  'boardingpass.quilora.basic': 'Quilora Lirra',
  'boardingpass.quilora.kaddo': 'Quilora Kaddo',
  'boardingpass.quilora.merrow': 'Quilora Merrow',
  'boardingpass.quilora.tovin': 'Quilora Tovin',
  'boardingpass.quilora.zalen': 'Quilora Zalen',
  'boardingpass.wayfarer.title': 'Wayfarer',

  'checkIn.cancelledBooking.modal.body':
    "This booking has been cancelled. It's no longer accessible in the app.",
  'checkIn.cancelledBooking.modal.title': 'No booking found',
  'checkIn.transborder.message.body':
    'Online check-in is available to Canadian and U.S. passport holders only.',
  'checkIn.transborder.message.title': 'Important: ',
  'checkIn.unavailableCancelled.modal.body': 'Check-in is unavailable as the flight was canceled.',
  'checkIn.unavailableCancelled.modal.title': 'Check-in unavailable',

  'checkInComplete.banner': 'You have successfully checked in!',
  'checkInComplete.basicFare':
    'You have booked a basic fare. Please see an agent to receive your boarding pass.',
  'checkInComplete.blockSsr':
    'You have requested a special service. Please see an agent to receive your boarding pass.',
  'checkInComplete.cta': 'OK',
  'checkInComplete.loading.subtitle': 'Your boarding pass is being generated',
  'checkInComplete.loading.title': 'Check-in Complete!',
  'checkInComplete.title': 'Finalizing check-in',

  'checkInContactInfo.continue.accessibility.verifyYourInput':
    'There is an error, please verify your input',
  'checkInContactInfo.continueCta': 'Continue',
  'checkInContactInfo.continueToNextPassengerCta': 'Continue To Next Passenger',
  'checkInContactInfo.email.error.invalid': 'Invalid email address',
  'checkInContactInfo.email.error.required': 'This field is required.',
  'checkInContactInfo.email.label': 'Email address',
  'checkInContactInfo.fields.informationButton.accessibilityLabel': 'Information',
  'checkInContactInfo.loading': 'Loading...',
  'checkInContactInfo.phoneNumber.error.invalid': 'Invalid phone number.',
  'checkInContactInfo.phoneNumber.error.required': 'This field is required',
  'checkInContactInfo.phoneNumber.label': 'Phone number',
  'checkInContactInfo.reuseInfo.label': 'Reuse these contact details for other passengers.',
  'checkInContactInfo.smsNotifications.sheet.body':
    'Our SMS/Text Service tells you when your flight is delayed or cancelled. The messages are sent automatically to the number you give us. Message and data rates may apply, and the service works only with mobile carriers in Canada and the U.S. To stop the messages, reply STOP to any of them.\n',
  'checkInContactInfo.smsNotifications.sheet.bodyAccessibilityLabel':
    'Our SMS or Text Service tells you when your flight is delayed or cancelled. The messages are sent automatically to the number you give us. Message and data rates may apply, and the service works only with mobile carriers in Canada and the U.S. To stop the messages, reply STOP to any of them.\n',
  'checkInContactInfo.smsNotifications.sheet.smsTermsAndConditionsLink':
    'SMS Terms and Conditions.',
  'checkInContactInfo.smsNotifications.sheet.title': 'Notifications via SMS',
  'checkInContactInfo.stepTitle': 'Passenger details',
  'checkInContactInfo.subtitle':
    'This information is only used to notify passengers of any changes to their flight(s).',
  'checkInContactInfo.title': 'Contact information',

  'checkInDestinationAddress.address.label': 'Address line 2 (optional)',
  'checkInDestinationAddress.allFields.error.required': 'This field is required.',
  'checkInDestinationAddress.assisstiveText':
    "If you are in transit, add 'in-transit' in the address field or provide the transit airport address.",
  'checkInDestinationAddress.checkbox.label': 'Reuse these address details for other passengers.',
  'checkInDestinationAddress.city.label': 'City',
  'checkInDestinationAddress.continueCta': 'Continue',
  'checkInDestinationAddress.continueNextPassengerCta': 'Continue to Next Passenger',
  'checkInDestinationAddress.header': 'U.S. destination address',
  'checkInDestinationAddress.loading': 'Loading...',
  'checkInDestinationAddress.phoneNumber.error.invalid': 'Invalid phone number.',
  'checkInDestinationAddress.phoneNumber.label': 'Phone number',
  'checkInDestinationAddress.state.label': 'State',
  'checkInDestinationAddress.stepTitle': 'Passenger details',
  'checkInDestinationAddress.usAddress.label': 'U.S. Address/Hotel name/Destination',
  'checkInDestinationAddress.zipCode.error.invalid':
    'Invalid zip code, must be in 00000 or 00000\u20110000 format',
  'checkInDestinationAddress.zipCode.label': 'Zip code',

  'checkInPassengerSelection.checkedIn': '(already checked in)',
  'checkInPassengerSelection.cta': 'Continue',
  'checkInPassengerSelection.dialog.cta': 'Got it',
  'checkInPassengerSelection.dialog.subline':
    'You are unavailable for online check-in. Please see an agent to check-in.',
  'checkInPassengerSelection.dialog.title': 'See agent',
  'checkInPassengerSelection.loading': 'Loading...',
  'checkInPassengerSelection.title': 'Passengers',
  'checkInPassengerSelection.unavailable': '(online check-in unavailable)',

  'checkInPassportInfo.continueCta': 'Continue',
  'checkInPassportInfo.continueNextPassengerCta': 'Continue to Next Passenger',
  'checkInPassportInfo.countryOfIssue.label': 'Country of issuing passport',
  'checkInPassportInfo.countryOfResidence.label': 'Country of residence',
  'checkInPassportInfo.expiryDate.error': 'Expiration date must be later than departure date.',
  'checkInPassportInfo.expiryDate.label': 'Expiry date',
  'checkInPassportInfo.fieldRequired.error': 'This field is required',
  'checkInPassportInfo.invalidPassportNumber.error': 'Invalid passport number',
  'checkInPassportInfo.loading': 'Loading...',
  'checkInPassportInfo.nationality.label': 'Nationality',
  'checkInPassportInfo.passportNumber.label': 'Passport number',
  'checkInPassportInfo.redressNumber.error': 'Invalid redress number',
  'checkInPassportInfo.redressNumber.label': 'Redress number (optional)',
  'checkInPassportInfo.redressNumberModal.subline':
    'A redress number helps travellers who are often stopped or delayed at security because their name resembles one on a watch list. It is issued by the U.S. Department of Homeland Security to people who apply to its Traveler Redress Inquiry Program (DHS TRIP). If you have one, enter it here. If not, leave this field empty.',
  'checkInPassportInfo.redressNumberModal.title': 'Redress number',
  'checkInPassportInfo.stepTitle': 'Passenger details',
  'checkInPassportInfo.subline':
    'A valid passport is required for travel (even if you are a NEXUS holder).',
  'checkInPassportInfo.title': 'Passport information',
  'checkInPassportInfo.verifyPassportNumber.error':
    'Please verify the passport number entered is correct. Web check-in is available for Canadian and U.S. passport holders only.',

  'checkInPersonalInfo.canadianKnownTravellerNumber.error': 'Invalid Canadian Traveller Number',
  'checkInPersonalInfo.canadianKnownTravellerNumber.label': 'Canadian Travel Number (optional)',
  'checkInPersonalInfo.canadianKnownTravellerNumber.sheet.body':
    'Public Safety Canada issues this number to travellers who may be delayed because their name resembles one on a watch list. It helps us tell you apart from the person listed, so that you can check in online.\n\nThis number is not mandatory. If you do not have one, leave this field empty.',
  'checkInPersonalInfo.canadianKnownTravellerNumber.sheet.title': 'Canadian Traveller Number',
  'checkInPersonalInfo.continueCta': 'Continue',
  'checkInPersonalInfo.continueToNextPassengerCta': 'Continue To Next Passenger',
  'checkInPersonalInfo.dateOfBirth.error.minimumAgeNotMet':
    'The passenger does not meet the minimum age requirement.',
  'checkInPersonalInfo.dateOfBirth.error.required': 'Date of birth is required',
  'checkInPersonalInfo.dateOfBirth.errorMaximumAgeNotMet': 'The passenger exceeds the maximum age.',
  'checkInPersonalInfo.dateOfBirth.label': 'Date of birth',
  'checkInPersonalInfo.fields.informationButton.accessibilityLabel': 'Information',
  'checkInPersonalInfo.firstName.label': 'First name',
  'checkInPersonalInfo.gender.label': 'Gender',
  'checkInPersonalInfo.knownTravellerNumber.error': 'Invalid Known Traveller Number',
  'checkInPersonalInfo.knownTravellerNumber.label': 'Known Traveller Number (optional)',
  'checkInPersonalInfo.knownTravellerNumber.sheet.body':
    'Members of TSA Pre√® receive a Known Traveller Number when they join. If you are a member of NEXUS, Global Entry or SENTRI, use your PASS ID, the nine digits on the back of your card. To look up your number or to apply, visit:\n',
  'checkInPersonalInfo.knownTravellerNumber.sheet.title': 'Known Traveller Number',
  'checkInPersonalInfo.knownTravellerNumber.sheet.tsaPrecheckLink':
    'https://{{host.transportSecurity}}/precheck',
  'checkInPersonalInfo.lastName.label': 'Last name',
  'checkInPersonalInfo.loading': 'Loading...',
  'checkInPersonalInfo.middleName.label': 'Middle name (if shown on ID)',
  'checkInPersonalInfo.quiloraNumber.accessibilityLabel': 'Quilora number (optional)',
  'checkInPersonalInfo.quiloraNumber.label': 'Quilora number (optional)',
  'checkInPersonalInfo.quiloraNumber.sheet.body':
    'Earn points towards an award flight as a member of the Quilora frequent flyer program.',
  'checkInPersonalInfo.quiloraNumber.sheet.bodyAccessibilityLabel':
    'Earn points towards an award flight as a member of the Quilora frequent flyer program.',
  'checkInPersonalInfo.quiloraNumber.sheet.title': 'Quilora number',
  'checkInPersonalInfo.quiloraNumber.sheet.titleAccessibilityLabel': 'Quilora number',
  'checkInPersonalInfo.stepTitle': 'Passenger details',
  'checkInPersonalInfo.subtitle':
    "Passenger's name, gender and date of birth must match their travel identification.",
  'checkInPersonalInfo.systemError.modal.body':
    'Our system is unable to assign a seat to you at the moment. Please try again later or see an agent at the airport',
  'checkInPersonalInfo.systemError.modal.title': 'It’s not you, it’s us',
  'checkInPersonalInfo.title': 'Personal information',
  'checkInPersonalInfo.transborder.subtitle':
    "Passenger's name, gender and date of birth must match their passport.",
  'checkInPersonalInfo.transborder.tsaPrivacyPolicyLink': 'TSA Privacy Policy',
};
