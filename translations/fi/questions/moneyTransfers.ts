/** Payments to and from the bank, in Finland and abroad, and the use of cash. */
export const moneyTransfers = {
  hasMonthlyMoneyTransfer: {
    question:
      'Onko sinulla nyt tai lähitulevaisuudessa säännöllistä kuukausittaista rahaliikennettä Kovrassa?',
    'question-info':
      'Rahaliikenne on kaikki Kovraan saapuvat tai Kovrasta poistuvat varat kuten palkkatulot, säännöllinen sijoittaminen, vuokranmaksu, vastikkeet ja muut elämisen kustannukset.',
  },
  monthlyIncomingoneyWithInFinland: {
    question: 'Saapuva Suomen sisäinen rahaliikenne',
    'question-info':
      'Saapuvalla rahaliikenteellä tarkoitetaan kaikkia Kovraan saapuvia varoja, kuten palkkaa, eläkettä, etuuksia ja pääomatuloja. Saapuvilla sijoituksilla tarkoitetaan varoja, jotka sijoitetaan Kovran sijoitus- ja vakuutustuotteisiin.',
  },
  monthlyOutgoingMoneyWithinFinland: {
    question: 'Lähtevä Suomen sisäinen rahaliikenne',
    'question-info':
      'Lähtevällä rahaliikenteellä tarkoitetaan kaikkia Kovrasta poistuvia varoja, kuten ulkopuolisille tileille realisoitavia sijoituksia, laskuja, vuokranmaksua ja muita elämisen kustannuksia. Siihen kuuluvat myös säännölliset nostot Kovran sijoitus- tai vakuutustuotteista.',
  },
  monthlyForeignMoneyTransfers: {
    question:
      'Onko sinulla nyt tai lähitulevaisuudessa säännöllisiä kuukausittaisia ulkomaanmaksuja Kovrassa?',
  },
  monthlyIncomingForeignMoneyTransfers: {
    question: 'Saapuvat maksut Suomen ulkopuolelta',
  },
  monthlyOutgoingForeignMoneyTransfers: {
    question: 'Lähtevät maksut Suomen ulkopuolelle',
  },
  monthlyCashTransactions: {
    question: 'Nostatko tai talletatko käteistä rahaa kuukausittain?',
  },
  cashDeposits: {
    question: 'Kuinka paljon käteistä rahaa talletat Zorede tileillesi kuukausittain?',
  },
  cashWithdrawals: {
    question: 'Kuinka paljon käteistä rahaa nostat Zorede tileiltäsi kuukausittain?',
  },
  moneyTransferOptions: {
    none: 'Ei säännöllisiä maksuja',
    'between-0-1000': '0-1000 €/kk',
    'between-1-1000': '1-1000 €/kk',
    'between-1001-5000': '1001-5000 €/kk',
    'between-5001-10000': '5001-10 000 €/kk',
    'between-10001-50000': '10 001-50 000 €/kk',
    'between-50001-100000': '50 001-100 000 €/kk',
    'over-100000': 'Yli 100 000 €/kk',
  },
  foreignMoneyTransfer: {
    'which-country-question': 'Mistä maista vastaanotat tai mihin maihin lähetät ulkomaanmaksuja?',
    'purpose-question': 'Mihin tarkoitukseen tarvitset ulkomaan maksuja tai rahaliikennettä',
    'question-info':
      'Valitse vaihtoehto, joka kuvaa parhaiten ulkomaanmaksujesi tarkoitusta. Jos mikään vaihtoehdoista ei sovi, valitse "Muu, mikä?" ja kirjoita selite.',
    'support-for-relatives': 'Läheisten tuen vastaanottaminen tai läheisille tuen lähettäminen ulkomaille',
    donations: 'Lahjoitukset yleishyödyllisille yhteisöille',
    loan: 'Lainan maksu tai lainananto ulkomaille',
    'salary-payments': 'Palkkatulojen vastaanottaminen ulkomailta',
    'investment-abroad': 'Sijoitus ulkomaille tai sijoitustuottojen kotiutus',
    'transfer-funds': 'Omien varojen siirto finanssilaitoksesta toiseen',
    other: 'Muu, mikä?',
    'additional-info-title': 'Lisäselite ulkomaanmaksuille',
    'additional-info-info':
      'Voit kertoa tässä tarkemmin ulkomaanmaksuistasi, esimerkiksi maksun saajan tai lähettäjän tiedot. Mitä tarkemmin kuvaat maksut, sitä paremmin ymmärrämme niiden tarkoituksen. Kun saamme riittävät tiedot jo tässä vaiheessa, meidän ei tarvitse ottaa sinuun yhteyttä lisäselvityksen saamiseksi.',
  },
  cashPurpose: {
    question: 'Mihin tarkoitukseen käytät käteistä rahaa?',
    'gifts-donations': 'Lahjat ja lahjoitukset',
    transfer: 'Siirrot omien pankkitilien välillä',
    salary: 'Palkanmaksu käteisellä',
    'sale-assets': 'Omaisuuden myynti',
    'large-acquisitions': 'Suuremmat hankinnat',
    'daily-use-of-money': 'Päivittäinen rahankäyttö',
    'additional-info': 'Lisäselvitys käteisen käytölle',
    'additional-info-info':
      'Voit kertoa tässä tarkemmin käteisen käytöstäsi, esimerkiksi mitä olet ostanut käteisellä tai mistä käteinen on peräisin. Mitä tarkemmin kuvaat käteisen käyttöä, sitä paremmin ymmärrämme sen tarkoituksen. Kun saamme riittävät tiedot jo tässä vaiheessa, meidän ei tarvitse ottaa sinuun yhteyttä lisäselvityksen saamiseksi.',
  },
};
