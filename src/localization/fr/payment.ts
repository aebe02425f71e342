import type { payment as english } from '../en/payment';
import type { Translation } from '../translation';

export const payment = {
  'passengerDetails.page.checkedBags.noCheckedBags.label': 'Aucun bagage enregistré',
  'passengerDetails.page.checkedBags.title': 'Bagages enregistrés',
  'passengerDetails.page.depart.label': 'Départ | {{date}}',
  'passengerDetails.page.return.label': 'Retour | {{date}}',
  'passengerDetails.page.seats.aisle.label': '{{seat}} | Allée',
  'passengerDetails.page.seats.noSeat.label': 'Aucun siège choisi',
  'passengerDetails.page.seats.title': 'Sièges',
  'passengerDetails.page.seats.window.label': '{{seat}} | Hublot',
  'passengerDetails.page.segmentLocation.accessibilityLabel':
    '{{departureStation}} à {{arrivalStation}}',
  'passengerDetails.page.ssr.title': 'Services spéciaux',
  'passengerDetails.page.title': 'Détails des passagers',
  'passengerDetails.page.unavailable.label': 'Indisponible',
  'passengerDetails.seats.ssrs.BLND': 'Déficience visuelle',
  'passengerDetails.seats.ssrs.DEAF': 'Déficience auditive',
  'passengerDetails.seats.ssrs.ESAN': 'Animal de soutien émotionnel',
  'passengerDetails.seats.ssrs.INF': 'Bébé sur les genoux',
  'passengerDetails.seats.ssrs.LANG': 'Ne parle ni français ni anglais',
  'passengerDetails.seats.ssrs.MAAS': 'Troubles cognitifs ou du développement',
  'passengerDetails.seats.ssrs.MEDA': 'Assistance médicale',
  'passengerDetails.seats.ssrs.NFCZ': 'Allergie aux noix',
  'passengerDetails.seats.ssrs.OXYG': 'Oxygène à bord',
  'passengerDetails.seats.ssrs.PETC': 'Animal en cabine',
  'passengerDetails.seats.ssrs.PFCZ': 'Allergie aux animaux',
  'passengerDetails.seats.ssrs.UMNR': 'Mineur non accompagné',
  'passengerDetails.seats.ssrs.WCHC': 'Aide à la mobilité et fauteuil roulant',
  'passengerDetails.seats.ssrs.WCHR': 'Aide à la mobilité et fauteuil roulant',
  'passengerDetailsBar.accessibilityLabel': 'Passager {{name}}, {{type}}',
  'passengerDetailsBar.checkedIn': '(enregistrement déjà fait)',
  'passengerDetailsBar.name.adultWithLapInfant': '{{name}} + {{lapInfantName}}',
  'passengerDetailsBar.number.adultWithLapInfant': '{{number}}+',
  'passengerDetailsBar.number.infant': 'INF',
  'passengerDetailsBar.quiloraNumber': 'Nº Quilora\u00a0: ',
  'passengerDetailsBar.quiloraNumber.accessibilityLabel': 'numéro de membre Quilora, {{number}}',
  'passengerDetailsBar.tooltip': 'Renseignements',
  'passengerDetailsBar.type.adult': 'Adulte',
  'passengerDetailsBar.type.adultWithLapInfant': 'Adulte + bébé sur les genoux',
  'passengerDetailsBar.type.child': 'Enfant',
  'passengerDetailsBar.type.infant': 'Bébé',
  'passengerDetailsBar.type.lapInfant': 'Bébé sur les genoux',
  'passengerDetailsBar.unavailable': '(enregistrement en ligne non disponible)',
  'paymentDetails.billingAddress.city.label': 'Ville',
  'paymentDetails.billingAddress.country.label': 'Pays',
  'paymentDetails.billingAddress.state.label': 'Province / État',
  'paymentDetails.billingAddress.streetAddress.label': 'Adresse',
  'paymentDetails.billingAddress.streetAddressLine2.label': 'Adresse, ligne 2 (facultatif)',
  'paymentDetails.billingAddress.title': 'Adresse de facturation',
  'paymentDetails.billingAddress.zipCode.label': 'Code postal / Code ZIP',
  'paymentDetails.loading': 'Traitement du paiement',
  'paymentDetails.modal.cardCVV.body':
    'Le code de sécurité à 3 chiffres se trouve au dos de votre carte. Sur les cartes American Express, un code à 4 chiffres se trouve au recto.',
  'paymentDetails.modal.cardCVV.cta': "D'accord",
  'paymentDetails.modal.cardCVV.title': 'CVV',
  'paymentDetails.modal.checkInError.body':
    "L'enregistrement n'est pas terminé. Veuillez réessayer ou vous adresser à un agent à l'aéroport.",
  'paymentDetails.modal.checkInError.primaryCta': "D'accord",
  'paymentDetails.modal.checkInError.title': 'Erreur',
  'paymentDetails.modal.close.body':
    'Votre panier contient des articles. Si vous continuez, tous vos changements seront effacés.',
  'paymentDetails.modal.close.primaryCta': 'Annuler',
  'paymentDetails.modal.close.secondaryCta': 'OK',
  'paymentDetails.modal.close.title': 'Vider le panier',
  'paymentDetails.modal.declinedCC.body1':
    "Un problème est survenu lors du traitement de votre paiement. Pour obtenir de l'aide, veuillez vous adresser à un agent ou nous appeler au ",
  'paymentDetails.modal.declinedCC.body2': '{{phone.callCentre}}',
  'paymentDetails.modal.declinedCC.body3': '.',
  'paymentDetails.modal.declinedCC.primaryCta': "D'accord",
  'paymentDetails.modal.declinedCC.title': 'Erreur de paiement',
  'paymentDetails.modal.declinedFinal.body1':
    "Un problème est survenu lors du traitement de votre paiement. Votre réservation reste en attente jusqu'à ce que nous recevions un paiement. Pour obtenir de l'aide, veuillez vous adresser à un agent ou nous appeler au ",
  'paymentDetails.modal.declinedFinal.body2': '{{phone.callCentre}}',
  'paymentDetails.modal.declinedFinal.body3': '.',
  'paymentDetails.modal.declinedFinal.primaryCta': "D'accord",
  'paymentDetails.modal.declinedFinal.title': 'Erreur de paiement',
  'paymentDetails.modal.error.body':
    "Le paiement n'a pas été effectué. Vérifiez les renseignements de votre carte et réessayez.",
  'paymentDetails.modal.error.title': 'Erreur de paiement',
  'paymentDetails.modal.loading': 'Chargement...',
  'paymentDetails.modal.notCharged.body':
    "Cette réservation a été payée ou modifiée après l'ouverture de cette page. Aucun paiement n'a donc été prélevé cette fois.",
  'paymentDetails.modal.notCharged.cta': "D'accord",
  'paymentDetails.modal.notCharged.title': "Votre carte n'a pas été débitée",
  'paymentDetails.modal.pending.body':
    "Votre paiement semble être en cours de traitement. Veuillez vous adresser à un agent à l'aéroport, qui vérifiera si vos frais ont été payés et vous enregistrera pour le vol.",
  'paymentDetails.modal.pending.cta': "D'accord",
  'paymentDetails.modal.pending.title': 'Paiement en attente',
  'paymentDetails.modal.quadSError.body':
    "L’enregistrement en ligne pour le vol {{flightNumber}} n’est pas offert pour le passager {{firstName}} {{lastName}}. Veuillez vous enregistrer à l'aéroport.",
  'paymentDetails.modal.quadSError.primaryCta': "D'accord",
  'paymentDetails.modal.quadSError.title': 'Enregistrement non disponible',
  'paymentDetails.modal.unknown.body':
    "Nous ne pouvons pas confirmer l'état de votre paiement pour le moment. Avant de payer de nouveau, reconnectez-vous à l'application pour le vérifier.",
  'paymentDetails.modal.unknown.cta': "D'accord",
  'paymentDetails.modal.unknown.help.part1':
    "Pour obtenir de l'aide, veuillez vous adresser à un agent ou nous appeler au ",
  'paymentDetails.modal.unknown.help.part2': '{{phone.callCentre}}',
  'paymentDetails.modal.unknown.help.part3': '.',
  'paymentDetails.modal.unknown.title': 'État du paiement inconnu',
  'paymentDetails.payWithCard.cardCVV.error.empty': 'Le CVV est obligatoire',
  'paymentDetails.payWithCard.cardCVV.error.invalid': 'Le CVV est incorrect',
  'paymentDetails.payWithCard.cardCVV.label': 'CVV',
  'paymentDetails.payWithCard.cardCVV.tooltip': 'Où trouver votre CVV',
  'paymentDetails.payWithCard.cardExpiryDate.error.empty': "La date d'expiration est obligatoire",
  'paymentDetails.payWithCard.cardExpiryDate.error.invalid': "La date d'expiration est passée",
  'paymentDetails.payWithCard.cardExpiryDate.label': "Date d'expiration",
  'paymentDetails.payWithCard.cardHolderName.error':
    'Le nom du titulaire de la carte est obligatoire',
  'paymentDetails.payWithCard.cardHolderName.label': 'Nom sur la carte',
  'paymentDetails.payWithCard.cardNumber.error.empty': 'Le numéro de carte est obligatoire',
  'paymentDetails.payWithCard.cardNumber.error.invalid':
    'Le format du numéro de carte est incorrect',
  'paymentDetails.payWithCard.cardNumber.label': 'Numéro de carte de crédit',
  'paymentDetails.payWithCard.cardOptions.accessibility':
    'Modes de paiement acceptés\u00a0: Amex, Discover, Mastercard, Visa, UATP',
  'paymentDetails.payWithCard.title': 'Payer par carte de crédit',
  'paymentDetails.summaryCart.cta': 'Effectuer le paiement',
  'paymentDetails.summaryCart.title': 'Total',
  'paymentDetails.title': 'Paiement',
  'paymentReview.cancelInterstitial.title': 'Annulation du vol terminée!',
  'paymentReview.changeInterstitial.title': 'Modification du vol terminée!',
  'paymentReview.credit.atc.label': 'Frais de transport aérien',
  'paymentReview.credit.baggage.label': 'Bagages',
  'paymentReview.credit.basefare.label': 'Tarif de base',
  'paymentReview.credit.depart.label': 'Vol aller',
  'paymentReview.credit.info.body':
    "Les crédits de voyage sont entièrement transférables et peuvent être utilisés plus d'une fois, jusqu'à épuisement de leur valeur. ",
  'paymentReview.credit.info.link': 'En savoir plus',
  'paymentReview.credit.return.label': 'Vol de retour',
  'paymentReview.credit.seats.label': 'Sièges',
  'paymentReview.credit.tax.label': 'Taxes',
  'paymentReview.interstitial.bookingDetails.subTitle': 'Retour aux détails de votre réservation',
  'paymentReview.interstitial.homepage.subTitle': "Retour à la page d'accueil",
  'paymentReview.subCategory.bundles.label': 'Ensembles',
  'paymentReview.subCategory.chg.label': "Frais de modification / d'annulation",
  'paymentReview.subCategory.dodudIruvova.label': 'Dodud Iruvova',
  'paymentReview.subheading.credits': 'Crédits',
  'paymentReview.subheading.departureCharges': 'Frais | Départ',
  'paymentReview.subheading.refund': 'Remboursement',
  'paymentReview.subheading.returnCharges': 'Frais | Retour',
  'paymentReview.subtotal': 'Sous-total',
  'paymentReview.summaryCart.done.cta': 'Terminé',
  'paymentReview.summaryCart.finalize.cta': 'Finaliser',
  'paymentReview.summaryCart.pay.cta': 'Payer',
  'paymentReview.title': 'Vérifier et finaliser',
  'paymentSuccess.amount.label': 'Montant\u00a0:',
  'paymentSuccess.approved.label': 'Approuvé',
  'paymentSuccess.cta': 'Continuer',
  'paymentSuccess.heading': 'Paiement réussi',
  'paymentSuccess.loading.title': 'Chargement...',
  'paymentSuccess.paymentType.label': 'Mode de paiement\u00a0:',
  'paymentSuccess.status.label': 'État\u00a0:',
  'paymentSuccess.type.amex': 'American Express',
  'paymentSuccess.type.discover': 'Discover',
  'paymentSuccess.type.mastercard': 'Mastercard',
  'paymentSuccess.type.uatp': 'Universal Air Travel Plan',
  'paymentSuccess.type.visa': 'Visa',
  'seatMapAppBar.actions.question': "Plan de l'avion et types de sièges",
  'seatMapAppBar.flightDropdown.departureToArrivalText':
    '{{departureAirportCity}} ({{departureAirportId}}) vers {{arrivalAirportCity}} ({{arrivalAirportId}})',
  'seatMapAppBar.flightDropdown.seeSeatsCTAText': 'Voir les sièges',
  'seatMapAppBar.flightDropdown.title': 'Vols',
  'seatMapAppBar.subTitle': '{{departureAirportCity}} vers {{arrivalAirportCity}}',
  'seatMapAppBar.title': 'Choix des sièges',
  'seatSelection.cart.done.cta': 'Terminé',
  'seatSelection.cart.nextFlight.cta': 'Vol suivant',
  'seatSelection.cart.passenger.adult': 'Adulte',
  'seatSelection.cart.passenger.adultWithLapInfant': 'Adulte + bébé sur les genoux',
  'seatSelection.cart.passenger.assignedSeat': 'Siège attribué',
  'seatSelection.cart.passenger.available': 'Appuyez sur le plan\npour choisir un siège',
  'seatSelection.cart.passenger.available.accessibility':
    'Appuyez sur le plan pour choisir un siège',
  'seatSelection.cart.passenger.bundle.plusBindle.classic':
    'Un siège BrevanClassique est inclus avec votre Bindle plus',
  'seatSelection.cart.passenger.bundle.plusBindle.e195.amplo':
    'Un siège BrevanClassique Place Amplo est inclus avec votre Bindle plus',
  'seatSelection.cart.passenger.bundle.plusBindle.q400.classic':
    'Un siège BrevanClassique (rangées 8 et plus) est inclus avec votre Bindle plus',
  'seatSelection.cart.passenger.bundle.starterBindle.classic':
    'Un siège BrevanClassique est inclus avec votre Bindle départ',
  'seatSelection.cart.passenger.bundle.starterBindle.e195.amplo':
    'Un siège BrevanClassique Place Amplo est inclus avec votre Bindle départ',
  'seatSelection.cart.passenger.bundle.starterBindle.q400.classic':
    'Un siège BrevanClassique (rangées 8 et plus) est inclus avec votre Bindle départ',
  'seatSelection.cart.passenger.changeSeat': 'Changer de siège',
  'seatSelection.cart.passenger.child': 'Enfant',
  'seatSelection.cart.passenger.clearSeat': 'Retirer le siège',
  'seatSelection.cart.passenger.fare.corvo':
    'Un siège BrevanRéserve est inclus avec votre tarif Corvo',
  'seatSelection.cart.passenger.fare.flexible':
    'Un siège BrevanClassique (rangées 8 et plus) est inclus avec votre tarif Flexible',
  'seatSelection.cart.passenger.fare.irop':
    'Un siège BrevanClassique ou BrevanClassique Place Amplo est inclus avec votre tarif Reprogrammation',
  'seatSelection.cart.passenger.fare.pinnar':
    'Un siège BrevanRéserve est inclus avec votre tarif Pinnar',
  'seatSelection.cart.passenger.fare.wendle.e195':
    'Un siège BrevanClassique Place Amplo est inclus avec votre tarif Wendle',
  'seatSelection.cart.passenger.fare.wendle.q400':
    'Un siège BrevanClassique est inclus avec votre tarif Wendle',
  'seatSelection.cart.passenger.fee': 'Frais',
  'seatSelection.cart.passenger.fee.included': 'Incl.',
  'seatSelection.cart.passenger.fee.included.accessibility': 'Inclus',
  'seatSelection.cart.passenger.flightFull.message':
    "Désolé, aucun siège n'est disponible pour faire un changement",
  'seatSelection.cart.passenger.flightFull.title': 'Ce vol est complet',
  'seatSelection.cart.passenger.infant': 'Bébé',
  'seatSelection.cart.passenger.petInCabin.accessibility': 'Animaux en cabine',
  'seatSelection.cart.passenger.seat': 'Siège',
  'seatSelection.cart.passenger.select': 'Tapez deux fois pour sélectionner ce passager',
  'seatSelection.cart.passenger.selected': 'Passager sélectionné',
  'seatSelection.cart.passenger.specialAssistance.accessibility': 'Assistance spéciale',
  'seatSelection.cart.passenger.unavailable': 'Choix du siège\nnon disponible',
  'seatSelection.cart.passenger.unavailable.accessibility': 'Choix du siège non disponible',
  'seatSelection.cart.passenger.unselected': 'Aucun siège choisi',
  'seatSelection.e195.exits1': "Des sorties se trouvent des deux côtés à l'avant de l'avion.",
  'seatSelection.e195.exits2': 'Des sorties se trouvent des deux côtés devant la rangée 13.',
  'seatSelection.e195.exits3': 'Des sorties se trouvent des deux côtés devant la rangée 14.',
  'seatSelection.e195.exits4':
    "À l'arrière de l'avion, deux sorties se trouvent derrière la rangée 33, une de chaque côté.",
  'seatSelection.e195.lavatory1':
    "Les premières toilettes se trouvent à l'avant de l'avion, du côté gauche.",
  'seatSelection.e195.lavatory2':
    "Les deuxièmes toilettes se trouvent à l'arrière de l'avion, du côté gauche.",
  'seatSelection.endOfSeatMap': 'Fin du plan des sièges',
  'seatSelection.exit': 'Sortie',
  'seatSelection.q400.exits1':
    "À l'avant de l'avion, deux sorties se trouvent devant la première rangée du côté gauche et devant la deuxième rangée du côté droit.",
  'seatSelection.q400.exits2':
    "À l'arrière de l'avion, deux sorties se trouvent derrière la rangée 20, une de chaque côté.",
  'seatSelection.q400.lavatory': "Les toilettes se trouvent à l'avant de l'avion, du côté droit.",
  'seatSelection.selectionCompleteModal.subTitle': 'Retour aux détails de votre réservation',
  'seatSelection.selectionCompleteModal.title': 'Choix des sièges terminé!',
  'seatSelection.topOfSeatMap': 'Vous êtes au début du plan des sièges.',
  'seatSelectionButton.available.accessibilityLabel':
    'Siège {{seatNumber}}, {{text}}, {{seatFare}}, {{location}}, {{state}}, {{seatInfo}}',
  'seatSelectionButton.available.aisle': 'Allée',
  'seatSelectionButton.available.assigned': 'Attribué',
  'seatSelectionButton.available.fare.amplo': 'Brevan Classique Place Amplo',
  'seatSelectionButton.available.fare.classic': 'Brevan Classique',
  'seatSelectionButton.available.fare.reserve': 'Brevan Réserve',
  'seatSelectionButton.available.last': 'Dernier siège disponible',
  'seatSelectionButton.available.selected': 'Sélectionné',
  'seatSelectionButton.available.window': 'Hublot',
  'seatSelectionButton.unavailable.accessibilityLabel': 'Siège {{seatNumber}}, indisponible',
  'seatSelectionModal.assignedSSRs.body':
    'Votre siège a été attribué en fonction de votre demande de service spécial. Pour changer de siège, appelez-nous au {{phone.callCentre}}',
  'seatSelectionModal.assignedSSRs.cta': 'Appelez-nous au {{phone.callCentre}}',
  'seatSelectionModal.assignedSSRs.title': 'Siège attribué',
  'seatSelectionModal.exitRowSeatsRemaining.child.body1':
    "La réglementation interdit aux enfants de moins de 12 ans d'occuper un siège dans une rangée de sortie de secours.\n\nAppelez-nous au ",
  'seatSelectionModal.exitRowSeatsRemaining.child.body2': '{{phone.callCentre}}',
  'seatSelectionModal.exitRowSeatsRemaining.child.body3':
    " ou adressez-vous à un agent pour obtenir de l'aide.",
  'seatSelectionModal.exitRowSeatsRemaining.ssr.body1':
    " La réglementation interdit aux passagers qui ont besoin d'une assistance spéciale d'occuper un siège dans une rangée de sortie de secours.\n\nAppelez-nous au ",
  'seatSelectionModal.exitRowSeatsRemaining.ssr.body2': '{{phone.specialAssistance}}',
  'seatSelectionModal.exitRowSeatsRemaining.ssr.body3':
    " ou adressez-vous à un agent pour obtenir de l'aide.",
  'seatSelectionModal.exitRowSeatsRemaining.title':
    'Il ne reste que des sièges dans les rangées de sortie de secours',
  'seatSelectionModal.gotItCta': "D'accord",
  'seatSelectionModal.loading.title': 'Chargement du plan des sièges...',
  'seatSelectionModal.unavailableSSR.body':
    'Selon nos dossiers, vous avez demandé un service spécial. Votre siège vous sera attribué avant le départ.',
  'seatSelectionModal.unavailableSSR.title': 'Choix du siège non disponible',
  'seatSelectionModal.updating.title': 'Mise à jour des sièges',
  'seatSelectionSheet.footnotes': 'Notes de bas de page',
  'seatSelectionSheet.legend.basic': 'Basic',
  'seatSelectionSheet.legend.box.dash8.accessibility':
    "Le plan des sièges compte 4 colonnes et 20 rangées. Le haut du plan correspond à l'avant de l'avion. Les colonnes un et deux sont les sièges A et B, du côté gauche de l'avion. Les colonnes trois et quatre sont les sièges C et D, du côté droit. L'allée se trouve entre les colonnes deux et trois. Les toilettes se trouvent à l'avant de l'avion, du côté droit. À l'avant, deux sorties se trouvent devant la première rangée du côté gauche et devant la deuxième rangée du côté droit. À l'arrière, deux sorties se trouvent derrière la rangée 20, une de chaque côté. Votre tarif {{fare}} vous permet de choisir des sièges parmi les rangées {{firstRow}} à {{lastRow}}.",
  'seatSelectionSheet.legend.box.e195.accessibility':
    "Le plan des sièges compte 4 colonnes et 33 rangées. Le haut du plan correspond à l'avant de l'avion. Les colonnes un et deux sont les sièges A et B, du côté gauche de l'avion. Les colonnes trois et quatre sont les sièges C et D, du côté droit. L'allée se trouve entre les colonnes deux et trois. Des toilettes se trouvent à l'avant de l'avion, du côté gauche, et d'autres à l'arrière, aussi du côté gauche. Des sorties se trouvent des deux côtés à l'avant de l'avion ainsi que devant les rangées 13 et 14. À l'arrière, deux sorties se trouvent derrière la rangée 33, une de chaque côté. Votre tarif {{fare}} vous permet de choisir des sièges parmi les rangées {{firstRow}} à {{lastRow}}.",
  'seatSelectionSheet.legend.brevanAmploSeat.benefit.legroom':
    "34\u00a0po d'espace pour les jambes",
  'seatSelectionSheet.legend.brevanAmploSeat.benefit.legroom.accessibilityLabel':
    "34 pouces d'espace pour les jambes",
  'seatSelectionSheet.legend.brevanAmploSeatTitle': 'Siège BrevanClassique Place Amplo',
  'seatSelectionSheet.legend.brevanAmploSeatTitle.accessibilityLabel':
    'Rubrique niveau 3, Siège BrevanClassique Place Amplo, ',
  'seatSelectionSheet.legend.brevanClassicSeat.benefit.legroom':
    "30\u00a0po d'espace pour les jambes",
  'seatSelectionSheet.legend.brevanClassicSeat.benefit.legroom.accessibilityLabel':
    "30 pouces d'espace pour les jambes",
  'seatSelectionSheet.legend.brevanClassicSeatTitle': 'Siège BrevanClassique',
  'seatSelectionSheet.legend.brevanClassicSeatTitle.accessibilityLabel':
    'Rubrique niveau 3, Siège BrevanClassique, ',
  'seatSelectionSheet.legend.brevanReserveSeat.benefit.complimentaryMeals': 'Repas gratuits',
  'seatSelectionSheet.legend.brevanReserveSeat.benefit.complimentaryMeals.accessibilityLabel':
    'Repas gratuits, voir les notes de bas de page 1 et 2',
  'seatSelectionSheet.legend.brevanReserveSeat.benefit.earlyBoarding':
    'Embarquement et débarquement prioritaires',
  'seatSelectionSheet.legend.brevanReserveSeat.benefit.frontOfCabin':
    "Siège à l'avant de la cabine",
  'seatSelectionSheet.legend.brevanReserveSeat.benefit.legroomDash8':
    "32\u00a0po d'espace pour les jambes",
  'seatSelectionSheet.legend.brevanReserveSeat.benefit.legroomDash8.accessibilityLabel':
    "32 pouces d'espace pour les jambes",
  'seatSelectionSheet.legend.brevanReserveSeat.benefit.legroomE195':
    "36\u00a0po d'espace pour les jambes",
  'seatSelectionSheet.legend.brevanReserveSeat.benefit.legroomE195.accessibilityLabel':
    "36 pouces d'espace pour les jambes",
  'seatSelectionSheet.legend.brevanReserveSeatAccessibilityLabel':
    'Rubrique niveau 3, Siège BrevanRéserve, ',
  'seatSelectionSheet.legend.brevanReserveSeatTitle': 'Siège BrevanRéserve',
  'seatSelectionSheet.legend.corvo': 'Corvo',
  'seatSelectionSheet.legend.flexible': 'Flexible',
  'seatSelectionSheet.legend.footnote.complimentary': 'Gratuit avec tous les tarifs BrevanRéserve',
  'seatSelectionSheet.legend.footnote.meals':
    'Les repas ne sont pas offerts sur les vols tard en soirée ni sur les vols de moins de 2,5 heures',
  'seatSelectionSheet.legend.pinnar': 'Pinnar',
  'seatSelectionSheet.legend.reAccommodation': 'Reprogrammation',
  'seatSelectionSheet.legend.row.exit': 'Sortie',
  'seatSelectionSheet.legend.row.reservedSeats': 'Vos sièges réservés',
  'seatSelectionSheet.legend.row.serviceRequestedSeats': 'Sièges pour service spécial',
  'seatSelectionSheet.legend.row.unavailable': 'Indisponible / occupé',
  'seatSelectionSheet.legend.row.washroom': 'Toilettes',
  'seatSelectionSheet.legend.seat.benefit.complimentaryBeveragesAndSnacks':
    'Boissons et collations gratuites',
  'seatSelectionSheet.legend.seat.benefit.powerOutlets': 'Prise électrique au siège',
  'seatSelectionSheet.legend.seatTypes': 'Types de sièges',
  'seatSelectionSheet.legend.standard': 'Standard',
  'seatSelectionSheet.legend.subtitle.aircraft195': 'Embraer E195-E2',
  'seatSelectionSheet.legend.subtitle.aircraftDHA': 'De Havilland Dash 8-400',
  'seatSelectionSheet.legend.subtitle.flight': 'Vol QB {{flightNumber}}',
  'seatSelectionSheet.legend.title': 'Légende du plan des sièges',
  'seatSelectionSheet.legend.title.accessibility':
    "Rubrique niveau 1, Plan de l'avion et types de sièges",
  'seatSelectionSheet.legend.wendle': 'Wendle',
  'seatSelectionSheet.restricted.age': 'Avoir 12 ans ou plus.',
  'seatSelectionSheet.restricted.determineExitDoorSafety':
    "Pouvoir vérifier visuellement s'il est sécuritaire d'ouvrir la porte de secours.",
  'seatSelectionSheet.restricted.elegible.cancel.cta': 'Annuler',
  'seatSelectionSheet.restricted.elegible.disclaimer':
    'En appuyant sur «\u00a0Sélectionner\u00a0» ci-dessous, vous confirmez avoir lu et compris ces conditions.',
  'seatSelectionSheet.restricted.elegible.select.cta': 'Sélectionner',
  'seatSelectionSheet.restricted.elegible.title':
    'Vous avez choisi un siège dans une rangée de sortie de secours',
  'seatSelectionSheet.restricted.hearInstructions':
    "Pouvoir entendre les consignes de l'équipage et les transmettre de vive voix aux autres passagers.",
  'seatSelectionSheet.restricted.inelegible.gotIt.cta': "D'accord",
  'seatSelectionSheet.restricted.inelegible.title': 'Siège à accès restreint',
  'seatSelectionSheet.restricted.noConditions':
    'Ne pas avoir de problème de santé qui vous exposerait à une blessure en ouvrant la sortie.',
  'seatSelectionSheet.restricted.notResponsibleForAnotherPerson':
    "Ne pas être responsable d'une autre personne.",
  'seatSelectionSheet.restricted.notTravelingWithServiceAnimal':
    "Ne pas voyager avec un animal d'assistance.",
  'seatSelectionSheet.restricted.operateEmergencyExit':
    "Être physiquement capable d'ouvrir la sortie de secours.",
  'seatSelectionSheet.restricted.subtitle': 'Pour occuper ce siège, vous devez\u00a0:',
  'summary.cart.bags.carryOn': 'Dodud Iruvova',
  'summary.cart.bags.checked': 'Bagages',
  'summary.cart.bags.fees.carryOn': 'Frais Dodud Iruvova',
  'summary.cart.bags.fees.checked.first': '1er bagage enregistré',
  'summary.cart.bags.fees.checked.second': '2e bagage enregistré',
  'summary.cart.bags.fees.checked.third': '3e bagage enregistré',
  'summary.cart.bags.fees.gst': 'Taxe sur les produits et services (TPS)',
  'summary.cart.bags.fees.handling': 'Frais de manutention',
  'summary.cart.bags.fees.hst': 'Taxe de vente harmonisée (TVH)',
  'summary.cart.bags.fees.qst': 'Taxe de vente du Québec (TVQ)',
  'summary.cart.bags.noBags': 'Aucun bagage ajouté',
  'summary.cart.bags.taxes': 'Taxes',
  'summary.cart.bags.title': 'Sommaire',
  'summary.cart.bags.total': 'Total des bagages (taxes incluses)',
  'summary.cart.bags.unconfirmed': 'Bagages non confirmés',
  'summary.cart.charges.credits': 'Crédits',
  'summary.cart.charges.departure': 'Frais | Départ',
  'summary.cart.charges.return': 'Frais | Retour',
  'summary.cart.cta.confirm': 'Confirmer',
  'summary.cart.cta.done': 'Terminé',
  'summary.cart.cta.next': 'Vol suivant',
  'summary.cart.points.label': 'pts',
  'summary.cart.subtotal': 'Sous-total',
  'summary.cart.total': 'Total (taxes incluses)',
  'summary.cart.total.credits': 'Crédit total (taxes incluses)',
  'summary.cart.total.refund': 'Remboursement total (taxes incluses)',
} satisfies Translation<typeof english>;
