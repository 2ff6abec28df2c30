/*
 * Assembles the Swedish texts for the introduction to the impact portfolio: its benefits, figures,
 * investment plan, responsible share funds and the impact fund. Most of the wording is written in
 * place, while the entries for the impact fund's holdings, loans and development goals come from
 * six modules and are merged into one object. That merge happens when the module loads, and the
 * result is typed against the Finnish object. Unlike the Finnish import, these six are real
 * runtime imports.
 */
import type * as finnish from '../fi/impactIntro';
import { developmentGoals } from './impactIntro/developmentGoals';
import { energyHoldings } from './impactIntro/energyHoldings';
import { financeHoldings } from './impactIntro/financeHoldings';
import { industryHoldings } from './impactIntro/industryHoldings';
import { ownLoans } from './impactIntro/ownLoans';
import { propertyHoldings } from './impactIntro/propertyHoldings';

/**
 * Shared description for the four index funds under responsiblestocks. It has no heading of its
 * own; each explanation puts the fund's name and a line break before it, so an edit here changes
 * four texts at once.
 */
const indexFunds =
  'Ansvarsfulla indexfonder (ESG ETF) placerar endast i bolag som uppfyller stränga krav på ansvarsfullhet. Det innebär att bolagen i sin verksamhet beaktar sociala frågor och miljöfrågor. Undersökningar visar att sådana bolag på lång sikt har gett en bättre avkastning än andra bolag.';

/**
 * A \n divides a heading or figure from the text below it, so with 12 as the value,
 * infobox1.finnish becomes "12 %" on one line and the comparison on the next. The CO₂ key under
 * numbers contains the subscript character, and a lookup with a plain 2 finds nothing. In
 * impaktifund the six spreads put their entries at the same level as header and socialimpact. On a
 * duplicate key the later spread wins, so keys must be unique across those modules. The compiler's
 * check for unknown keys does not cover properties brought in by a spread.
 */
export const impactIntro: typeof finnish.impactIntro = {
  infobox1: {
    header: 'Impact',
    'change-to-impakti':
      'Genom att byta till Impact kan du minska de årliga koldioxidutsläppen med uppskattningsvis\n{{value}} kg CO₂\nvilket motsvarar t.ex.',
    flights: '{{value}}\nflygresor från Finland till Asien tur och retur',
    finnish: '{{value}} %\nav en enskild finländares årliga klimatavtryck',
    social: '{{value}}\nSocial effekt',
    'impakti-call-to-action-button': 'Börja placera i Impact-fonden',
  },
  infobox2: {
    header: 'Det finns tre fördelar med att byta till Impact-portföljen',
    economicprofit:
      'Ekonomisk nytta\nImpact-portföljen är brett diversifierad, och den har balanserats med hjälp av automatiska och intelligenta algoritmer. Du behöver inte avstå från en bra avkastning.',
    responsiblechoice:
      'Ett ansvarsfullt val\nUndersökningar visar att ansvarsfulla företag på lång sikt har gett en bättre avkastning än vanliga placeringar.',
    socialbenefit:
      'Social nytta\nPlaceringarna främjar aktivt lösningar på de största problemen i världen, t.ex. klimatförändringar och ojämlikhet.',
  },
  infobox3: {
    preheader: 'Impact-portföljen i siffror',
    header: 'På vilket sätt skiljer sig Impact-portföljen från min nuvarande portfölj?',
    description:
      'Impact-portföljen innehåller utöver Impact-fonden kostnadseffektiva indexfonder som uppfyller stränga krav på ansvarsfullhet och utgör portföljens stomme. Dina placeringar ger därmed mätbar nytta för miljön och samhället. I fråga om aktier innehåller din portfölj endast aktier i ansvarsfulla bolag.',
    compareportfolios: 'Jämför olika portföljer',
    numbers: {
      header: 'Impact-portföljen i siffror',
      price: '{{value}}% Kostnaderna för produkterna sammanlagt',
      responsible: 'Ett ansvarsfullt val\nPlacerar endast i ansvarsfulla bolag',
      'CO₂': '{{value}} t\nMindre CO₂-utsläpp på 20 år',
      YK: '{{value}}\nFN:s mål för hållbar utveckling',
    },
  },
  infobox5: {
    investmentplan: {
      preheader: 'Placeringsplan',
      header: 'Effektiv och tydlig placeringsplan',
      text: 'Största delen av dina medel placeras i kostnadseffektiva indexfonder som placerar endast i ansvarsfulla bolag. Med hjälp av indexfonderna diversifieras dina placeringar brett mellan olika länder och branscher.\nEn andel som passar din risknivå placeras i impact-investeringar som erbjuder lösningar på de största problemen i världen som FN har identifierat. Sådana är till exempel klimatförändringar och ojämlikhet.',
    },
  },
  responsiblestocks: {
    preheader: 'Fördelningen av tillgångsslag i Impact-portföljen',
    responsiblestocks: 'Ansvarsfulla aktier',
    readmore: 'Här kan du läsa mer',
    shareofportfolio: 'Andel av portföljen',
    responsible: 'Ett ansvarsfullt val',
    USRI: {
      name: 'Ansvarsfulla bolag i USA (USRI)',
      explanation: `Ansvarsfulla bolag i USA (USRI)\n${indexFunds}`,
    },
    EUSRI: {
      name: 'Ansvarsfulla bolag i Europa (EUSRI)',
      explanation: `Ansvarsfulla bolag i Europa (EUSRI)\n${indexFunds}`,
    },
    EMSRI: {
      name: 'Ansvarsfulla bolag i utvecklingsländerna (EMSRI)',
      explanation: `Ansvarsfulla bolag i utvecklingsländerna (EMSRI)\n${indexFunds}`,
    },
    XZMJ: {
      name: 'Ansvarsfulla bolag i Japan (XZMJ)',
      explanation: `Ansvarsfulla bolag i Japan (XZMJ)\n${indexFunds}`,
    },
  },
  impaktifund: {
    header: 'Impact-fonden',
    socialimpact: 'Social impact',
    socialresponsibility:
      'Socialt ansvar\nGenom dina Impact-investeringar medverkar du i projekt som främjar följande mål för hållbar utveckling:',
    ...energyHoldings,
    ...industryHoldings,
    ...propertyHoldings,
    ...financeHoldings,
    ...ownLoans,
    ...developmentGoals,
  },
};
