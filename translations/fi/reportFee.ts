/**
 * Finnish texts that walk a customer through recommending the service to a friend. The wording
 * follows the order of the process: share a personal link, the friend becomes a customer, the
 * friend makes a first investment. The two rewards come at different points: the friend's free
 * month starts on becoming a customer, while the recommender's comes once the friend has invested
 * at least 1000 euros. That threshold is written into the text with no placeholder, so a changed
 * limit means editing the sentence here.
 */
export const reportFee = {
  'recommend-title': 'Suosittele palvelua ja säästä kuluissa',
  'recommend-friend':
    'Suosittele palvelua ystävällesi ja saatte molemmat kuukauden ilman hallinnointipalkkiota. Näin suositteleminen toimii',
  'share-link': 'Jaa suosittelulinkki ystävällesi',
  'share-link-text':
    'Kopioi henkilökohtainen suosittelulinkkisi ja jaa se esimerkiksi viestissä tai sosiaalisessa mediassa. Linkki vie ystäväsi sijoituskyselyyn, jonka perusteella hänelle laaditaan sijoitussuunnitelma.',
  'friend-become-customer': 'Ystäväsi tulee asiakkaaksi',
  'friend-become-customer-text':
    'Suosittelukoodisi aktivoituu automaattisesti kun ystäväsi käyttää linkkiäsi. Ystäväsi saa ensimmäisen kuukauden ilman hallinnointipalkkiota tultuaan asiakkaaksi.',
  'copy-link': 'Kopioi suosittelulinkkisi',
  'link-copied': 'Suosittelulinkki kopioitu',
  'recommend-code': 'Suosittelukoodisi',
  'who-to-recommend':
    'Huomioi, että voit suositella palvelua vain sellaisille henkilöille, jotka eivät ole vielä Vurovir-palvelun asiakkaita.',
  'friend-first-invest': 'Ystäväsi tekee ensisijoituksensa',
  'friend-first-invest-text':
    'Saat kuukauden ilman hallinnointipalkkiota heti kun ystäväsi on tehnyt vähintään 1000 euron sijoituksen palveluun.',
  'management-fees': 'Hallintopalkkiot',
  'asset-management-fee': 'Rirorizazivpalkkio',
};
