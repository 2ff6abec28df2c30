/*
 * Holds Swedish texts on risk: how a transaction shifts the portfolio's risk level, an explanation
 * of shares and risk, a comparison list and a set of recommendations. Only wording lives here;
 * which risk message applies is decided by whoever picks the key.
 */
import type * as finnish from '../../fi/investing/risk';

/**
 * Keys combine a direction with a strength, from 'little' (en aning) through 'somewhat' (i viss
 * mån) to 'significantly' (avsevärt). {{action}} opens the sentence, so its value needs a capital
 * letter: 'Placeringen' in 'raise-little' gives 'Placeringen höjer en aning risknivån …'.
 * 'stays-same' has no slot, so it reads the same whatever the action.
 */
export const risklevel: typeof finnish.risklevel = {
  'decreases-significantly':
    '{{action}} sänker avsevärt risknivån i din portfölj och den förväntade avkastningen.',
  'raise-little': '{{action}} höjer en aning risknivån i din portfölj och den förväntade avkastningen.',
  'decreases-somewhat':
    '{{action}} sänker i viss mån risknivån i din portfölj och den förväntade avkastningen.',
  'decreases-little': '{{action}} sänker en aning risknivån i din portfölj och den förväntade avkastningen.',
  'stays-same': 'Risknivån i din portfölj och den förväntade avkastningen bibehålls oförändrade.',
  'raise-somewhat': '{{action}} höjer i viss mån risknivån i din portfölj och den förväntade avkastningen.',
  'raise-significantly':
    '{{action}} höjer avsevärt risknivån i din portfölj och den förväntade avkastningen.',
};

/**
 * 'hig-risk-description' is the paragraph and 'high-risk' the short label; they are separate keys
 * and must be spelled exactly so in lookups.
 */
export const riskInfoModal: typeof finnish.riskInfoModal = {
  'risk-title': 'Aktier och risk',
  'share-description':
    'Aktieplaceringar är vanligtvis förknippade med en högre risk än ränteplaceringar, och ju större andelen aktier är i portföljen, desto mer väntas portföljens avkastning variera.',
  'hig-risk-description':
    'En portfölj med hög risk kännetecknas av brantare kurvor uppåt och nedåt, men på lång sikt är den förväntade avkastningen högre.',
  'risk-level-effect': 'Risknivån kan påverka portföljens värdeutveckling till exempel enligt följande:',
  'high-risk': 'Hög risk',
  'low-risk': 'Låg risk',
};

/**
 * The 20-year span in 'co2-value' is fixed wording, so the figure shown beside it has to cover
 * that same period. {{level}} is the one slot here.
 */
export const comparison: typeof finnish.comparison = {
  'cost-of-products': 'Kostnader för produkterna',
  'company-count': 'Antal bolag som placeringarna har fördelats mellan',
  'co2-value': 'Utsläppsminskning under 20 år',
  'for-you': 'Skräddarsytt för dig',
  etf: 'En brett diversifierad ETF-portfölj',
  balanced: 'Automatiskt i balans med hjälp av intelligenta algoritmer',
  'invest-responsible': 'Placerar endast i ansvarsfulla bolag',
  'environmental-benefit': 'Miljönytta',
  'social-benefit': 'Social nytta',
  'risk-level': 'Egenskaper på risknivå {{level}}',
};

/**
 * The header ends in a colon and leads into the three suggestions that follow it.
 */
export const recommendations: typeof finnish.recommendations = {
  header: 'Vi rekommenderar att du gör följande:',
  investinFunds: 'Placera i våra fonder',
  impakti: 'Studera Impact-portföljen närmare',
  earn: 'Förtjäna förmåner genom att rekommendera tjänsten',
};
