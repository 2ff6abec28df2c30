/**
 * Holds Finnish wording for updating customer details, completing the investor profile, opening a
 * fund portfolio and confirming a contract by text message. The groups are independent plain
 * objects, so a line needed in two of them is written twice. In this first group `{{phone}}` is
 * replaced by the number the confirmation code was sent to, and has to be passed at lookup.
 */
export const basicInfoUpdate = {
  title: 'Perustietojen päivitys',
  'portfolio-proposal': 'Salkkuehdotus',
  'portfolio-proposal-text':
    'Tässä salkkuehdotus, joka perustuu antamiisi vastauksiin. Voit halutessasi muuttaa salkun koostumusta määritetyn vaihteluvälin puitteissa.',
  'update-yearly':
    'Sopimuksen perustiedot on päivitettävä vuosittain. Päivittämiseen menee vain muutama minuutti.',
  'confirm-update': 'Vahvista tietojen päivitys',
  'confirm-update-description':
    'Sinulle on lähetetty varmistuskoodi tekstiviestillä numeroon {{phone}}. Vahvista tietojen päivitys syöttämällä koodi.',
  'thanks-title': 'Kiitos, tiedot päivitetty!',
  'after-update': 'Mahdolliset muutokset salkussa näkyvät sovelluksessa muutaman päivän sisällä.',
};

/**
 * The two reasons are meant to be read in order: first that the law requires current details and
 * that some are filled in beforehand, then that the customer should check them and correct what
 * has changed.
 */
export const updateBasicInfo = {
  title: 'Päivitä perustiedot',
  'update-needed':
    'Sovelluksen käyttö on estetty, kunnes tiedot on päivitetty. Päivittämiseen menee vain muutama minuutti.',
  'update-reason-1':
    'Laki edellyttää, että Kovra pitää asiakkaidensa tuntemistiedot ajan tasalla. Tarkista ja täydennä tässä yhteystietosi ja tuntemistietosi. Osa tiedoista on täytetty valmiiksi asiakasrekisteristä.',
  'update-reason-2':
    'Päivittäminen vie vain hetken. Tarkista tiedot huolellisesti ja päivitä muuttuneet kohdat.',
  'finnish-later': 'Viimeistelen myöhemmin',
};

/**
 * `instruction-2` is word for word the same as in `openConsultative`, so a change to what is free
 * of charge belongs in both. This group has three instructions and that one two; code that steps
 * through them cannot assume one count for both.
 */
export const investProfileCompleting = {
  title: 'Sijoitusprofiilin viimeistely',
  description:
    'Sijoittajaprofiilisi on viimeisteltävä, ennen kuin voit sijoittaa tai lunastaa. Kysymysten jälkeen sinulle luodaan sopimus ja voit aloittaa sijoittamisen.',
  'instruction-1': 'Jatkossa saat palvelussamme myös sijoitusneuvontaa, mutta teet sijoituspäätöksesi itse',
  'instruction-2': 'Rahastojen lunastaminen ja merkitseminen on digitaalisessa palvelussamme maksutonta',
  'instruction-3':
    'Voidaksesi tehdä lisäsijoituksia ja lunastuksia, tulee sinun viimeistellä sijoittajaprofiilisi ja sopimuksesi',
};

/**
 * The description promises an order of events: questions, then a separate consultative contract,
 * then investing. It has to be reworded if that flow changes.
 */
export const openConsultative = {
  title: 'Rahastosalkun avaaminen',
  description:
    'Palvelussa voit sijoittaa rahastoihimme. Kysymysten jälkeen sinulle luodaan erillinen konsultatiivinen sopimus ja voit aloittaa sijoittamisen.',
  'instruction-1':
    'Annamme sinulle sijoitusneuvontaa rahastosijoituksiisi liittyen, mutta teet sijoituspäätöksesi itse',
  'instruction-2': 'Rahastojen lunastaminen ja merkitseminen on digitaalisessa palvelussamme maksutonta',
};

/**
 * The failure text names two limits, 10 wrong codes or more than 5 minutes. They are wording and
 * enforce nothing, so they must be kept equal to the limits that the confirmation really applies.
 * The order types are in lower case, to be used as words within a line.
 */
export const contract = {
  'confirm-text':
    'Sopimuksen päivitys vahvistetaan tekstiviestillä. Sopimuksen tiedot löytyvät vahvistamisen jälkeen Omat tiedot -sivulta.',
  'failed-confirmation-title': 'Vahvistus ei onnistu',
  'failed-confirmation-description':
    'Olet syöttänyt 10 kertaa väärän varmistuskoodin tai koodin syöttämisessä on kestänyt yli 5 minuuttia. Turvallisyyssyistä emme voi vahvistaa tietojen päivitystä. Voit yrittää hetken kuluttua uudelleen.',
  'order-type-buy': 'osto',
  'order-type-sell': 'myynti',
};
