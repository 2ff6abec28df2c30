/*
 * Provides the Swedish wording for asking a customer how much sustainability should weigh in the
 * recommended portfolio. `esgStart` explains the subject and offers yes or no, where yes means
 * accepting a smaller choice of products. The other three groups each hold a question, an
 * explanation and graded answers, covering the EU taxonomy, the SFDR and principal adverse
 * impacts. The answers are whole sentences the customer agrees to, so changing one changes what
 * the customer states, not just a label. No text here takes a placeholder, and the test therefore
 * expects none in the Finnish counterparts.
 */
import type * as finnish from '../../fi/questions/sustainability';

/**
 * The answer keys differ between the groups and cannot be shared blindly. The lowest grade is
 * `notImportant` in `esgEnvironment` but `not-important` in the other two, and
 * `esgHarmfulEmissionEffects` has three grades, without `some-what-important`. In the two groups
 * about shares of the portfolio the grades turn on one half: `some-what-important` is content with
 * less than half, `important` wants more than half but gives way to less for a wider choice, and
 * `very-important` wants the portfolio to consist mainly of such investments. A customer content
 * with 30 percent thus fits the first of these, so keep "mindre än" and "mer än" apart when
 * editing.
 */
export const sustainability: typeof finnish.sustainability = {
  esgStart: {
    question: 'ESG-hållbarhetsfaktorer',
    boxtext1:
      'Kovra följer principerna för ansvarsfull placering i sin placeringsverksamhet. Ansvarsfull placering innebär att faktorer som gäller miljö, samhälle och god förvaltningssed beaktas när placeringsbesluten fattas.',
    boxtext2:
      'Vill du ställa mer specifika villkor för hur hållbarhetsfaktorerna ska beaktas i dina placeringar? Observera att urvalet av produkter som vi kan erbjuda dig minskar om höga hållbarhetskrav ställs som villkor. ',
    'pdf-title': 'Du kan läsa mer om ESG-hållbarhetsfaktorerna via länken nedan.',
    yes: 'Ja. Jag förstår att urvalet av placeringsprodukter och placeringstjänster som jag kan erbjudas minskar om jag ställer höga hållbarhetskrav.',
    no: 'Nej. Jag vill att Kovras hela urval av placeringsprodukter och placeringstjänster ska finnas till mitt förfogande.',
  },
  esgEnvironment: {
    question:
      'Hur viktigt är det för dig att mer än hälften av den rekommenderade placeringsportföljen består av miljömässigt hållbara placeringar (enligt EU-taxonomin)?',
    info: 'Med miljömässigt hållbara placeringar avses placeringar som främjar de sex miljömålen i EU-taxonomin: begränsning av klimatförändringarna, anpassning till klimatförändringarna, hållbar användning och skydd av vatten och marina resurser, omställning till en cirkulär ekonomi, förebyggande och begränsning av miljöföroreningar samt skydd och återställande av biologisk mångfald och ekosystem.',
    notImportant:
      'Inte så viktigt. Den rekommenderade portföljen behöver inte nödvändigtvis innehålla placeringar enligt EU-taxonomin.',
    'some-what-important':
      'Ganska viktigt. För mig räcker det emellertid att mindre än hälften av den rekommenderade portföljen består av placeringar enligt EU-taxonomin.',
    important:
      'Viktigt. Jag önskar att mer än hälften av den rekommenderade portföljen ska bestå av placeringar enligt EU-taxonomin, men för att få tillgång till ett bredare produktsortiment anpassar jag mina hållbarhetspreferenser från mer än hälften av portföljen till mindre än hälften.',
    'very-important':
      'Mycket viktigt. Jag önskar att den rekommenderade portföljen huvudsakligen ska bestå av placeringar enligt EU-taxonomin.',
  },
  esgSfdr: {
    question:
      'Hur viktigt är det för dig att mer än hälften av den rekommenderade placeringsportföljen består av hållbara placeringar som främjar miljö- eller samhällsrelaterade mål (enligt SFDR:s definition)?',
    info: 'Med SFDR (Sustainable finance disclosure regulation) avses placeringar som främjar miljö- eller samhällsrelaterade mål enligt den definition av SFDR som finns i förordningen om hållbarhetsrelaterade upplysningar.',
    'not-important':
      'Inte så viktigt. Den rekommenderade portföljen behöver inte nödvändigtvis innehålla placeringar enligt SFDR.',
    'some-what-important':
      'Ganska viktigt. För mig räcker det emellertid att mindre än hälften av den rekommenderade portföljen består av placeringar enligt SFDR.',
    important:
      'Viktigt. Jag önskar att mer än hälften av den rekommenderade portföljen ska bestå av placeringar enligt SFDR, men för att få tillgång till ett bredare produktsortiment anpassar jag mina hållbarhetspreferenser från mer än hälften av portföljen till mindre än hälften. ',
    'very-important':
      'Mycket viktigt. Jag önskar att den rekommenderade portföljen huvudsakligen ska bestå av placeringar enligt SFDR.',
  },
  esgHarmfulEmissionEffects: {
    question:
      'Hur viktigt är det för dig att de huvudsakliga negativa hållbarhetseffekterna beaktas i den rekommenderade placeringsportföljen?',
    info: 'Placeringar kan ha både positiva och negativa hållbarhetseffekter. Genom att beakta de huvudsakliga negativa hållbarhetseffekterna strävar man efter att förstå vilka negativa effekter placeringarna har på miljön och samhället.',
    'not-important':
      'Inte så viktigt. De huvudsakliga negativa hållbarhetseffekterna behöver inte nödvändigtvis beaktas i rekommendationen.',
    important:
      'Viktigt. Jag önskar att de huvudsakliga negativa hållbarhetseffekterna beaktas i rekommendationen, men för att få tillgång till ett bredare produktsortiment är jag beredd att anpassa mina hållbarhetspreferenser så att effekterna inte behöver beaktas.',
    'very-important':
      'Mycket viktigt. Jag önskar att de huvudsakliga negativa hållbarhetseffekterna beaktas i rekommendationen.',
  },
};
