/*
 * Explains in Swedish how a customer recommends the service to a friend and what each of them
 * gains, and names the fees. The texts follow the steps in order: share the link, the friend
 * becomes a customer, the friend makes a first investment.
 */
import type * as finnish from '../fi/reportFee';

/**
 * The two rewards have different conditions: the friend pays no fee in the first month as a
 * customer, while the recommender's free month comes once the friend has invested at least 1 000
 * euro. That amount is plain text without a placeholder, so a new limit means editing each
 * language.
 */
export const reportFee: typeof finnish.reportFee = {
  'recommend-title': 'Rekommendera tjänsten och spara kostnader',
  'recommend-friend':
    'Rekommendera tjänsten för en vän så får ni båda använda tjänsten en månad utan förvaltningsarvode. Så här rekommenderar du tjänsten',
  'share-link': 'Dela rekommendationslänken till en vän',
  'share-link-text':
    'Kopiera din personliga rekommendationslänk och dela den till exempel i ett meddelande eller på sociala medier. Länken leder din vän till en placeringsenkät, och utifrån svaren görs en placeringsplan upp.',
  'friend-become-customer': 'Din vän blir kund hos oss',
  'friend-become-customer-text':
    'Din rekommendationskod aktiveras automatiskt när din vän använder din länk. Din vän behöver inte betala något förvaltningsarvode under sin första månad som kund hos oss.',
  'copy-link': 'Kopiera din rekommendationslänk',
  'link-copied': 'Rekommendationslänken har kopierats',
  'recommend-code': 'Din rekommendationskod',
  'who-to-recommend':
    'Observera att du endast kan rekommendera tjänsten till sådana personer som ännu inte använder Impact-tjänsten.',
  'friend-first-invest': 'Din vän gör sin första placering',
  'friend-first-invest-text':
    'Genast när din vän har gjort en placering på minst 1 000 euro i tjänsten får du en månad utan förvaltningsarvode.',
  'management-fees': 'Förvaltningsarvoden',
  'asset-management-fee': 'Förvaltningsavgift',
};
