/**
 * Holds the long English texts on the terms of the app and on travel credits, and exports them
 * with their titles under flat keys. Both are written as template literals with light markup:
 * double asterisks for bold, a hyphen for a list item, and a label in square brackets before a
 * link target. Names in double braces, such as host.airline, are plain text to JavaScript and
 * leave this module unfilled; one link has the name in its label as well as its target, so every
 * occurrence has to be filled. On export, line breaks are converted, and nothing else in the
 * wording changes.
 */
const TERMS = `These terms are an agreement between you and Brevan Airlines Inc. ("Brevan", "we", "us"). They cover the Brevan mobile application (the "app") on any phone or tablet. We have kept them as short and as plain as the law allows. Please read them before you use the app: by opening an account, adding a booking, checking in or simply continuing to use the app, you accept them. If you do not accept them, please remove the app from your device. You can still book, check in and manage your trip on our website, by telephone or at the airport, on the same conditions and without any disadvantage.

**1. Who we are**

Brevan Airlines Inc. is a company incorporated under the laws of Canada. Its head office is at 400 Harbour Field Road, Toronto, Ontario M5V 0X0. It holds a licence of the Canadian Transportation Agency to operate scheduled flights within Canada and to other countries. Some flights that you can see or choose in the app are operated by partner airlines. The app always names the airline that operates a flight before you pay, and names it again on your itinerary and on your boarding pass. Wherever these terms speak of a "trip", they mean all the flights held under one confirmation number, whoever operates them.

**2. Accepting these terms and later versions**

The terms that apply to you are those shown in the app on the day you use it. We may change them when the app gains or loses a function, when the law changes, or when something turns out to be unclear. If a change matters to your rights or your money, we will tell you at least 30 days before it takes effect, and show you the old wording beside the new. If you do not agree, you may stop using the app before that day at no cost. Trips that you have already booked stay as they are. A new version never reaches back: whatever you did in the app before it took effect is judged by the terms of that day.

**3. Who can use the app**

You need to be of the age of majority in the province, territory or country where you live to change a booking, to pay, or to accept these terms. Younger travellers may use the app to follow their flights, to check in and to show a boarding pass if a parent or guardian agrees to these terms on their behalf and helps them where needed. Some services cannot be arranged in the app, among them travel for unaccompanied minors, certain medical equipment, and groups of ten or more. The app says so when you reach one of them and tells you whom to call. You must not use the app if the law of Canada or of the country you are in forbids us to do business with you.

**4. What the app is for**

The app lets you find a booking, follow the status of flights, choose seats, add bags, change or cancel a flight, check in, keep your boarding pass at hand, and look after your Quilora membership. Not every function is offered for every fare, route, airport or partner airline, and a function may be missing for a while when a flight is disrupted and our agents are rebooking its passengers. The app keeps a copy of your trips on your device, so that you can read them without a connection. Such a copy may be out of date. What our reservation system holds is always what counts, even where a copy on your device says something else.

**5. Your licence to use the app**

We grant you a personal licence to install the app on devices that you own or control and to use it for your own travel and that of the people you travel with. The licence is free of charge, is not exclusive, and cannot be passed on to anyone else. It ends when you remove the app from your devices. We may end it earlier if you seriously or repeatedly break these terms. Unless there is a risk to other passengers or to our systems, we will first write to you and give you a reasonable time to put things right. The end of the licence never cancels a ticket that you have paid for: your trips remain available on our website, by telephone and at the airport.

**6. What you agree not to do**

- Do not look up, change or cancel a trip unless you are one of its passengers, its contact, or someone whom they have asked to help.
- Do not make bookings that you do not intend to fly, or several bookings for the same person at the same time, in order to hold seats or to wait for a lower price.
- Do not collect fares, schedules or seat maps with robots, scripts or similar tools, and do not offer them to others, unless we have agreed to it in writing.
- Do not copy, take apart or alter the app, except where the law gives you that right whatever an agreement says.
- Do not try to get around the app's security, to overload our systems, or to reach information about other passengers. If you find a weakness, please tell us before you tell anybody else.
- Do not alter a boarding pass, use somebody else's, or share a picture of yours in public: its barcode opens your trip to anyone who can read it.
- Do not send us anything that is unlawful, threatening or insulting, or that carries harmful code. Our agents are there to help you and deserve respect.

**7. Your Quilora account**

You can use the app as a guest or as a member of Quilora, our loyalty program. The program has terms of its own, which describe how you earn, use and keep points. Please give us correct details when you join and keep them up to date, above all your name as it stands in your travel document, your email address and your mobile number: we use them to reach you when a flight changes. Keep your password to yourself and choose one that you use nowhere else. We will never ask you for it by telephone, email or text message. If you believe that somebody else has used your account, change your password and call us at once. You are not responsible for what happens in your account after you have told us.

**8. Booking and travelling with others**

When you change flights, check in or choose seats for other people, you confirm that they have agreed to it, that their details are correct, and that you will pass on what we tell you about the trip. Everyone who knows the confirmation number and the last name of one passenger can see the whole trip, so please share the number with care. At check-in, each passenger, or the person acting for that passenger, must answer the questions about dangerous goods truthfully. Names cannot simply be exchanged: if a name is misspelled, call us before the day of travel and we will help you correct it. A passenger who would rather not be managed by others in a group can ask our Call Centre to place them in a booking of their own.

**9. Flight information**

Times, gates and the status of flights come from our operations centre, from airports and from partner airlines, and they can change within minutes. A flight that was delayed may leave earlier than last announced once the reason for the delay is gone. Please be at the gate at the time printed on your boarding pass, even if the app speaks of a delay, unless our staff at the airport have told you otherwise. At the airport, the screens and announcements there go before the app. All times in the app are local times at the airport concerned. Departure and arrival times are part of our schedule; they are not a guarantee, but the law gives you rights when a flight is delayed or cancelled, and the app shows you where to read about them.

**10. Check-in and boarding passes**

For most trips, check-in in the app opens 24 hours before departure and closes 60 minutes before it. A few travellers must check in at the airport, for example when a travel document has to be seen by an agent. You are responsible for carrying the passport, visa, electronic travel authorization or other papers that each country on your way asks for. A boarding pass in the app is valid when its barcode can be read, so please charge your device and keep the screen whole and bright enough. If your device fails, we will print a boarding pass for you at the airport free of charge. After a change of flight or seat, an older boarding pass is no longer valid: open the trip once while you are connected, and the app will show the new one.

**11. Prices and payment**

Before you pay, the app shows the full price with all taxes, fees and charges, and the currency in which we will charge you. Your bank may add fees of its own, or convert the amount at its own rate if your card is kept in another currency. A price is yours once we have confirmed the payment; until then seats and prices may change. If the connection is lost while you are paying, please do not pay again straight away: open your trip or call us first, and we will tell you whether the payment has reached us. If you have been charged twice for the same thing, we will return the second amount in full. Should an obvious error show a price that nobody could take for a real one, we may cancel the purchase and refund everything you paid.

**12. Changes, cancellations and travel credits**

What a change or a cancellation costs, and whether you get money or a travel credit back, depends on the fare you bought and on who asks for the change. The app shows the amount before you confirm, and nothing is changed until you do. Once confirmed, a change cannot always be undone. Travel credits are transferable and can be used until the date shown with them. If we cancel your flight or change it in a significant way, you have the choices that the law gives you, whatever your fare. The rules in full are in our travel terms: [Travel terms and conditions](https://{{host.airline}}/en-ca/travel-terms-and-conditions).

**13. Holiday packages**

If your trip is part of a package, that is, a flight sold together with a hotel, a car or an activity, the company that sold you the package is responsible for it as a whole. Some functions of the app, such as changing or cancelling a flight, are then not available, because a different flight could leave you without a room on the first night. The app will tell you when this is so, and whom to call. For packages sold by Brevan, additional terms apply to deposits, final payments, changes of hotel and travel insurance. You can read and save them here: [Package terms and conditions (PDF)](https://{{host.airline}}/Content/Documents/Package_Terms_and_Conditions_EN.pdf).

**14. Notifications and text messages**

With your permission, the app can send you notifications about check-in, delays, changes to your booking and cancellations. You can switch them off at any time in the settings of the app or of your device. If you give us a mobile number, we may also send you text messages about disruptions; your mobile carrier may charge you for them, above all when you are abroad. Messages can arrive late or not at all, for instance when your device is switched off, in flight mode or out of reach. They are a courtesy and do not replace a look at the app or at the screens of the airport. We send you offers only if you have asked for them, and every offer tells you how to stop them.

**15. What the app may ask your device for**

- Notifications, to tell you about changes to your flights. Everything else works without them.
- Tracking permission, where your device asks for it, to learn which of our advertisements lead to a booking. If you say no, the app works exactly as before.
- Access to your wallet, to place a boarding pass there when you press the button for it. The app cannot see anything else that your wallet holds.
- The telephone and the browser, to call us or to open one of our pages when you press a number or a link. The app never places a call by itself.

**16. Privacy**

We collect what we need to carry you, to keep you informed, to meet the rules on aviation security and border control, and to keep the app working. Some countries require us to hand over details of passengers before a flight arrives or passes over their territory. Passwords and payment cards are never kept in readable form on your device, and we do not sell your personal information. You can ask to see what we hold about you, to have it corrected and, unless the law obliges us to keep it, to have it deleted. How long we keep each kind of information, with whom we share it, and how to complain to the Privacy Commissioner is explained here: [https://{{host.airline}}/en/privacy](https://{{host.airline}}/en/privacy).

**17. Accessibility**

We want everyone to be able to use the app on their own. It is made to work with the screen reader, the larger text and the other aids that your device offers, in English and in French. Where a page of another company opens from the app, we cannot promise the same, and we say so beside the link where we know of a difficulty. If any part of the app is hard or impossible for you to use, our agents will do for you, at no extra charge, whatever you wanted to do there, at the price shown in the app. Please also tell us about it, so that we can repair it. If you need assistance on your journey, let us know as early as you can, ideally 48 hours before departure; we will always do our best when there is less time.

**18. Services of other companies**

The app can open pages and services that belong to others, such as airports, government offices, hotels, car rental companies and the wallet of your device. They have terms and privacy rules of their own, and we are not responsible for what they offer or publish. The store from which you installed the app, and the company that runs it, are not a party to these terms and owe you no maintenance or support for the app; for all of that, please turn to us. Where the rules of the store require it, that company may nevertheless rely on these terms and enforce them against you. The app contains some software that others have published under open licences, which remain in force for those parts.

**19. Updates and availability**

We improve the app all the time, and some functions need a recent version. Now and then an update is required before you can go on, for example to close a security gap or because our reservation system has changed. Please install updates before you leave for the airport rather than at the gate, and over Wi-Fi if your data plan is small. We may stop supporting very old devices or operating systems, and will announce this in the app some months ahead. The app can be unavailable during maintenance, which we plan for the night hours whenever possible. During that time our website, our Call Centre and the kiosks and counters at the airport remain at your service.

**20. Our names, texts and pictures**

The app, its texts, pictures, sounds and design, and the names and logos of Brevan, Quilora, BrevanClassic and BrevanReserve belong to us or to those who have allowed us to use them. So does our slogan, "Closer than you think." You may save and print whatever concerns your own trips, show it to anyone you like, and share pictures of the screen as long as they hold no personal information of others. Any other use needs our written consent. If you send us an idea or a suggestion, we may use it without owing you anything for it, and you remain free to use it yourself. If you believe that something in the app violates your rights, please write to the address at the end of these terms.

**21. No warranty**

WE TAKE GREAT CARE OF THE APP, BUT WE PROVIDE IT "AS IS" AND "AS AVAILABLE". AS FAR AS THE LAW ALLOWS, WE GIVE NO WARRANTY AND MAKE NO CONDITION, EXPRESS OR IMPLIED, THAT THE APP WILL ALWAYS BE AVAILABLE, FREE OF ERRORS OR FIT FOR A PARTICULAR PURPOSE, THAT IT WILL WORK ON EVERY DEVICE, OR THAT EVERYTHING IT SHOWS IS COMPLETE AND UP TO DATE AT EVERY MOMENT. THE APP IS NOT MADE FOR EMERGENCIES. IF YOU OR SOMEBODY ELSE IS IN DANGER, CALL THE LOCAL EMERGENCY NUMBER OR SPEAK TO THE NEAREST MEMBER OF OUR CREW OR OF THE AIRPORT STAFF.

**22. Limits of our liability**

AS FAR AS THE LAW ALLOWS, WE ARE NOT LIABLE FOR INDIRECT LOSSES THAT ARISE FROM USING THE APP OR FROM NOT BEING ABLE TO USE IT, SUCH AS LOST PROFIT, LOST BUSINESS OR LOST DATA. FOR ALL OTHER LOSSES THAT ARISE FROM THE APP ITSELF, OUR LIABILITY IS LIMITED TO THE AMOUNT THAT YOU PAID THROUGH THE APP IN THE TWELVE MONTHS BEFORE THE LOSS, OR TO 100 CANADIAN DOLLARS IF THAT IS MORE. THESE LIMITS DO NOT APPLY TO DEATH OR INJURY, TO FRAUD, TO WHAT WE DO ON PURPOSE OR WITH GROSS NEGLIGENCE, OR TO OUR OBLIGATIONS TO YOU AS YOUR AIRLINE.

**23. Claims by others**

IF YOU BREAK THESE TERMS ON PURPOSE OR THROUGH SERIOUS CARELESSNESS AND SOMEBODY ELSE MAKES A CLAIM AGAINST US BECAUSE OF IT, YOU AGREE TO REPAY US WHAT THE CLAIM REASONABLY COSTS US, LEGAL FEES INCLUDED. WE WILL TELL YOU ABOUT SUCH A CLAIM WITHOUT DELAY, GIVE YOU THE CHANCE TO ANSWER IT, AND SETTLE IT ONLY AFTER WE HAVE HEARD YOU. THIS SECTION DOES NOT APPLY TO YOU WHERE CONSUMER PROTECTION LAW, FOR EXAMPLE THAT OF QUEBEC, RULES IT OUT.

**24. Your rights under the law**

NOTHING IN THESE TERMS TAKES AWAY A RIGHT THAT THE LAW GIVES YOU AND THAT NO AGREEMENT CAN REMOVE. THESE TERMS ARE GOVERNED BY THE LAWS OF ONTARIO AND THE LAWS OF CANADA THAT APPLY THERE. IF YOU ARE A CONSUMER, YOU ALSO KEEP THE PROTECTION OF THE LAW OF THE PROVINCE, TERRITORY OR COUNTRY WHERE YOU LIVE, AND YOU MAY BRING A CLAIM BEFORE ITS COURTS. IF ONE SECTION OF THESE TERMS TURNS OUT TO BE INVALID, THE OTHERS REMAIN IN FORCE. IF WE DO NOT INSIST ON A RIGHT ONCE, WE HAVE NOT GIVEN IT UP.

**25. The app and your flight**

THESE TERMS COVER THE APP ONLY. YOUR FLIGHTS, YOUR BAGGAGE AND OUR OBLIGATIONS TO YOU AS A PASSENGER ARE GOVERNED BY OUR CONDITIONS OF CARRIAGE, BY OUR TARIFF, BY THE AIR PASSENGER PROTECTION REGULATIONS OF CANADA AND BY INTERNATIONAL CONVENTIONS ON CARRIAGE BY AIR. WHERE THE APP OR THESE TERMS SAY SOMETHING ELSE, THOSE RULES APPLY. ON FLIGHTS OPERATED BY A PARTNER AIRLINE, ITS RULES ON CHECK-IN, BAGGAGE AND SEATS MAY DIFFER FROM OURS; THE APP TELLS YOU WHO OPERATES YOUR FLIGHT.

**26. How to reach us**

**By telephone**: our Call Centre is there for you every day at {{phone.callCentre}}. Please have your confirmation number ready.
**Online**: answers to frequent questions, forms for claims and our other contact details are on our [help and contact page](https://{{host.airline}}/en-ca/customer-service/help-contact).
**By mail**: for anything that concerns these terms or your personal information, write to Marianne Tessier, Privacy Officer, Brevan Airlines Inc., 400 Harbour Field Road, Toronto, Ontario M5V 0X0. She will answer you within 30 days.`;

