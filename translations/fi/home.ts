/**
 * Holds the Finnish texts of the home view as one flat object, from greetings and first-investment
 * prompts to notices about money received or an identity document running out. Tokens in double
 * braces stay literal here, so the code that shows a text has to fill them: {{value}} is the
 * amount still lacking from the minimum investment, and {{date}} is the expiry day in both
 * identity document texts.
 */
export const home = {
  'action-box-update': 'Päivitä tiedot',
  'contract-update-text': 'Tuntemistietosi on päivitettävä. Siihen menee vain muutama minuutti.',
  'notification-box-title': 'Hupsis!',
  'notification-box-body':
    'Olet sijoittanut alle minimisumman. Sinulta puuttuu vielä {{value}} salkun minimisijoituksesta. Aloitamme kaupankäynnin heti kun tarvittava summa on salkussasi.',
  'notification-box-good-news-title': 'Hyviä uutisia!',
  'notification-box-good-news-body':
    'Sijoituksesi on vastaanotettu. Rahasi sijoitetaan muutaman päivän sisällä.',
  'greeting-text': 'Tervetuloa',
  'identity-card-update-expired': 'Henkilöllisyystodistuksesi voimassaolo on vanhentunut {{date}}.',
  'identity-card-update-going-to-expire': 'Henkilöllisyystodistuksesi voimassaolo on vanhenemassa {{date}}.',
  'impact-box-is-digi': 'Kasvata salkkusi impaktia lisäsijoituksella',
  'impact-box-non-digi': 'Tutustu salkkusi impakti-sijoituksiin',
  'first-invest': 'Tee ensimmäinen sijoituksesi, tai aloita kuukausisijoittaminen',
  'push-notifications': 'Push-ilmoitukset',
  'push-content': 'Saat tiedon esimerkiksi merkittävistä muutoksista salkussasi.',
  'welcome-first-invest': 'Tervetuloa! Voit tehdä ensimmäisen sijoituksen koska tahansa.',
  welcome: 'Tervetuloa!',
};
