/**
 * Supplies the English wording for viewing, changing and cancelling a booking as one flat map from
 * dotted key to string. The map can't be nested by its dots, because some keys, such as
 * 'bookingDetails.boardingPass', hold text and also prefix others. Names in double braces are
 * slots to be filled before display, so they must keep their spelling. Numbered parts form one
 * sentence in number order and carry their own edge spaces: in 'QBCodeShare', body1 ends with a
 * space, body2 and body4 are phone slots, body3 is ' or ' and body5 the full stop. Trimming a part
 * would run words together.
 */
export const booking = {
  'bookingDetails.addBagRestriction.checkInWindow.body':
    'For this type of booking, online bag selection is only available during check-in.',
  'bookingDetails.addBagRestriction.gotItCta': 'Got it',
  'bookingDetails.addBagRestriction.staffTravel.body':
    'Baggage selection is not available in the app for this type of booking.',
  'bookingDetails.addBagRestriction.title': 'Add bags',
  'bookingDetails.boardingPass': 'Boarding pass',
  'bookingDetails.boardingPass.allCheckedInSomeInelegible':
    'All other passengers on this booking who have completed check-in can view their boarding passes.',
  'bookingDetails.boardingPass.dodudIruvovaPaymentMissing':
    'Your boarding pass will be available upon payment of the Dodud Iruvova.',
  'bookingDetails.boardingPass.ineligible': 'Please pick up your boarding pass at the airport.',
  'bookingDetails.boardingPass.loading.title': 'Loading your boarding pass',
  'bookingDetails.boardingPass.missingSomeCheckIns':
    'Passengers on this booking who have completed check-in can view their boarding passes.',
  'bookingDetails.boardingPassCTA': 'View boarding pass',
  'bookingDetails.cart.review': 'Review and pay',
  'bookingDetails.changeFlightRestrictions.OABooking.body':
    'This is a partner airline booking. To change or cancel your itinerary, please contact them directly.',
  'bookingDetails.changeFlightRestrictions.OABooking.title': 'Partner airline booking',
  'bookingDetails.changeFlightRestrictions.QBCodeShare.body1':
    'To change or cancel your itinerary, please contact our Call Centre at ',
  'bookingDetails.changeFlightRestrictions.QBCodeShare.body2': '{{phone.callCentre}}',
  'bookingDetails.changeFlightRestrictions.QBCodeShare.body3': ' or ',
  'bookingDetails.changeFlightRestrictions.QBCodeShare.body4': '{{phone.callCentreLocal}}',
  'bookingDetails.changeFlightRestrictions.QBCodeShare.body5': '.',
  'bookingDetails.changeFlightRestrictions.QBCodeShare.title': 'Change / cancel flights',
  'bookingDetails.changeFlightRestrictions.basicFareBooking.body':
    'One or more flights are booked on a Basic fare, which is a restrictive fare. Changes and cancellations are not permitted.',
  'bookingDetails.changeFlightRestrictions.basicFareBooking.title': 'Basic fare booking',
  'bookingDetails.changeFlightRestrictions.gotItCta': 'Got it',
  'bookingDetails.changeFlightRestrictions.groupBooking.body1':
    'This is a group booking. To change or cancel your itinerary, please contact ',
  'bookingDetails.changeFlightRestrictions.groupBooking.body2': '{{mail.groups}}',
  'bookingDetails.changeFlightRestrictions.groupBooking.body3':
    ' or your designated group representative.',
  'bookingDetails.changeFlightRestrictions.groupBooking.title': 'Group booking',
  'bookingDetails.changeFlightRestrictions.loginToCancel.body':
    'To change or cancel your flight, please sign in to your Quilora account.',
  'bookingDetails.changeFlightRestrictions.loginToCancel.title': 'Change unavailable',
  'bookingDetails.changeFlightRestrictions.rebookingFlight.body':
    'We are in the process of rebooking you on the next available flight. Please standby.',
  'bookingDetails.changeFlightRestrictions.rebookingFlight.title': 'Rebooking in progress',
  'bookingDetails.changeFlightRestrictions.restrictedSSR.body1':
    'To change or cancel your itinerary, please contact our Call Centre at ',
  'bookingDetails.changeFlightRestrictions.restrictedSSR.body2': '{{phone.callCentre}}',
  'bookingDetails.changeFlightRestrictions.restrictedSSR.body3': ' or ',
  'bookingDetails.changeFlightRestrictions.restrictedSSR.body4': '{{phone.callCentreLocal}}',
  'bookingDetails.changeFlightRestrictions.restrictedSSR.body5': '.',
  'bookingDetails.changeFlightRestrictions.restrictedSSR.title': 'Change unavailable',
  'bookingDetails.changeFlightRestrictions.staffTravelBooking.body1':
    'This is a Staff Travel booking. The option to change is unavailable.\n\nTo cancel your flight, please visit ',
  'bookingDetails.changeFlightRestrictions.staffTravelBooking.body2': '{{host.airline}}',
  'bookingDetails.changeFlightRestrictions.staffTravelBooking.title': 'Change / cancel flights',
  'bookingDetails.changeFlightRestrictions.tooCloseToDeparture.body':
    'This flight cannot be changed nor cancelled as it is too close to the departure time.',
  'bookingDetails.changeFlightRestrictions.tooCloseToDeparture.title': 'Change unavailable',
  'bookingDetails.changeFlightRestrictions.travelAgencyBooking.body':
    'This is a travel agency booking. To change or cancel your itinerary, please contact your travel agent.',
  'bookingDetails.changeFlightRestrictions.travelAgencyBooking.title': 'Travel agency booking',
  'bookingDetails.changeSeatsRestrictions.checkInWindow.body':
    'Online seat selection is only available during check-in.\n\nFor questions on your currently assigned seat(s), please see an agent.',
  'bookingDetails.changeSeatsRestrictions.gotItCta': 'Got it',
  'bookingDetails.changeSeatsRestrictions.outsideCheckInWindow.body':
    'Online seat selection is not open yet. You can choose your seat during check-in, from 24 hours before departure.',
  'bookingDetails.changeSeatsRestrictions.staffTravel.body':
    'Staff standby travel is prioritized based on employee number and below the lowest paying revenue passengers, including those travelling on confirmed flight passes and points redemption flights. Your reservation will only be confirmed once check-in closes, subject to seat availability.',
  'bookingDetails.changeSeatsRestrictions.title': 'Change or select seats',
  'bookingDetails.checkInLoading': 'Preparing your check-in',
  'bookingDetails.confirmationNumber.modal.body1':
    'This journey is shared with one of our airline partners. ',
  'bookingDetails.confirmationNumber.modal.body2': 'Learn more',
  'bookingDetails.confirmationNumber.modal.body3':
    ' about our partner airlines and their policies.',
  'bookingDetails.confirmationNumber.modal.gotItCta': 'Got it',
  'bookingDetails.departureType': 'Departure',
  'bookingDetails.detailsCta': 'Check-in Now',
  'bookingDetails.irop.cancelled.body':
    'We are in the process of rebooking you on the next available flight. Please standby.',
  'bookingDetails.irop.cancelled.bottomSheetTitle': 'Cancellation notification',
  'bookingDetails.irop.cancelled.title': 'Flight {{flightNumber}} to {{city}} has been cancelled.',
  'bookingDetails.irop.cancelledDelayed.category': 'Category: {{category}}',
  'bookingDetails.irop.cancelledDelayed.disclaimer':
    '*This is the latest reason we have. It may change as we receive new information.',
  'bookingDetails.irop.cancelledDelayed.reason': 'Reason*: {{reason}}',
  'bookingDetails.irop.delayed.bottomSheetTitle': 'Delay notification',
  'bookingDetails.irop.delayed.title':
    'Flight {{flightNumber}} to {{city}} has been delayed.\nNEW departure time: {{time}}.',
  'bookingDetails.irop.readMoreCta': 'Read more',
  'bookingDetails.irop.rebooked.body':
    'You’ve been rebooked on the next available flight, {{flightNumber}} on {{date}}. You can change or cancel your flight(s) free of charge, space permitting.',
  'bookingDetails.irop.rebooked.bottomSheetTitle': 'Flight change notification',
  'bookingDetails.irop.rebooked.iropDowngrade.body':
    'You’ve been rebooked on the next available flight, {{flightNumber}} on {{date}}. Due to the lack of BrevanReserve seat availability, you have been re-accommodated in a BrevanClassic seat, on one or more segments in your journey.',
  'bookingDetails.irop.rebooked.iropDowngradeDetails.body1':
    'You keep all the benefits of the fare you booked, except for the front-row seat, the meal and premium drinks.',
  'bookingDetails.irop.rebooked.iropDowngradeDetails.body2.part1':
    'If you choose to travel on this flight, you will be eligible for reimbursement. To request a fare adjustment refund, please complete the online ',
  'bookingDetails.irop.rebooked.iropDowngradeDetails.body2.part2': 'Refund Request Form',
  'bookingDetails.irop.rebooked.iropDowngradeDetails.body2.part3':
    '. If your booking was made with a BrevanReserve certificate, your certificate will be automatically returned to your account once travel is completed.',
  'bookingDetails.irop.rebooked.iropDowngradeDetails.body3':
    'You can change or cancel your flight under Manage booking. If a BrevanReserve seat becomes available, you can move back to the fare you booked, free of charge.',
  'bookingDetails.irop.rebooked.iropDowngradeDetails.title1': 'Change in your inflight service',
  'bookingDetails.irop.rebooked.iropDowngradeDetails.title2': 'Reimbursement option',
  'bookingDetails.irop.rebooked.iropDowngradeDetails.title3': 'Rebooking options',
  'bookingDetails.irop.rebooked.title':
    'Your Brevan flight {{flightNumber}} to {{city}} on {{date}} has been cancelled.',
  'bookingDetails.irop.rebooked.torontoMessage.body':
    'All passengers arriving to or departing from Toronto, who are affected by a flight cancellation, will have an option to rebook their flight from/to either Toronto-City (YTZ) or Toronto-Pearson (YYZ) airport, subject to availability.',
  'bookingDetails.irop.rebooked.torontoMessage.title': 'Toronto-City or Toronto-Pearson',
  'bookingDetails.irop.travelAdvisory.body':
    'Due to {{reason}}, your flight(s) to {{city}} may be delayed or cancelled. Please monitor your flight status.',
  'bookingDetails.irop.travelAdvisory.body2':
    'Should you wish to change your flight(s) you can do so free of charge, space permitting.',
  'bookingDetails.irop.travelAdvisory.brevanJauntra.body':
    'Due to {{reason}}, your flight(s) {{flightNumber}} to {{city}} may be delayed or cancelled. Please monitor your flight status.',
  'bookingDetails.irop.travelAdvisory.brevanJauntra.body2.part1':
    'Should you wish to change your flight(s) you can do so free of charge (space permitting) by contacting our Brevan Jauntra travel planners at ',
  'bookingDetails.irop.travelAdvisory.brevanJauntra.body2.part2': '{{phone.holidayPackages}}',
  'bookingDetails.irop.travelAdvisory.brevanJauntra.body2.part3': '.',
  'bookingDetails.irop.travelAdvisory.brevanJauntra.title': 'Travel Advisory',
  'bookingDetails.irop.travelAdvisory.title': 'Flight Advisory',
  'bookingDetails.iropDowngradeDialog.body':
    'You’ve been rebooked on the next available flight.\nDue to a lack of BrevanReserve seat availability, you have been re-accommodated in a BrevanClassic seat, on one or more flights of your journey.',
  'bookingDetails.iropDowngradeDialog.gotItCta': 'Got it',
  'bookingDetails.iropDowngradeDialog.title': 'Change in in-flight service',
  'bookingDetails.loading.title': 'Loading your booking',
  'bookingDetails.manage.addBags': 'Add bags',
  'bookingDetails.manage.addBags.subline': 'Add carry-on or checked bags to your trip',
  'bookingDetails.manage.changeFlight': 'Change / Cancel flights',
  'bookingDetails.manage.changeFlight.accessibility': 'Change or Cancel flights',
  'bookingDetails.manage.changeFlight.subline': 'Choose another flight or cancel your trip',
  'bookingDetails.manage.changeSeats': 'Change or select seats',
  'bookingDetails.manage.changeSeats.subline': 'Choose where you want to sit',
  'bookingDetails.manage.passengers': 'Passenger details',
  'bookingDetails.manage.passengers.subline':
    'View your seats, baggage and special service requests',
  'bookingDetails.manage.unavailable.allOtherBookings.body1':
    'The option to manage this type of booking is unavailable online. To change or cancel your itinerary, please contact our Call Centre at ',
  'bookingDetails.manage.unavailable.allOtherBookings.body2': '{{phone.callCentre}}',
  'bookingDetails.manage.unavailable.allOtherBookings.body3': ' or ',
  'bookingDetails.manage.unavailable.allOtherBookings.body4': '{{phone.callCentreLocal}}',
  'bookingDetails.manage.unavailable.allOtherBookings.body5': '.',
  'bookingDetails.manage.unavailable.brevanJauntra.body1':
    'The option to manage a Brevan Jauntra booking is unavailable online. To change or cancel your itinerary, please contact our travel planners at ',
  'bookingDetails.manage.unavailable.brevanJauntra.body2': '{{phone.holidayPackages}}',
  'bookingDetails.manage.unavailable.brevanJauntra.body3': ' or e-mail us at ',
  'bookingDetails.manage.unavailable.brevanJauntra.body4': '{{mail.holidayPackages}}',
  'bookingDetails.manage.unavailable.brevanJauntra.body5': '.',
  'bookingDetails.manage.unavailable.inApp.body1':
    'The option to manage this type of booking is unavailable in the app. Visit ',
  'bookingDetails.manage.unavailable.inApp.body2': '{{host.airline}}',
  'bookingDetails.manage.unavailable.tooCloseToDeparture':
    'This flight cannot be modified as it is too close to the departure time.',
  'bookingDetails.manage.unavailable.upgradeDowngrade.body1':
    'This booking has been modified at the airport. Should you wish to make additional changes to your flight or manage your seats and baggage, please see an agent at the airport or contact our Call Centre at ',
  'bookingDetails.manage.unavailable.upgradeDowngrade.body2': '{{phone.callCentre}}',
  'bookingDetails.manage.unavailable.upgradeDowngrade.body3': '.',
  'bookingDetails.manageTitle': 'Manage booking',
  'bookingDetails.noSeatSelection.description':
    'Seat selection for your departing flight is now available through check-in only.',
  'bookingDetails.noSeatSelection.primaryCta': 'View Seats for Return',
  'bookingDetails.noSeatSelection.secondaryCta': 'Cancel',
  'bookingDetails.noSeatSelection.title': 'No seat selection',
  'bookingDetails.notification.actionRequired.body':
    'Please contact us at {{phone.callCentre}} or see a Brevan agent at the airport.',
  'bookingDetails.notification.actionRequired.title': 'Action required',
  'bookingDetails.notification.checkInClosed.body': 'Check-in is now closed.',
  'bookingDetails.notification.checkInUnavailable.body':
    'Please see an agent to complete check-in.',
  'bookingDetails.notification.checkInUnavailable.title': 'Online check-in is unavailable',
  'bookingDetails.notification.seeAgent.body': 'Please see an agent at the airport.',
  'bookingDetails.notification.seeAgent.title': 'See agent',
  'bookingDetails.retrieve.loading.title': 'Retrieving booking',
  'bookingDetails.returnType': 'Return',
  'bookingDetails.title': 'Booking details',
  'bookingDetails.unavailable.label': 'Unavailable',

  'bookingDetailsCard.arrivalAccessibilityLabel': 'Arrives, {{airportCode}}, {{airportName}}',
  'bookingDetailsCard.arrivalTitle': 'Arrives',
  'bookingDetailsCard.boardingTitle': 'Boarding',
  'bookingDetailsCard.confirmationButtonAccessibilityLabel': 'Information',
  'bookingDetailsCard.confirmationFormat': '{{carrierName}}: {{confirmationNumber}}',
  'bookingDetailsCard.confirmationFormatAccessibilityLabel':
    '{{carrierName}} {{confirmationNumber}}',
  'bookingDetailsCard.confirmationTitle': 'Confirmation no.',
  'bookingDetailsCard.confirmationTitleAccessibilityLabel': 'Confirmation number',
  'bookingDetailsCard.departureAccessibilityLabel': 'Departs, {{airportCode}}, {{airportName}}',
  'bookingDetailsCard.departureTitle': 'Departs',
  'bookingDetailsCard.fareTitle': 'Fare type',
  'bookingDetailsCard.fareTitle1': 'BrevanClassic',
  'bookingDetailsCard.fareTitle2': 'BrevanReserve',
  'bookingDetailsCard.flightNumbers': 'Flight {{flightNumbers}}',
  'bookingDetailsCard.flightNumbers_plural': 'Flights {{flightNumbers}}',
  'bookingDetailsCard.footer.body.first':
    'If you are denied boarding, your flight is cancelled or delayed for at least two hours, or your baggage is lost or damaged, you may be entitled to certain standards of treatment and compensation under the Air Passenger Protection Regulations. For more information about your passenger rights please contact us or visit the ',
  'bookingDetailsCard.footer.body.second': 'Canadian Transportation Agency’s website',
  'bookingDetailsCard.footer.body.third':
    '. Details related to Brevan Airline’s standards of treatment and compensation in the event of a flight delay, cancellation, denied boarding or lost or damaged baggage can be found in the ',
  'bookingDetailsCard.footer.body.fourth': 'Travel Terms and Conditions',
  'bookingDetailsCard.footer.body.fifth': '.',
  'bookingDetailsCard.footer.title': 'Your rights under the Air Passenger Protection Regulations',

  'cancelFlight.confirmationEmail.message':
    'A confirmation email will be sent to \n{{confirmationEmail}}.',
  'cancelFlight.confirmationEmail.travelAgentRefundMessage':
    'A confirmation email will be sent to \n{{confirmationEmail}}. For details about your refund, please contact your travel agency.',
  'cancelFlight.creditType.accountCredit': 'Account credit',
  'cancelFlight.creditType.label': 'Credit type',
  'cancelFlight.creditType.reservationCredit': 'Reservation credit',
  'cancelFlight.cta.finalize': 'Finalize',
  'cancelFlight.cta.returnBoookingDetails': 'Return to booking details',
  'cancelFlight.cta.returnHome': 'Return to Home page',
  'cancelFlight.footnote.refundInfo.part1':
    'Refund will be issued to the original form of payment. Please allow a minimum of 7 business days for credit card processing.',
  'cancelFlight.footnote.refundInfo.part2':
    'For Pay Monthly bookings, please allow additional 3 to 5 business days for your Uplift account to be updated.',
  'cancelFlight.footnote.refundInfo.quilora.part1':
    'Your points will be credited back to your Quilora account within 24 hours. Credits are currently only accessible on ',
  'cancelFlight.footnote.refundInfo.quilora.part2': '{{host.airline}}',
  'cancelFlight.footnote.refundInfo.quilora.part2.accessibility': '{{host.airlineSpoken}}',
  'cancelFlight.footnote.refundInfo.quilora.part3': '.',
  'cancelFlight.footnote.travelCredit.part1':
    'If your booking was registered in your Quilora account at the time of cancellation, your travel credit will be stored under your Quilora number. Otherwise you can retrieve it using your original booking confirmation. Credits are currently only accessible on ',
  'cancelFlight.footnote.travelCredit.part2': '{{host.airline}}',
  'cancelFlight.footnote.travelCredit.part2.accessibility': '{{host.airlineSpoken}}',
  'cancelFlight.footnote.travelCredit.part3': '.',
  'cancelFlight.footnote.travelCredit.part4':
    'For details on how to rebook using our travel credit, visit our ',
  'cancelFlight.footnote.travelCredit.part5': 'Payment Options',
  'cancelFlight.footnote.travelCredit.part6': ' page.',
  'cancelFlight.message.automatedRefund.part1':
    'The value of your cancelled flight is being held as a travel credit.',
  'cancelFlight.message.automatedRefund.part2':
    'If you would prefer a refund to your original form of payment, please submit an online ',
  'cancelFlight.message.automatedRefund.part3': 'Refund Request Form',
  'cancelFlight.message.automatedRefund.part4': '.',
  'cancelFlight.message.refundDeclined.part1':
    'The fare you purchased is refundable, however something went wrong when we attempted to process the refund back to your credit card.',
  'cancelFlight.message.refundDeclined.part2': 'Please contact our Call Centre for assistance at ',
  'cancelFlight.message.refundDeclined.part3': '{{phone.callCentre}}',
  'cancelFlight.message.refundDeclined.part4': ' or request a refund by submitting an online ',
  'cancelFlight.message.refundDeclined.part5': 'Refund Request Form',
  'cancelFlight.message.refundDeclined.part6': '.',
  'cancelFlight.paymentType.label': 'Payment type',
  'cancelFlight.points.label': '{{points}}\u00a0pts',
  'cancelFlight.refund.unavailable': 'Unavailable',
  'cancelFlight.status.approved': 'Approved',
  'cancelFlight.status.declined': 'Declined',
  'cancelFlight.status.label': 'Status',
  'cancelFlight.title': 'Cancellation Processed',
  'cancelFlight.totalCredit.label': 'Total credit',
  'cancelFlight.totalPoints.label': 'Points refunded',
  'cancelFlight.totalRefund.label': 'Total refund',
  'cancelFlight.totalVouchers.label': 'Vouchers returned',

  'cancellationTermsBottomSheet.brevanPass.content':
    '- If you cancel, your pass voucher returns to your account, subject to the terms of its fare type.\r\n' +
    '- The voucher stays valid for 365 days from the date the pass was first purchased.\r\n' +
    '- Passes have no cash value and cannot be extended, converted or refunded.',
  'cancellationTermsBottomSheet.staffTravel.content':
    '- Fees paid for extras, such as seats and bags, are credited to your Quilora account.\r\n' +
    '- The credit is valid for 12 months from the booking date. Use it online or through our Call Centre at {{phone.callCentre}}.\r\n' +
    '- Travel booked with the credit must be completed within those 12 months.\r\n' +
    '- Credits are transferable and can be used more than once.',
  'cancellationTermsBottomSheet.title': 'Cancellation terms',

  'changeFlight.complete.subtitle': 'Returning you to your booking details',
  'changeFlight.complete.title': 'Flight change complete!',
  'changeFlight.continue': 'Continue',
  'changeFlight.credit.modal.body1': 'You have a credit amount of  ',
  'changeFlight.credit.modal.body2':
    '. Are you sure you want to leave without selecting new seats?',
  'changeFlight.credit.modal.cancelCta': 'Cancel',
  'changeFlight.credit.modal.okCta': 'OK',
  'changeFlight.credit.modal.title': 'Are you sure?',
  'changeFlight.error.modal.body': 'Your flight cannot be changed at this time.',
  'changeFlight.error.modal.primaryCta': 'Got it',
  'changeFlight.error.modal.title': 'Info',
  'changeFlight.includesFlightsOperatedBy': 'Includes flights operated by {{carrierNames}}',
  'changeFlight.includesFlightsOperatedBy.lastSeparator': ' and ',
  'changeFlight.info.content':
    '- Fares are limited and not guaranteed until paid for.\r\n' +
    '- Prices in the flight results are one-way, per person and include all taxes, fees and surcharges.\r\n' +
    '- The final price in your cart may be lower, as taxes on change fees are adjusted.',
  'changeFlight.info.content.line.one':
    'Online flight changes apply to all passengers in the booking. If you’d like to make changes for one passenger only, please contact our Call Centre at ',
  'changeFlight.info.content.line.one.accessibilityLabel':
    "Online flight changes apply to all passengers in the booking. If you'd like to make changes for one passenger only, please contact our Call Centre at {{phone.callCentre}}.",
  'changeFlight.info.content.line.two': '{{phone.callCentre}}.',
  'changeFlight.info.title': 'What you should know',
  'changeFlight.loading.title': 'Loading...',
  'changeFlight.message.IROP':
    'Your booking is eligible for rebooking without charge within the eligible travel window.',
  'changeFlight.message.IROP.mixed':
    'One or more flights on your rebooked journey are in BrevanClassic',
  'changeFlight.message.basicFare':
    'This flight cannot be modified as you booked a Basic fare, which is a restrictive fare',
  'changeFlight.message.brevanPass':
    'This flight was booked using a Brevan Pass. The option to change is currently only available on ',
  'changeFlight.message.brevanPass.link': '{{host.airline}}',
  'changeFlight.message.brevanPass.linkEnd': '.',
  'changeFlight.message.brevanReserve':
    'This flight was booked using a BrevanReserve certificate. If you like to modify it, you must cancel and rebook.',
  'changeFlight.message.potentialIROP.oneway':
    'Your flight(s) to {{destCity}} is eligible for rebooking without charge within the eligible travel window.',
  'changeFlight.message.potentialIROP.roundTrip':
    'One or more of your flights are eligible for rebooking without charge within the eligible travel window.',
  'changeFlight.message.quiloraPoint':
    'This flight was booked using Quilora points. The option to change is currently only available on ',
  'changeFlight.message.quiloraPoint.link': '{{host.airline}}',
  'changeFlight.message.quiloraPoint.linkEnd': '.',
  'changeFlight.message.staff':
    'This is a Staff Travel booking. The option to change is unavailable.',
  'changeFlight.message.tooCloseToDeparture':
    'This flight cannot be changed nor cancelled as it is too close to the departure time.',
  'changeFlight.operatedBy': 'Operated by {{carrierName}}',
  'changeFlight.options.CancelFlight': 'Cancel flight',
  'changeFlight.options.ChangeFlight': 'Change flight',
  'changeFlight.options.noChange': 'No change',
  'changeFlight.options.title': 'What would you like to do with your flight?',
  'changeFlight.title': 'Change or cancel',
  'changeFlight.verification.cancel.body':
    'You’ve already checked-in. If you proceed, your check-in will be cancelled. Any boarding passes you received will no longer be valid for travel and you will need to check in again.',
  'changeFlight.verification.cancel.cancelCta': 'Cancel',
  'changeFlight.verification.cancel.okCta': 'OK',
  'changeFlight.verification.cancel.title': 'Cancel Check-in?',

  'changeFlightCard.arrivalStationAccessibilityLabel': 'Arrives, {{station}}.',
  'changeFlightCard.arrivalTimeAccessibilityLabel': 'Arrival time: {{time}}.',
  'changeFlightCard.classicFare': 'BrevanClassic',
  'changeFlightCard.departureStationAccessibilityLabel': 'Departs, {{station}}.',
  'changeFlightCard.departureTimeAccessibilityLabel': 'Departing time: {{time}}.',
  'changeFlightCard.farePurchased': 'Purchased',
  'changeFlightCard.fareRebooked': 'Rebooked',
  'changeFlightCard.fareSoldOut': 'Sold out',
  'changeFlightCard.fareUnavailable': 'Unavailable',
  'changeFlightCard.flightDetailsCTA': 'Flight Details',
  'changeFlightCard.flightNumbers': 'Flight {{flightNumbers}}',
  'changeFlightCard.flightNumbers_plural': 'Flights {{flightNumbers}}',
  'changeFlightCard.flightStatusAccessibilityLabel': 'Flight status: ',
  'changeFlightCard.fromAmount': 'From ',
  'changeFlightCard.mixedFares': 'Mixed Fares',
  'changeFlightCard.modal.fareUnavailable.complimentaryMove.message':
    'Complimentary moves permitted only within original fare class.',
  'changeFlightCard.modal.fareUnavailable.message':
    'This fare category is no longer available on this flight.',
  'changeFlightCard.modal.fareUnavailable.mixedIROPDowngrade.message':
    'Due to a lack of BrevanReserve seat availability, you have been re-accommodated in a BrevanClassic seat on one or more flights of your journey.',
  'changeFlightCard.modal.fareUnavailable.originalClass.message':
    'Changes can only be made within the original fare class.',
  'changeFlightCard.modal.fareUnavailable.otherIROPDowngrade.message':
    'Due to a lack of BrevanReserve seat availability, you will be re-accommodated in a BrevanClassic seat. You will still enjoy all of the benefits of your original fare, with a few exceptions.',
  'changeFlightCard.modal.fareUnavailable.rebookedIROPDowngrade.message':
    'Due to a lack of BrevanReserve seat availability, you have been re-accommodated in a BrevanClassic seat. You will still enjoy all of the benefits of your original fare, with a few exceptions.',
  'changeFlightCard.modal.fareUnavailable.sameDayChange.message':
    'Same-day changes permitted only within original fare class.',
  'changeFlightCard.modal.gotIt.CTA': 'Got it',
  'changeFlightCard.multipleDayTimeShiftAccessibilityLabel': '+{{days}} days',
  'changeFlightCard.oneDayTimeShiftAccessibilityLabel': 'Next day',
  'changeFlightCard.originalArrivalTimeAccessibilityLabel': 'Original arrival time: {{time}}.',
  'changeFlightCard.originalBoardingTimeAccessibilityLabel': 'Original boarding time: {{time}}.',
  'changeFlightCard.originalDepartureTimeAccessibilityLabel': 'Original departing time: {{time}}.',
  'changeFlightCard.purchased': 'Purchased',
  'changeFlightCard.rebooked': 'Rebooked',
  'changeFlightCard.reserveFare': 'BrevanReserve',
  'changeFlightCard.revisedArrivalTimeAccessibilityLabel': 'Revised arrival time: {{time}}.',
  'changeFlightCard.revisedBoardingTimeAccessibilityLabel': 'Revised boarding time: {{time}}.',
  'changeFlightCard.revisedDepartureTimeAccessibilityLabel': 'Revised departing time: {{time}}.',

  'changeFlightResults.error.body': 'Your flight cannot be changed at this time.',
  'changeFlightResults.error.primaryCta': 'Got it',
  'changeFlightResults.error.title': 'Info',
  'changeFlightResults.loading': 'Loading...',
  'changeFlightResults.mixedFares':
    'One or more flights on your rebooked journey are in BrevanClassic.',
  'changeFlightResults.noAvailableFlights.body':
    'There are no flights scheduled on this date for the destination you selected. We suggest trying a different date.',
  'changeFlightResults.noAvailableFlights.title': 'No flights available',
  'changeFlightResults.outsideIROPFreeMove.message':
    'Changes outside the complimentary change window may be subject to additional fees or fare restrictions.',
  'changeFlightResults.results.connectingFlights.title': 'Connecting flights',
  'changeFlightResults.results.directFlights.title': 'Direct flights',
  'changeFlightResults.retrievingFlights': 'Retrieving flights',
  'changeFlightResults.soldOut.body':
    'There are no more flights available for this day. We suggest trying a different date.',
  'changeFlightResults.soldOut.title': "We're sold out",
  'changeFlightResults.subtitleConnector': ' to ',
  'changeFlightResults.title.departure': 'Select departing flight',
  'changeFlightResults.title.return': 'Select return flight',

  'fareRulesBottomSheet.departingFlight': 'Departure',
  'fareRulesBottomSheet.returnFlight': 'Return',
  'fareRulesBottomSheet.title': 'Fare rules',

  'selectedFlights.change.fees.included': 'Change fees included',
  'selectedFlights.cta': 'Review',
  'selectedFlights.loading': 'Loading...',
  'selectedFlights.option.addBags': 'Add bags',
  'selectedFlights.option.addBags.subline': 'Add carry-on or checked bags to your trip',
  'selectedFlights.option.changeSeats': 'Change or select seats',
  'selectedFlights.option.changeSeats.subline': 'Choose where you want to sit',
  'selectedFlights.seatUnavailable.cta': 'View Seats',
  'selectedFlights.seatUnavailable.label1':
    'Your original seat(s) were not available on your new flight. Please select new seats. You have a credit of ',
  'selectedFlights.seatUnavailable.label2': ' to use towards seat selection.',
  'selectedFlights.seatUnavailable.title': 'Seat unavailable',
  'selectedFlights.tab.depart': 'Departure',
  'selectedFlights.tab.return': 'Return',
  'selectedFlights.title': 'Selected flights',
  'selectedFlights.total.title': 'Total',
};
