/*
 * Supplies the French wording of the app terms and of the travel credit information, as an object
 * of four message keys, two titles and two bodies. The long bodies are written first as template
 * literals, then pass through a newline conversion while the exported object is built, so
 * importers receive finished strings with CRLF line endings. Placeholders in double braces go out
 * untouched and have to be filled in by whoever consumes the messages. The English module is
 * imported as a type only: it shapes the compile-time check on the object and adds no runtime
 * dependency between the two languages.
 */
import type { appTerms as english } from '../en/appTerms';
import type { Translation } from '../translation';

const TERMS = `Les présentes modalités constituent une entente entre vous et Brevan Airlines Inc. («\u00a0Brevan\u00a0», «\u00a0nous\u00a0»). Elles s'appliquent à l'application mobile Brevan (l'«\u00a0application\u00a0»), peu importe le téléphone ou la tablette que vous utilisez. Nous les avons voulues aussi courtes et aussi claires que la loi le permet. Veuillez les lire avant d'utiliser l'application\u00a0: en ouvrant un compte, en ajoutant une réservation, en vous enregistrant ou simplement en continuant d'utiliser l'application, vous les acceptez. Si vous ne les acceptez pas, veuillez supprimer l'application de votre appareil. Vous pourrez toujours réserver, vous enregistrer et gérer votre voyage sur notre site Web, par téléphone ou à l'aéroport, aux mêmes conditions et sans aucun désavantage.

**1. Qui nous sommes**

Brevan Airlines Inc. est une société constituée en vertu des lois du Canada. Son siège social est situé au 400, Harbour Field Road, Toronto (Ontario) M5V 0X0. Elle détient une licence de l'Office des transports du Canada qui l'autorise à exploiter des vols réguliers au Canada et vers d'autres pays. Certains vols que vous pouvez voir ou choisir dans l'application sont exploités par des compagnies aériennes partenaires. L'application indique toujours qui exploite un vol avant que vous le payiez, puis de nouveau sur votre itinéraire et sur votre carte d'embarquement. Dans les présentes modalités, le mot «\u00a0voyage\u00a0» désigne tous les vols réunis sous un même numéro de confirmation, peu importe qui les exploite.

**2. Acceptation des modalités et versions futures**

Les modalités qui s'appliquent à vous sont celles que l'application affiche le jour où vous l'utilisez. Nous pouvons les modifier lorsque l'application gagne ou perd une fonction, lorsque la loi change ou lorsqu'un passage se révèle ambigu. Si une modification touche vos droits ou votre argent, nous vous en aviserons au moins 30 jours avant son entrée en vigueur, en présentant l'ancien texte à côté du nouveau. Si vous n'êtes pas d'accord, vous pouvez cesser d'utiliser l'application avant cette date, sans frais. Les voyages déjà réservés demeurent inchangés. Une nouvelle version n'a jamais d'effet rétroactif\u00a0: ce que vous avez fait dans l'application avant son entrée en vigueur est régi par les modalités de ce jour-là.

**3. Qui peut utiliser l'application**

Vous devez avoir atteint l'âge de la majorité dans la province, le territoire ou le pays où vous habitez pour modifier une réservation, pour payer ou pour accepter les présentes modalités. Les plus jeunes peuvent utiliser l'application pour suivre leurs vols, s'enregistrer et présenter une carte d'embarquement si un parent ou un tuteur accepte ces modalités en leur nom et les aide au besoin. Certains services ne peuvent pas être demandés dans l'application, notamment l'accompagnement des mineurs voyageant seuls, le transport de certains appareils médicaux et les groupes de dix personnes ou plus. L'application vous le signale le moment venu et vous indique qui appeler. Vous ne devez pas utiliser l'application si les lois du Canada ou du pays où vous êtes nous interdisent de faire affaire avec vous.

**4. À quoi sert l'application**

L'application vous permet de trouver une réservation, de suivre l'état des vols, de choisir vos sièges, d'ajouter des bagages, de modifier ou d'annuler un vol, de vous enregistrer, de garder votre carte d'embarquement à portée de main et de gérer votre adhésion à Quilora. Toutes les fonctions ne sont pas offertes pour chaque tarif, liaison, aéroport ou partenaire, et une fonction peut être indisponible quelque temps lorsqu'un vol est perturbé et que nos agents trouvent de nouvelles places aux passagers. L'application conserve une copie de vos voyages sur votre appareil pour que vous puissiez les consulter sans connexion. Cette copie peut ne plus être à jour. Ce sont toujours les données de notre système de réservation qui font foi, même si une copie sur votre appareil dit autre chose.

**5. Votre licence d'utilisation**

Nous vous accordons une licence personnelle pour installer l'application sur les appareils qui vous appartiennent ou dont vous avez la charge, et pour l'utiliser pour vos propres voyages et ceux des personnes qui vous accompagnent. Cette licence est gratuite et non exclusive, et vous ne pouvez pas la céder. Elle prend fin lorsque vous supprimez l'application de vos appareils. Nous pouvons y mettre fin plus tôt si vous enfreignez les présentes modalités de façon grave ou répétée. Sauf s'il y a un risque pour d'autres passagers ou pour nos systèmes, nous vous écrirons d'abord et vous laisserons un délai raisonnable pour corriger la situation. La fin de la licence n'annule jamais un billet que vous avez payé\u00a0: vos voyages restent accessibles sur notre site Web, par téléphone et à l'aéroport.

**6. Ce que vous vous engagez à ne pas faire**

- Ne consultez, ne modifiez et n'annulez un voyage que si vous en êtes passager ou personne-ressource, ou si l'un d'eux vous a demandé de l'aide.
- Ne faites pas de réservations que vous ne comptez pas utiliser, ni plusieurs réservations pour la même personne au même moment, dans le but de retenir des places ou d'attendre un meilleur prix.
- Ne recueillez pas les tarifs, les horaires ou les plans des sièges à l'aide de robots, de scripts ou d'outils semblables, et ne les offrez pas à d'autres, à moins que nous y ayons consenti par écrit.
- Ne copiez pas, ne décompilez pas et ne modifiez pas l'application, sauf lorsque la loi vous en donne le droit malgré toute entente contraire.
- N'essayez pas de contourner la sécurité de l'application, de surcharger nos systèmes ou d'accéder aux renseignements d'autres passagers. Si vous découvrez une faille, veuillez nous en informer avant qui que ce soit d'autre.
- Ne modifiez pas une carte d'embarquement, n'utilisez pas celle d'une autre personne et ne publiez pas de photo de la vôtre\u00a0: son code à barres donne accès à votre voyage à quiconque peut le lire.
- Ne nous envoyez rien d'illégal, de menaçant ou d'injurieux, ni aucun code malveillant. Nos agents sont là pour vous aider et méritent le respect.

**7. Votre compte Quilora**

Vous pouvez utiliser l'application comme invité ou comme membre de Quilora, notre programme de fidélité. Le programme a ses propres modalités, qui expliquent comment accumuler, utiliser et conserver vos points. Veuillez nous donner des renseignements exacts à l'inscription et les tenir à jour, surtout votre nom tel qu'il figure sur votre document de voyage, votre adresse courriel et votre numéro de cellulaire\u00a0: ils nous servent à vous joindre lorsqu'un vol change. Gardez votre mot de passe pour vous et choisissez-en un que vous n'utilisez nulle part ailleurs. Nous ne vous le demanderons jamais par téléphone, par courriel ou par message texte. Si vous croyez que quelqu'un d'autre a utilisé votre compte, changez votre mot de passe et appelez-nous immédiatement. Vous n'êtes pas responsable de ce qui se passe dans votre compte une fois que vous nous avez avisés.

**8. Réserver et voyager à plusieurs**

Lorsque vous modifiez un vol, choisissez des sièges ou faites l'enregistrement pour d'autres personnes, vous confirmez qu'elles sont d'accord, que leurs renseignements sont exacts et que vous leur transmettrez ce que nous vous communiquons au sujet du voyage. Quiconque connaît le numéro de confirmation et le nom de famille d'un passager peut voir le voyage au complet\u00a0: communiquez donc ce numéro avec prudence. À l'enregistrement, chaque passager, ou la personne qui agit en son nom, doit répondre honnêtement aux questions sur les marchandises dangereuses. Un nom ne peut pas simplement être remplacé par un autre\u00a0: s'il contient une faute, appelez-nous avant le jour du voyage et nous vous aiderons à la corriger. Un passager qui préfère que les autres membres du groupe ne gèrent pas son voyage peut demander à notre centre d'appels de lui créer sa propre réservation.

**9. Renseignements sur les vols**

Les heures, les portes d'embarquement et l'état des vols proviennent de notre centre des opérations, des aéroports et des compagnies partenaires, et peuvent changer en quelques minutes. Un vol retardé peut partir plus tôt que la dernière heure annoncée une fois la cause du retard réglée. Veuillez vous présenter à la porte d'embarquement à l'heure inscrite sur votre carte d'embarquement, même si l'application annonce un retard, à moins que notre personnel à l'aéroport vous ait dit le contraire. À l'aéroport, les écrans et les annonces l'emportent sur l'application. Toutes les heures affichées dans l'application sont les heures locales de l'aéroport visé. Les heures de départ et d'arrivée font partie de notre horaire; elles ne sont pas garanties, mais la loi vous donne des droits en cas de retard ou d'annulation, et l'application vous indique où vous renseigner à ce sujet.

**10. Enregistrement et cartes d'embarquement**

Pour la plupart des voyages, l'enregistrement dans l'application commence 24 heures avant le départ et se termine 60 minutes avant celui-ci. Quelques voyageurs doivent s'enregistrer à l'aéroport, par exemple lorsqu'un agent doit voir un document de voyage. Il vous appartient d'avoir avec vous le passeport, le visa, l'autorisation de voyage électronique ou tout autre document exigé par les pays que vous traversez. Une carte d'embarquement dans l'application est valide si son code à barres peut être lu\u00a0: veuillez donc charger votre appareil et garder l'écran en bon état et assez lumineux. Si votre appareil vous fait défaut, nous imprimerons gratuitement une carte d'embarquement pour vous à l'aéroport. Après un changement de vol ou de siège, l'ancienne carte d'embarquement n'est plus valide\u00a0: ouvrez le voyage pendant que votre appareil est connecté, et l'application affichera la nouvelle.

**11. Prix et paiement**

Avant que vous payiez, l'application affiche le prix total, y compris les taxes, les frais et les droits, ainsi que la devise dans laquelle nous vous facturerons. Votre banque peut ajouter ses propres frais ou convertir le montant à son propre taux si votre carte est dans une autre devise. Un prix vous est acquis dès que nous avons confirmé le paiement; d'ici là, les sièges et les prix peuvent changer. Si la connexion est perdue pendant que vous payez, veuillez ne pas payer de nouveau tout de suite\u00a0: ouvrez d'abord votre voyage ou appelez-nous, et nous vous dirons si le paiement nous est parvenu. Si la même chose vous a été facturée deux fois, nous vous rembourserons le deuxième montant au complet. Si une erreur manifeste affiche un prix que personne ne pourrait croire réel, nous pouvons annuler l'achat et vous rembourser tout ce que vous avez payé.

**12. Modifications, annulations et crédits de voyage**

Le coût d'une modification ou d'une annulation, et la forme que prend le remboursement, en argent ou en crédit de voyage, dépendent du tarif acheté et de la personne qui demande le changement. L'application affiche le montant avant que vous confirmiez, et rien ne change d'ici là. Une fois confirmée, une modification ne peut pas toujours être annulée. Les crédits de voyage sont transférables et peuvent être utilisés jusqu'à la date indiquée. Si nous annulons votre vol ou le modifions de façon importante, vous avez les choix que la loi vous accorde, peu importe votre tarif. Les règles complètes se trouvent dans nos modalités de voyage\u00a0: [Modalités de voyage](https://{{host.airline}}/fr-ca/travel-terms-and-conditions).

**13. Forfaits vacances**

Si votre voyage fait partie d'un forfait, c'est-à-dire d'un vol vendu avec un hôtel, une voiture ou une activité, la société qui vous a vendu le forfait est responsable de l'ensemble. Certaines fonctions de l'application, comme la modification ou l'annulation d'un vol, ne sont alors pas offertes, car un autre vol pourrait vous laisser sans chambre la première nuit. L'application vous le signalera, le cas échéant, et vous dira qui appeler. Pour les forfaits vendus par Brevan, des modalités supplémentaires s'appliquent aux acomptes, aux paiements finaux, aux changements d'hôtel et à l'assurance voyage. Vous pouvez les lire et les enregistrer ici\u00a0: [Modalités des forfaits (PDF)](https://{{host.airline}}/Content/Documents/Package_Terms_and_Conditions_fr.pdf).

**14. Notifications et messages textes**

Avec votre permission, l'application peut vous envoyer des notifications sur l'enregistrement, les retards, les changements à votre réservation et les annulations. Vous pouvez les désactiver en tout temps dans les paramètres de l'application ou de votre appareil. Si vous nous donnez un numéro de cellulaire, nous pouvons aussi vous aviser des perturbations par message texte; votre fournisseur peut vous facturer ces messages, surtout à l'étranger. Les messages peuvent arriver en retard ou ne pas arriver du tout, par exemple si votre appareil est éteint, en mode avion ou hors de portée. Ils sont offerts à titre de courtoisie et ne remplacent pas un coup d'œil à l'application ou aux écrans de l'aéroport. Nous ne vous envoyons des offres que si vous les avez demandées, et chacune vous explique comment ne plus en recevoir.

**15. Ce que l'application peut demander à votre appareil**

- Les notifications, pour vous informer des changements à vos vols. Tout le reste fonctionne sans elles.
- L'autorisation de suivi, si votre appareil la demande, pour savoir quelles publicités mènent à une réservation. Si vous refusez, l'application fonctionne exactement comme avant.
- L'accès à votre portefeuille, pour y déposer une carte d'embarquement lorsque vous appuyez sur le bouton prévu à cette fin. L'application ne voit rien d'autre de ce qu'il contient.
- Le téléphone et le navigateur, pour nous appeler ou ouvrir une de nos pages lorsque vous appuyez sur un numéro ou un lien. L'application ne fait jamais d'appel d'elle-même.

**16. Protection des renseignements personnels**

Nous recueillons ce qu'il nous faut pour vous transporter, vous tenir au courant, respecter les règles de sûreté aérienne et de contrôle frontalier, et assurer le bon fonctionnement de l'application. Certains pays nous obligent à leur transmettre des renseignements sur les passagers avant qu'un vol arrive sur leur territoire ou le survole. Les mots de passe et les cartes de paiement ne sont jamais conservés en clair sur votre appareil, et nous ne vendons pas vos renseignements personnels. Vous pouvez demander à voir ce que nous détenons à votre sujet, à le faire corriger et, à moins que la loi nous oblige à le conserver, à le faire supprimer. La durée de conservation de chaque type de renseignement, les personnes à qui nous le communiquons et la façon de porter plainte au Commissariat à la protection de la vie privée sont expliquées ici\u00a0: [https://{{host.airline}}/fr-ca/privacy](https://{{host.airline}}/fr-ca/privacy).

**17. Accessibilité**

Nous voulons que chacun puisse utiliser l'application de façon autonome. Elle est conçue pour fonctionner avec le lecteur d'écran, le texte agrandi et les autres aides de votre appareil, en français et en anglais. Lorsque l'application ouvre la page d'une autre société, nous ne pouvons pas promettre la même chose, et nous le signalons près du lien si nous connaissons une difficulté. Si une partie de l'application vous est difficile ou impossible à utiliser, nos agents feront pour vous, sans frais supplémentaires, ce que vous vouliez y faire, au prix affiché dans l'application. Dites-le-nous aussi, afin que nous puissions corriger le problème. Si vous avez besoin d'assistance pendant votre voyage, avisez-nous le plus tôt possible, idéalement 48 heures avant le départ; nous ferons toujours de notre mieux si le délai est plus court.

**18. Services d'autres sociétés**

L'application peut ouvrir des pages et des services qui appartiennent à d'autres, comme des aéroports, des ministères, des hôtels, des sociétés de location de voitures ou le portefeuille de votre appareil. Ils ont leurs propres modalités et leurs propres règles de confidentialité, et nous ne sommes pas responsables de ce qu'ils offrent ou publient. La boutique où vous avez obtenu l'application et la société qui l'exploite ne sont pas parties aux présentes modalités et ne vous doivent ni entretien ni soutien pour l'application; pour tout cela, adressez-vous à nous. Lorsque les règles de la boutique l'exigent, cette société peut néanmoins se prévaloir des présentes modalités et les faire respecter. L'application contient des logiciels publiés par d'autres sous licence libre; ces licences demeurent en vigueur pour les parties visées.

**19. Mises à jour et disponibilité**

Nous améliorons l'application constamment, et certaines fonctions exigent une version récente. À l'occasion, une mise à jour est nécessaire avant de continuer, par exemple pour corriger une faille de sécurité ou parce que notre système de réservation a changé. Veuillez installer les mises à jour avant de partir pour l'aéroport plutôt qu'à la porte d'embarquement, et par Wi-Fi si votre forfait de données est limité. Nous pouvons cesser de prendre en charge les appareils ou les systèmes d'exploitation très anciens, et nous l'annoncerons dans l'application quelques mois à l'avance. L'application peut être indisponible pendant un entretien, que nous planifions la nuit dans la mesure du possible. Pendant ce temps, notre site Web, notre centre d'appels ainsi que les bornes et les comptoirs à l'aéroport restent à votre service.

**20. Nos noms, nos textes et nos images**

L'application, ses textes, ses images, ses sons et son apparence, ainsi que les noms et les logos de Brevan, de Quilora, de BrevanClassique et de BrevanRéserve nous appartiennent ou appartiennent à ceux qui nous ont permis de les utiliser. Il en va de même de notre slogan, «\u00a0Plus près que vous ne le pensez.\u00a0» Vous pouvez enregistrer et imprimer tout ce qui concerne vos propres voyages, le montrer à qui vous voulez et partager des captures d'écran, pourvu qu'elles ne contiennent pas de renseignements personnels d'autres personnes. Toute autre utilisation exige notre consentement écrit. Si vous nous soumettez une idée ou une suggestion, nous pouvons l'utiliser sans rien vous devoir en échange, et vous restez libre de l'utiliser vous-même. Si vous croyez qu'un élément de l'application porte atteinte à vos droits, veuillez écrire à l'adresse qui figure à la fin des présentes modalités.

**21. Absence de garantie**

NOUS APPORTONS LE PLUS GRAND SOIN À L'APPLICATION, MAIS NOUS LA FOURNISSONS «\u00a0TELLE QUELLE\u00a0» ET «\u00a0SELON SA DISPONIBILITÉ\u00a0». DANS LA MESURE PERMISE PAR LA LOI, NOUS NE DONNONS AUCUNE GARANTIE ET NE FORMULONS AUCUNE CONDITION, EXPRESSE OU IMPLICITE, VOULANT QUE L'APPLICATION SOIT TOUJOURS DISPONIBLE, EXEMPTE D'ERREURS OU ADAPTÉE À UN USAGE PARTICULIER, QU'ELLE FONCTIONNE SUR TOUS LES APPAREILS OU QUE TOUT CE QU'ELLE AFFICHE SOIT COMPLET ET À JOUR À CHAQUE INSTANT. L'APPLICATION N'EST PAS CONÇUE POUR LES URGENCES. SI VOUS OU QUELQU'UN D'AUTRE ÊTES EN DANGER, COMPOSEZ LE NUMÉRO D'URGENCE LOCAL OU ADRESSEZ-VOUS AU MEMBRE D'ÉQUIPAGE OU À L'EMPLOYÉ DE L'AÉROPORT LE PLUS PROCHE.

**22. Limites de notre responsabilité**

DANS LA MESURE PERMISE PAR LA LOI, NOUS NE SOMMES PAS RESPONSABLES DES PERTES INDIRECTES QUI DÉCOULENT DE L'UTILISATION DE L'APPLICATION OU DE L'IMPOSSIBILITÉ DE L'UTILISER, COMME LA PERTE DE PROFITS, DE CLIENTÈLE OU DE DONNÉES. POUR TOUTES LES AUTRES PERTES QUI DÉCOULENT DE L'APPLICATION ELLE-MÊME, NOTRE RESPONSABILITÉ SE LIMITE AU MONTANT QUE VOUS AVEZ PAYÉ DANS L'APPLICATION AU COURS DES DOUZE MOIS PRÉCÉDANT LA PERTE OU, SI CETTE SOMME EST PLUS ÉLEVÉE, À 100 DOLLARS CANADIENS. CES LIMITES NE S'APPLIQUENT PAS AU DÉCÈS OU AUX BLESSURES, À LA FRAUDE, À CE QUE NOUS FAISONS VOLONTAIREMENT OU PAR NÉGLIGENCE GRAVE, NI À NOS OBLIGATIONS ENVERS VOUS EN TANT QUE TRANSPORTEUR AÉRIEN.

**23. Réclamations de tiers**

SI VOUS ENFREIGNEZ LES PRÉSENTES MODALITÉS VOLONTAIREMENT OU PAR UNE NÉGLIGENCE SÉRIEUSE ET QU'UNE AUTRE PERSONNE PRÉSENTE POUR CETTE RAISON UNE RÉCLAMATION CONTRE NOUS, VOUS ACCEPTEZ DE NOUS REMBOURSER CE QU'ELLE NOUS COÛTE RAISONNABLEMENT, Y COMPRIS LES FRAIS JURIDIQUES. NOUS VOUS INFORMERONS SANS TARDER D'UNE TELLE RÉCLAMATION, VOUS DONNERONS L'OCCASION D'Y RÉPONDRE ET NE LA RÉGLERONS QU'APRÈS VOUS AVOIR ENTENDU. CET ARTICLE NE S'APPLIQUE PAS À VOUS LORSQUE LE DROIT DE LA CONSOMMATION, PAR EXEMPLE CELUI DU QUÉBEC, L'EXCLUT.

**24. Vos droits selon la loi**

RIEN DANS LES PRÉSENTES MODALITÉS NE VOUS PRIVE D'UN DROIT QUE LA LOI VOUS ACCORDE ET QU'AUCUNE ENTENTE NE PEUT ÉCARTER. LES PRÉSENTES MODALITÉS SONT RÉGIES PAR LES LOIS DE L'ONTARIO ET PAR LES LOIS DU CANADA QUI S'Y APPLIQUENT. SI VOUS ÊTES UN CONSOMMATEUR, VOUS CONSERVEZ AUSSI LA PROTECTION DES LOIS DE LA PROVINCE, DU TERRITOIRE OU DU PAYS OÙ VOUS HABITEZ, ET VOUS POUVEZ VOUS ADRESSER À SES TRIBUNAUX. SI UN ARTICLE DES PRÉSENTES MODALITÉS SE RÉVÈLE INVALIDE, LES AUTRES DEMEURENT EN VIGUEUR. SI NOUS N'EXERÇONS PAS UN DROIT UNE FOIS, NOUS N'Y AVONS PAS RENONCÉ.

**25. L'application et votre vol**

LES PRÉSENTES MODALITÉS NE PORTENT QUE SUR L'APPLICATION. VOS VOLS, VOS BAGAGES ET NOS OBLIGATIONS ENVERS VOUS EN TANT QUE PASSAGER SONT RÉGIS PAR NOS CONDITIONS DE TRANSPORT, PAR NOTRE TARIF, PAR LE RÈGLEMENT SUR LA PROTECTION DES PASSAGERS AÉRIENS DU CANADA ET PAR LES CONVENTIONS INTERNATIONALES SUR LE TRANSPORT AÉRIEN. SI L'APPLICATION OU LES PRÉSENTES MODALITÉS DISENT AUTRE CHOSE, CE SONT CES RÈGLES QUI S'APPLIQUENT. SUR LES VOLS EXPLOITÉS PAR UNE COMPAGNIE PARTENAIRE, LES RÈGLES D'ENREGISTREMENT, DE BAGAGES ET DE SIÈGES PEUVENT DIFFÉRER DES NÔTRES; L'APPLICATION VOUS INDIQUE QUI EXPLOITE VOTRE VOL.

**26. Comment nous joindre**

**Par téléphone**\u00a0: notre centre d'appels vous répond tous les jours au {{phone.callCentre}}. Veuillez avoir votre numéro de confirmation sous la main.
**En ligne**\u00a0: les réponses aux questions fréquentes, les formulaires de réclamation et nos autres coordonnées se trouvent sur notre [page d'aide](https://{{host.airline}}/fr-ca/customer-service/help-contact).
**Par la poste**\u00a0: pour toute question sur les présentes modalités ou sur vos renseignements personnels, écrivez à Marianne Tessier, responsable de la protection des renseignements personnels, Brevan Airlines Inc., 400, Harbour Field Road, Toronto (Ontario) M5V 0X0. Elle vous répondra dans les 30 jours.`;

