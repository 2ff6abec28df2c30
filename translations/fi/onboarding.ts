/**
 * Finnish texts for registering as a customer and making a first investment. Some entries are
 * fragments that depend on their order: 'change-phone-part1' and 'change-phone-part2' form one
 * sentence, and 'welcome-content-needs' ends in a colon before the items the user needs. 'your-id'
 * is in the genitive to fit that lead-in, so it reads wrongly alone.
 */
export const onboarding = {
  'change-phone-part1': 'Voit vaihtaa puhelinnumeron pankkitunnuksilla',
  'change-phone-part2': 'omat tiedot sivulta.',
  'confirm-leave-onboarding': 'Mikäli painat Lopeta, antamasi tiedot eivät tallennu.',
  'discount-code-use': 'Käytä',
  'discount-code': 'Kampanjakoodi',
  'further-clarification': 'Lisäselvityspyyntö',
  'further-clarification-content1':
    'Vastauksesi perusteella emme voi jatkaa rekisteröitymistä, sillä tarvitsemme lisäselvitystä kyseisen viranomaisvaatimuksen osalta.',
  'further-clarification-content2':
    'Ole yhteydessä asiakaspalveluun asian edistämiseksi. Asiakaspalvelumme on auki arkisin klo 9-16.',
  'payment-sum-title': 'Nyt voit aloittaa sijoittamisen!',
  'payment-sum-content':
    'Voit jatkaa suoraan sijoittamalla varojasi, tai voit tehdä ensisijoituksen vasta myöhemmin. Kuukausisijoittamisen aloittaminen tapahtuu palvelussamme.',
  'welcome-content-title': 'Seuraavaksi sinulle luodaan tunnus ja rekisteröidytään palvelun käyttäjäksi',
  'welcome-content-needs': 'Rekisteröitymistä varten tarvitset:',
  'your-account-number': 'Tilinumerosi',
  'your-id': 'Henkilöllisyystodistuksen (passi tai kuvallinen henkilökortti)',
};

/**
 * `open` and 'email-info' break off where a phone number and an email address must follow.
 */
export const customerService = {
  open: 'Asiakaspalvelumme on avoinna arkisin klo 8–18 ja palvelee numerossa',
  'email-info': 'Sähköpostitse tavoitat meidät osoitteesta',
  call: 'Soita asiakaspalveluun',
  'send-email': 'Lähetä sähköpostia',
  'contact-customer-service': 'Ota yhteyttä asiakaspalveluumme',
};