/**
 * Each item has to begin at the left margin, because a template literal keeps leading spaces as
 * part of the text. The first item follows the opening backtick directly and the last ends at the
 * closing one, so there is no empty line at either end. A backtick or a dollar sign with an
 * opening brace in the wording would need a backslash before it. Section 12 of the terms also says
 * that credits are transferable and can be used until the date shown, so a change to those rules
 * has to be made in both texts.
 */
const TRAVEL_CREDIT = `- You can use a travel credit more than once, until its full value has been used, or transfer it to someone else.
- If your booking was in your Quilora account when it was cancelled, the credit is kept under your Quilora number. Otherwise, you will find it with the confirmation number of the cancelled trip.
- To use the credit, book on [our website](https://{{host.airline}}/en-ca) and choose it as your way to pay.
- Please use it before the expiry date shown with it. If your new trip costs more, pay the difference with [another payment option](https://{{host.airline}}/en-ca/book-travel/our-fares-and-fees/payment-options).
- Travel credits cannot be exchanged for cash, unless the law gives you a right to a refund.`;

/**
 * The breaks are converted once, when the module is loaded. JavaScript reads a line break inside a
 * template literal as a single \n even if the source file is saved with \r\n, so the replacement
 * cannot double the \r. A blank line between two paragraphs, which is \n\n, becomes \r\n\r\n, and
 * the five items on travel credits, with four breaks between them, gain four \r characters. Code
 * that splits or compares these texts must expect \r\n. The titles have no breaks and are passed
 * on as they are.
 */
export const appTerms = {
  'appTerms.title': 'App Terms & Conditions',
  'appTerms.terms': TERMS.replaceAll('\n', '\r\n'),
  'travelCreditInformation.title': 'Travel credit information',
  'travelCreditInformation.content': TRAVEL_CREDIT.replaceAll('\n', '\r\n'),
};
