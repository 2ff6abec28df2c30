/*
 * Holds the Swedish texts for finding out which investment products a customer knows. Part 1 asks
 * for known products, part 2 asks which of those the customer has invested in, and a separate set
 * explains the main asset classes for fund customers.
 */
import type * as finnish from '../../fi/questions/productKnowledge';

/**
 * The inner group repeats the outer name on purpose of structure: merging into questions removes
 * only the outer level, leaving questions.productKnowledge.title, while no-knowledge-question
 * lands directly under questions. Part 2 depends on part 1: someone who marked equities and mixed
 * funds is asked only about those two. The are-you-knowledged question refers to asset classes
 * "ovan", so it must be placed below the three descriptions.
 */
export const productKnowledge: typeof finnish.productKnowledge = {
  productKnowledge: {
    'title-part1': 'Produktkännedom, del 1',
    'question-info-1':
      'Vi får erbjuda dig endast sådana placeringsprodukter som du känner till. Inom diskretionär kapitalförvaltning räcker det att du känner till själva kapitalförvaltningstjänsten. Då kan vi placera dina medel i de produkter som vi anser vara bäst för dig.',
    'help-1': 'Välj i förteckningen nedan de produkter som du känner till från förut.',
    'forced-help': 'Enligt de uppgifter vi har fått har du gjort placeringar i produkterna nedan:',
    'title-2': 'Produktkännedom, del 2',
    'help-2': 'Av de produkter du känner till ber vi dig ännu markera de produkter som du har placerat i.',
    'tag-discretionary': 'Diskretionär kapitalförvaltning',
    'tag-equities': 'Aktieplaceringar',
    'tag-combination-funds': 'Blandfonder',
    'tag-fixed-income': 'Ränteplaceringar',
    'tag-money-market': 'Penningmarknadsfonder',
    'tag-capital-investment': 'Kapitalplaceringar',
    'tag-capital-secured': 'Kapitalskyddade strukturerade placeringar',
    'tag-unsecured': 'Strukturerade placeringar utan kapitalskydd',
    'tag-leveraged': 'Hävstångsplaceringar',
    'tag-complex-debt': 'Komplexa skuldinstrument',
    'tag-commoditites': 'Nyttigheter och råvaruderivat',
    title: 'Produktkännedom',
    'fund-explanation':
      'För att kunna placera i våra fonder ska du vara förtrogen med de viktigaste tillgångsslagen.',
    'equity-explanation-title': 'Aktieplaceringar',
    'equity-explanation-description':
      'En aktie är ett värdepapper som emitterats av ett bolag och som berättigar till ett innehav i bolaget. I en aktiefond sprids placeringarna mellan flera olika bolags aktier.',
    'fixed-income-title': 'Ränteplaceringar',
    'fixed-income-description':
      'Ränteplaceringar består vanligen av skuldebrev som emitterats av bolag eller stater. I en räntefond sprids placeringarna mellan flera olika aktörers skuldebrev.',
    'combination-fund-title': 'Blandfonder',
    'combination-fund-description':
      'En blandfond är en fond som består av flera olika tillgångsslag, såsom aktie- och ränteplaceringar.',
    'are-you-knowledged': 'Upplever du att du är förtrogen med de tillgångsslag som anges ovan?',
  },
  'no-knowledge-question': 'Är du säker på att du inte känner till en enda produkt på föregående sida?',
};
