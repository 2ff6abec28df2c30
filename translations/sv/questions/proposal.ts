/*
 * Supplies the Swedish texts for the portfolio proposal: the example forecast, the choice between
 * two portfolios, identification with bank codes, and the comparison of emission reductions.
 * Several entries are fragments that make sense only when joined with amounts in a set order.
 * Changing one fragment therefore means reading the whole assembled sentence again.
 */
import type * as finnish from '../../fi/questions/proposal';

/**
 * The forecast reads as invest-part1sv, an amount, invest-part2sv, an amount, then tucked-away and
 * the resulting sum; with age 65 the last part says "vid en ålder på 65 år". The XXXX in
 * invest-part1 is literal text, unlike the {{...}} placeholders. Both compensation-info texts use
 * {{amount}}, but one is kilograms per year and the other per traveller, so each needs its own
 * value. The co2 label has 20 years written in, whereas compensation-estimation takes {{years}}; a
 * different period needs the label edited. The trailing space in average-co separates it from what
 * follows.
 */
export const proposal: typeof finnish.proposal = {
  proposal: {
    title: 'Exempel på en portfölj',
    description:
      'Nedan ser du ett preliminärt exempel på en portfölj som passar dig och på hur den är diversifierad. Bekanta dig med portföljens avkastningsprognoser och hitta ett lämpligt placeringsbelopp.',
    forecast: 'Avkastningsprognos',
    'by-invest': 'Genom att placera',
    month: 'i månaden',
    'first-invest': 'Med en första placering på',
    'invest-part1': 'Med en första placering på XXXX och med regelbundna placeringar på XXXX',
    'invest-part1sv': 'Med en första placering på',
    'invest-part2sv': 'och med regelbundna placeringar på',
    'tucked-away': 'kan du till exempel vid en ålder på {{age}} år ha ett sparbelopp på',
    'capital-saved': 'SPARAT KAPITAL',
    'expected-profit': 'FÖRVÄNTAD AVKASTNING',
    'total-costs': 'Kostnaderna för produkterna sammanlagt',
    'expected-profit-your-risk-level': 'Förväntad avkastning på din risknivå',
    responsible: 'Ett ansvarsfullt val',
    'only-responsible-companies': 'Placerar endast i ansvarsfulla bolag',
    co2: 'CO₂-utsläppsminskning på 20 år',
    'change-portfolio': 'Byt portfölj',
    responsibleshares: 'Ansvarsfulla aktier',
    'responsible-rates': 'Ansvarsfulla räntor',
  },
  investmentProposalResult: {
    title: 'Ditt portföljförslag är färdigt',
    description: 'Vi har skapat ett personligt portföljförslag till dig utifrån de svar du har gett.',
  },
  portfolios: {
    title: 'Vilken är den bästa placeringsmetoden just för dig?',
    description:
      'Vi kan erbjuda dig två olika portföljer. Bägge är brett diversifierade ETF-portföljer med en utmärkt förväntad avkastning.',
    'impact-description': 'Effektiv, utsläppsminskande portfölj',
    'etf-description': 'Effektiv, diversifierad portfölj',
    'average-co': 'genomsnittlig CO₂ utsläppsminskning ',
    compare: 'Närmare jämförelse av portföljerna',
    un: 'FN:s mål för hållbar utveckling',
  },
  'how-much-invest-title': 'Hur stora belopp har du tänkt placera?',
  'amount-invest-text':
    'Det säkraste sättet att lyckas väl med sin placering är att placera regelbundet. Hur stora belopp planerar du att placera månatligen?',
  investmentProposal: {
    title: 'Identifiering',
    thanks: 'Tack för dina svar. Du har kommit en bra bit på väg och ditt portföljförslag är nästan färdigt!',
    'use-actual-tupas': 'Använd bankkoderna',
    'tupas-text':
      'Identifiera dig ännu med dina bankkoder så kan du se vårt detaljerade förslag och färdigställa din portfölj. Identifieringen är inte bindande på något vis.',
  },
  'compensation-info-part1':
    'Minskningen av koldioxidutsläppen har beräknats kumulativt för hela placeringstiden när portföljens impact-andel är placerad i Impact-fonden.',
  'compensation-info-part2': 'Finländarnas genomsnittliga klimatavtryck är {{amount}} kg per år (Sitra).',
  'compensation-info-part3':
    'En flygresa på rutten Helsingfors–Bangkok–Helsingfors ger upphov till cirka {{amount}} kg koldioxidutsläpp per resenär (DEFRA).',
  'compensation-estimation':
    'Den kalkylerade utsläppsminskningen för dina impact-investeringar under de kommande {{years}} åren',
  corresponds: 'vilket motsvarar',
  'environment-effect': 'Miljöpåverkan',
};
