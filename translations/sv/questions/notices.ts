/*
 * Provides the Swedish notices shown around the questionnaire when an answer calls for a warning
 * or an explanation: a strained economy, strict sustainability preferences, unfamiliarity with
 * discretionary management, and limited liquidity. The keys are flat, and a shared prefix is what
 * ties a title to its paragraphs. The conditions that trigger a notice are not part of these
 * texts.
 */
import type * as finnish from '../../fi/questions/notices';

/**
 * Numbered texts are meant to be read in order. The last of the asset-management-info and
 * liquidity-info series is a question to the customer, so it must come after the explanation it
 * relies on. Redemption "fyra gånger per år" in liquidity-info-text1 and "3 månaders mellanrum" in
 * liquidity-pie-text state the same schedule, 12 / 4 = 3, and must change together. The
 * daily-importance-text2 sentence ends just before an e-mail address, which has to follow it.
 */
export const notices: typeof finnish.notices = {
  'daily-importance-title': 'Vi är inte säkra på om vår tjänst är det bästa alternativet för dig.',
  'daily-importance-text1':
    'Placeringar är alltid förknippade med en viss risk för att kapitalet går förlorat. Om du har en mycket ansträngd ekonomi rekommenderar vi inte att du placerar i värdepapper.',
  'daily-importance-text2':
    'Om du redan är kund hos oss och din situation har förändrats ber vi dig kontakta din bankir eller vår kundservice genom att skicka e-post till adressen',
  'esg-suitability-warning-title': 'Vi har tyvärr inga lämpliga produkter att erbjuda dig.',
  'esg-suitability-warning-text1':
    'Ansvarsfull placering är en central del av Kovras placeringsbeslut, och ansvarsfullheten beaktas på olika nivåer i alla våra produkter. Ju strängare dina hållbarhetspreferenser är, desto färre lämpliga produkter finns det att erbjuda dig. Urvalet begränsas också av dina övriga svar. De gäller ditt placeringsmål, din risktolerans, din placeringserfarenhet, din ekonomiska situation och din placeringshorisont.',
  'asset-management-info-title': 'Läs om diskretionär kapitalförvaltning',
  'asset-management-info-text1':
    'För att du ska kunna göra placeringar via oss behöver du förstå vad konceptet diskretionär kapitalförvaltning innebär.',
  'asset-management-info-text2':
    'Diskretionär kapitalförvaltning betyder att vi förvaltar de tillgångar som ingår i kundens avtal självständigt inom gränserna för den överenskomna allokeringen och risknivån.',
  'asset-management-info-text3':
    'Tjänsteleverantören kan placera kundens tillgångar och vidta andra kapitalförvaltningsåtgärder för kundens räkning. Tjänsteleverantören strävar efter att följa kundens anvisningar och ber vid behov kunden om närmare anvisningar.',
  'asset-management-info-text4':
    'Du kan läsa mer om kundens och tjänsteleverantörens rättigheter och skyldigheter inom diskretionär kapitalförvaltning senare i samband med att avtalet ska bekräftas.',
  'asset-management-info-text5': 'Förstår du nu i stora drag vad diskretionär kapitalförvaltning handlar om?',
  'liquidity-info-text1':
    'En del av dina medel i Impact-portföljen kan lösas in endast fyra gånger per år. Det är alltså möjligt att de inte kan omvandlas till pengar genast.',
  'liquidity-info': 'Placeringar som kan lösas in genast.',
  'liquidity-pie-text': 'Andel som kan lösas in med 3 månaders mellanrum.',
  'liquidity-info-text2':
    'Om du vill att alla dina medel ska kunna omvandlas till pengar utan dröjsmål är placering i en Impact-portfölj inget alternativ för dig. Då rekommenderar vi i stället en vanlig ETF-portfölj som vid behov kan lösas in genast.',
  'liquidity-info-text3': 'Godkänner du att en del av dina medel kan vara bundna en längre tid?',
};