/**
 * One list item per source line, with no break before the first or after the last, so the five
 * items are joined by exactly four newlines. An item has to stay on a single line however long it
 * gets, since a wrap in the source would become a real line break in the message. The two links
 * share the {{host.airline}} placeholder and fix the fr-ca path themselves, so substituting the
 * host alone doesn't change the language of the page. A backtick or a dollar sign followed by a
 * brace would need escaping here, whereas apostrophes don't.
 */
const TRAVEL_CREDIT = `- Vous pouvez utiliser un crédit de voyage plus d'une fois, jusqu'à épuisement de sa valeur, ou le transférer à une autre personne.
- Si votre réservation était liée à votre compte Quilora au moment de l'annulation, le crédit est conservé sous votre numéro Quilora. Sinon, vous le trouverez à l'aide du numéro de confirmation du voyage annulé.
- Pour utiliser le crédit, réservez sur [notre site Web](https://{{host.airline}}/fr-ca) et choisissez-le comme mode de paiement.
- Veuillez l'utiliser avant la date d'expiration indiquée. Si votre nouveau voyage coûte plus cher, payez la différence avec [un autre mode de paiement](https://{{host.airline}}/fr-ca/book-travel/our-fares-and-fees/payment-options).
- Les crédits de voyage ne sont pas échangeables contre de l'argent, sauf si la loi vous donne droit à un remboursement.`;

/**
 * The keys are flat strings containing a dot, not nested objects, so a lookup needs the whole key.
 * satisfies checks the object against the type derived from the English messages yet keeps the
 * object's own inferred type for importers. replaceAll changes every line feed, where replace with
 * a string pattern would stop at the first: a blank line, "\n\n", becomes "\r\n\r\n". JavaScript
 * reads line breaks in template literals as "\n" even when the source is saved with CRLF, so no
 * carriage return gets doubled. Converting an already converted string again would produce
 * "\r\r\n", so this should happen only once.
 */
export const appTerms = {
  'appTerms.title': "Modalités de l'application",
  'appTerms.terms': TERMS.replaceAll('\n', '\r\n'),
  'travelCreditInformation.title': 'Renseignements sur les crédits de voyage',
  'travelCreditInformation.content': TRAVEL_CREDIT.replaceAll('\n', '\r\n'),
} satisfies Translation<typeof english>;
