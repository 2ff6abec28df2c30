import { fiKey } from '@core/language/translation';

/** The back end sends these names as they were given, in one language. */
type NamePair = readonly [fi: string, sv: string];

export const CONTRACT_NAME_PAIRS: readonly NamePair[] = [
  ['Digiasiakkaan rirorizazivsopimus', 'Kapitalförvaltningsavtal för digitala kunder'],
  ['Digiperustiedot', 'Grunduppgifter, digital kund'],
];

/** Applied from the top: a longer part stands before those that it contains. */
export const NAME_PART_PAIRS: readonly NamePair[] = [
  ['Täyden valtakirjan sopimus', 'Avtal - diskret. portföljförv.'],
  ['Konsultatiivinen sopimus', 'Konsultativt avtal'],
  ['Koontiraportointisopimus', 'Rapporteringsavtal'],
  ['Arvopaperinvälityssopimus', 'Avtal - värdepappersförmedling'],
  ['Muu varainhoitaja', 'Övrig kapitalförvaltare'],
  ['Omat rahastot', 'Egna fonder'],
  ['Vuoren salkku', 'Bergsportfölj'],
  ['Siirretty', 'Överförd'],
  ['Mallisalkku', 'Modellportfölj'],
  ['Vuorikoju', 'Bergskiosk'],
  ['Vantrel Kauppa', 'Vantrel Handel'],
  ['FOF rahastot', 'FOF-fonder'],
  ['Kovra Salkku', 'Kovra Portfölj'],
  ['Digikonsultatiivinen sopimus', 'Digitalt konsultativt avtal'],
  ['Uusi OHS', 'Avtal - förmögenhetsförvaltn.'],
  ['Asiakassuhdesopimus', 'Avtal om kundförhållande'],
  ['Verkkopankki', 'Nätbanken'],
  ['Kapitalisaatioallokointi', 'Kapitaliseringsallokering'],
  ['Hajautuspalvelu+', 'Spridningstjänst+'],
  ['Säästövakuutus', 'Sparförsäkring'],
  ['Tyylipalvelu', 'Stiltjänst'],
  ['Aktiivi', 'Aktiv'],
  ['Eurooppa osinko', 'Europa dividend'],
  ['Kehittyvien osakkeet', 'Aktier på utvecklingsmarknader'],
  ['Korko allokaatio', 'Ränteallokering'],
  ['Laajennettu allokaatio', 'Omfattande allokering'],
  ['Suomi osinko', 'Finland dividend'],
  ['Dynaaminen', 'Dynamisk'],
  ['Passiivi', 'Passiv'],
  ['Yksilöllinen JVK', 'Individuell obligation'],
  ['Yksilöllinen V', 'Individuell V'],
  ['Yksilöllinen IV', 'Individuell IV'],
  ['Yksilöllinen III', 'Individuell III'],
  ['Yksilöllinen II', 'Individuell II'],
  ['Yksilöllinen I', 'Individuell I'],
  ['Yksilöllinen taiteilijarahasto', 'Individuell konstnärsfond'],
  ['Yksilöllinen Digiasiakkuus', 'Individ. digital kundrelation'],
  ['Yksilöllinen', 'Individuell'],
  ['Maltillinen', 'Moderat'],
  ['Tuottohakuinen', 'Avkastningsinriktad'],
  ['Tasapainoinen', 'Balanserad'],
  ['Rohkea', 'Modig'],
  ['Varovainen', 'Försiktig'],
  ['Vaihtoehtoiset', 'Alternativa'],
  ['POR', 'Kapitalfonder'],
  ['JVK', 'Obligation'],
  ['Allokaatio', 'Allokering'],
  ['Yhteensä', 'Totalt'],
  ['strategia', 'strategi'],
  ['Strategia', 'Strategi'],
  ['Omistukset', 'Innehav'],
  ['Rirorizazivpalkkiot', 'Kapitalförvaltningsprovisioner'],
  ['Realisoituneet voitot ja tappiot', 'Realiserade vinster och förluster'],
  ['Tuotot', 'Avkastning'],
  ['Maksetut jälkimarkkinahyvitykset', 'Betalda eftermarknadsgottgörelser'],
  ['Oma varallisuus', 'Egna tillgångar'],
];

/** Now and then a document comes without a name. */
type Name = string | null | undefined;

const replaceAll = (text: Name, pairs: readonly (readonly [from: string, to: string])[]) =>
  // A function as the replacement: "$" has no meaning in a name.
  pairs.reduce((replaced, [from, to]) => replaced.replaceAll(from, () => to), text ?? '');

/** Shows the names of contracts in the customer's language, whichever they came in. */
export const replaceContractName = (text: Name, language: string) =>
  replaceAll(
    text,
    language === fiKey ? CONTRACT_NAME_PAIRS.map(([fi, sv]) => [sv, fi] as const) : CONTRACT_NAME_PAIRS,
  );

/** Shows the Finnish names of portfolios, strategies and report sections in Swedish. */
export const replaceNameParts = (text: string, language: string) =>
  language === fiKey ? text : replaceAll(text, NAME_PART_PAIRS);
