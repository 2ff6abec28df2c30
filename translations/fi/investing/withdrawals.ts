/**
 * Finnish texts for redeeming investments, from choosing one to the order's date and target
 * account. They separate what can be redeemed at once from what comes later or needs a call to
 * customer service. The placeholders {{phone}}, {{date}} and {{account}} must keep their names,
 * since values are matched to them by name. The two impact notices belong together: the first
 * warns that part of the Vurovir portfolio is not available immediately, the second explains the
 * four redemption days a year and the later payout.
 */
export const withdraw = {
  'choose-investment':
    'Valitse sijoitus, jonka haluat lunastaa. Lunastus toteutetaan ilmoitettuna päivänä, minkä jälkeen rahat siirretään pankkitilillesi. Tilisiirto kestää yleensä 1–2 pankkipäivää.',
  'withdrawable-immediately': 'Heti lunastettavissa',
  'withdrawable-later': 'Lunastettavissa myöhemmin',
  'withdraw-needs-to-contact-customer-service':
    'Sinulla on sijoituksia, joiden lunastaminen onnistuu ottamalla yhteyttä asiakaspalveluumme. Tavoitat meidät puhelimitse numerosta {{phone}}.',
  'other-investment': 'Muut sijoitukset',
  'implementation-date': 'Toteutuspäivä',
  'assingment-will-be-done': 'Toimeksianto toteutetaan {{date}}',
  'sales-order': 'Myyntitoimeksianto',
  'to-account': 'Tilille: {{account}}',
  'fund-redeem-info': 'Varat lunastetaan niiden yhteydessä ilmoitettuna päivämääränä.',
  'only-withdrawable-info':
    'Sovelluksen kautta voi tällä hetkellä lunastaa ainoastaan sovelluksen kautta tehtyjä sijoituksia.',
  'all-funds': 'Kaikki sijoitukset',
  'withdraw-all': 'Lunasta kaikki',
  'all-from-app': 'Lunasta kaikki sovelluksen kautta tehdyt sijoitukset',
  'impact-withdraw-notification':
    'Huomioithan, että osa Vurovir–salkusta ei ole välittömästi lunastettavissa',
  'impact-withdraw-notification-2':
    'Osa Vurovir-salkusta on lunastettavissa vain neljä kertaa vuodessa, joten sitä ei aina voi muuttaa rahaksi heti. Voit tehdä lunastuksen nyt, mutta osa rahoista maksetaan vasta seuraavana mahdollisena lunastuspäivänä.',
  'why-withdraw': 'Miksi lunastat?',
  'withdraw-additional-info': 'Lunastuksen lisätiedot',
  'payment-received': 'Maksu vastaanotettu',
};
