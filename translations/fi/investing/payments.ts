/**
 * Holds the Finnish texts for paying in, monthly saving and confirming an order, along with some
 * that withdrawals share. 'portfolio-after-one-time' is put together from parts: {{action}} takes
 * the genitive 'investment-action' or 'withdraw-action', and {{empty}} touches the word before it,
 * so a filled value must bring its own leading space. With {{empty}} blank and the investment
 * action, it reads "Salkkusi sijoituksen jälkeen". {{paymentDay}} must be a bare number because
 * the ordinal full stop is already in the text: 15 gives "Kuukauden 15. päivä". The 1 000 €
 * threshold in 'invest-remark' is typed in twice, with no token, so both figures must change
 * together.
 */
export const invest = {
  title: 'Lisäsijoitus valitse salkku',
  description:
    'Sinulla on sekä automaattisesti hoidettu {{name}} että rahastosalkku, johon liittyvät sijoituspäätökset teet itse.',
  'desc-choose': 'Valitse kumpaan salkkuun haluat sijoittaa.',
  'funds-title': 'Suosituimmat rahastot',
  'funds-similar':
    'Sijoittajat, joilla on samankaltainen salkku kuin sinulla, ovat sijoittaneet seuraaviin rahastoihin:',
  'funds-popular': 'Suosittu rahasto',
  'fund-investable': 'MERKITTÄVISSÄ',
  'previous-in-progress':
    'Salkkuasi vielä käsitellään, etkä voi tällä hetkellä tehdä uusia sijoituksia tai lunastuksia ennen kuin asia on käsitelty.',
  'bank-transaction': 'Tilisiirto',
  'making-invest': 'Olet tekemässä sijoituksen. Voit tehdä tilisiirron alla olevilla tiedoilla.',
  'online-payment': 'Verkkomaksu',
  'other-payment-types': 'Muut maksutavat',
  'payment-done-text': 'Rahasi sijoitetaan automaattisesti kun ne saapuvat sijoitustilillesi.',
  'payment-done-title': 'Tilisiirto tehty',
  'monthly-invest-done-title': 'Kuukausisäästö on asetettu',
  'recurring-text': 'Olen asettanut toistuvan maksun',
  'monthly-payment-text':
    'Olet tekemässä kuukausisijoitusta. Jatka alla olevien ohjeiden mukaisesti ja aseta toistuva maksu omassa verkkopankissasi.',
  'bank-transaction-payment-info': 'Tilisiirron maksutiedot',
  'bank-transaction-payment-info-desc':
    'Maksutiedot tilinsiirtoa varten. Määritä verkkopankissasi sinulle sopiva eräpäivä jolloin haluat, että varat siirtyvät sijoitustilillesi.',
  'online-payment-desc':
    'Siirry omaan verkkopankkiisi ja aseta siellä toistuva maksu. Muista palata takasin palveluun.',
  'online-payment-info':
    'Huomioithan, että joidenkin pankkien mobiilisovelluksilla ei voida asettaa toistuvia maksuja, vaan ne pitää asettaa verkkopankissa.',
  'finalize-payment': 'Viimeistely',
  'finalize-payment-desc':
    'Kun olet asettanut toistuvan maksun voit siirtyä eteenpäin tarkistelemaan kuukausisäästöjäsi.',
  'monthly-invest-desc':
    'Tiesitkö, että paras tapa sijoittaa on kuukausisäästäminen? Yli puolet asiakkaistamme kartuttavat varallisuuttaan kuukausisäästämällä.',
  'sum-title': 'Sijoitettava summa',
  'monthly-info':
    'Kuukausisäästäjänä et sitoudu mihinkään. Sinä päätät itse koska, miten ja kuinka paljon haluat sijoitustilillesi säästää.',
  'confirm-transaction': 'Vahvista toimeksianto',
  'confirm-transaction-info':
    'Nähdäksesi tilisiirron maksutiedot, on sinun vahvistettava tuleva toimeksianto. Sinulle on lähetetty vahvistuskoodi tekstiviestillä numeroon {{phone}}.',
  'new-confirmation-number': 'Uusi varmistuskoodi lähetetty numeroon {{phone}}.',
  'new-confirmation': 'Uusi varmistuskoodi lähetetty numeroosi',
  'send-new-code': 'Lähetä uusi varmistuskoodi',
  'change-phone': 'Voit vaihtaa puhelinnumeron pankkitunnuksilla omat tiedot sivulta.',
  'confirmation-sent-desc':
    'Sinulle on lähetetty varmistuskoodi tekstiviestillä numeroon {{phone}}. Vahvista toimeksianto syöttämällä koodi.',
  'one-time-or-monthly': 'Haluatko tehdä kertasijoituksen vai aloittaa kuukausisijoittamisen?',
  sum: 'Sijoitussumma',
  'copy-virtual-barcode': 'Kopioi virtuaalinen viivakoodi',
  'recipient-account-number': 'Vastaanottajan tilinumero',
  recipient: 'Vastaanottaja',
  reference: 'Viitenumero',
  investment: 'Sijoitus',
  'portfolio-after-one-time': 'Salkkusi{{empty}} {{action}} jälkeen',
  'is-empty': 'on tyhjä',
  'withdraw-action': 'lunastuksen',
  'investment-action': 'sijoituksen',
  'payment-target': 'Kohde',
  'only-payment-agreement': 'Verkkomaksulla hyväksyt rahastotoimeksiannon.',
  'after-transaction-done-info': 'Rahat siirretään tilillesi toimeksiannon toteuduttua.',
  'assignment-received': 'Kiitos, toimeksianto vastaanotettu!',
  'monthly-saving-started': 'Kuukausisäästö aloitettu',
  'end-monthly-saving-plan-question': 'Oletko varma, että haluat lopettaa kuukausisäästämisen?',
  'monthly-saving-plan-ended': 'Kuukausisäästö lopetettu',
  'activate-monthly-saving-plan-again': 'Voit halutessasi ottaa kuukausisäästön takaisin käyttöön.',
  'payment-info':
    'Olet tekemässä {{amount}} sijoituksen rahastoon {{fund}}. Aseta maksu verkkopankissasi alla olevilla tiedoilla. Voit muuttaa ja tarkastella tilisiirron maksutietoja omien tietojen sopimusten alta',
  'monthly-payment-info':
    'Olet tekemässä kuukausisijoituksen. Aseta maksu verkkopankissasi toistuvaksi alla olevilla tiedoilla. Varat veloitetaan sijoitustilitä automaattisesti kuun {{paymentDay}}. päivänä. Voit muuttaa ja tarkastella tilisiirron maksutietoja omien tietojen sopimusten alta.',
  'monthly-payment-info-desc':
    'Kun olet asettanut maksun verkopankissasi pääset tarkastelemaan kuukausimaksujasi alla olevalla napilla.',
  'debit-date': 'Veloituspäivä',
  'debit-date-question': 'Minä kuukauden päivänä haluat, että rahastotoimeksianto toteutetaan?',
  'monthly-saving-assignment': 'Kuukausisäästötoimeksianto',
  'monthly-saving-stop-info':
    'Voit lopettaa kuukausisäästön milloin vain, eikä haittaa jos kuukausittaiset maksut jäävät toisinaan väliin.',
  'assignment-info': 'Toimeksiannon tiedot',
  'invest-target': 'Sijoituskohde',
  'monthly-saving-sum': 'Kuukausisijoitusssumma',
  'chosen-debit-date': 'Valittu eräpäivä',
  'months-day': 'Kuukauden {{paymentDay}}. päivä',
  'monthly-saving-plan-assignment-ended': 'Kuukausisäästötoimeksianto on lopetettu.',
  'choose-portfolio': 'Valitse salkku, josta haluat tehdä lunastuksen',
  'choose-either-portfolio': 'Valitse kummasta salkusta haluat lunastaa.',
  'fund-portfolio': 'Rahastosalkku',
  'assignment-in-process': 'Toimeksiantoa käsitellään',
  'cant-create-assignment':
    'Et voi tehdä uutta toimeksiantoa ennen kuin edellinen on käsitelty. Jos haluat tehdä muutoksia, ota yhteyttä asiakaspalveluumme.',
  'invest-asap': 'Sijoitamme rahasi niin pian kuin mahdollista.',
  'invest-in-3-days': 'Sijoitamme rahasi niin pian kuin mahdollista, normaalisti 1–3 pankkipäivän kuluessa.',
  'invest-remark':
    'Huomioithan, että varat sijoitetaan sijoitussuunnitelman mukaisesti vasta, kun salkussasi on vähintään 1 000 €. Voit maksaa salkkuun myös pienempiä summia, esimerkiksi kuukausittain, mutta ne näkyvät käteisenä, kunnes salkussasi on 1 000 €.',
};
