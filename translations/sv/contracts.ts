/*
 * Supplies the Swedish wording for contract and profile upkeep: yearly update of basic details,
 * completing the investor profile, opening a fund portfolio and confirming by sms code. The
 * objects hold only strings and share no state; each is typed with the Finnish export of the same
 * name, so the compiler compares the two key sets. The Finnish module is imported for types alone,
 * so it is erased from the output and adds no runtime dependency on the Finnish texts.
 */
import type * as finnish from '../fi/contracts';

/**
 * The {{phone}} token is ordinary text here, not a template expression, so it stays in the string
 * until something replaces it by name. Translating or renaming the token would leave the number
 * out of the sentence about the sms code. The keys are identifiers shared with the Finnish object
 * and stay untranslated; only the values are Swedish.
 */
export const basicInfoUpdate: typeof finnish.basicInfoUpdate = {
  title: 'Uppdatera grunduppgifterna',
  'portfolio-proposal': 'Förslag till portfölj',
  'portfolio-proposal-text':
    'Detta portföljförslag bygger på de svar du har gett. Om du vill kan du ändra portföljens innehåll inom ramen för den fastställda variationsintervallen.',
  'update-yearly':
    'Grunduppgifterna i avtalet ska uppdateras årligen. Det tar bara några minuter att uppdatera uppgifterna.',
  'confirm-update': 'Bekräfta uppdateringen av uppgifterna',
  'confirm-update-description':
    'Du har fått en bekräftelsekod per sms till numret {{phone}}. Bekräfta uppdateringen av uppgifterna genom att mata in koden.',
  'thanks-title': 'Tack! Uppgifterna har uppdaterats.',
  'after-update': 'Eventuella ändringar i portföljen blir synliga i applikationen inom några dagar.',
};

/**
 * The name is close to basicInfoUpdate and the title is the same, but the keys differ, so the two
 * objects can't stand in for each other. This one explains why an update is required and that the
 * application is unusable until it is done, while the other covers the sms confirmation and the
 * thanks afterwards.
 */
export const updateBasicInfo: typeof finnish.updateBasicInfo = {
  title: 'Uppdatera grunduppgifterna',
  'update-needed':
    'Applikationen kan inte användas förrän uppgifterna har uppdaterats. Det tar bara några minuter att uppdatera uppgifterna.',
  'update-reason-1':
    'Enligt lag måste Kovra hålla uppgifterna om kundkännedom uppdaterade. Här kontrollerar och kompletterar du din kontaktinformation och uppgifterna om kundkännedom. En del av uppgifterna har fyllts i på förhand från kundregistret.',
  'update-reason-2':
    'Uppdateringen tar bara en stund. Kontrollera uppgifterna noggrant och uppdatera det som har ändrats.',
  'finnish-later': 'Jag fullbordar uppgifterna senare',
};

/**
 * The instruction-2 sentence about free redemption and subscription is repeated word for word in
 * openConsultative. The copies are independent strings, so a change in pricing terms has to be
 * made in both.
 */
export const investProfileCompleting: typeof finnish.investProfileCompleting = {
  title: 'Fullborda placeringsprofilen',
  description:
    'Du måste fullborda din placerarprofil innan du kan placera eller lösa in. Efter frågorna skapas ett avtal och du kan börja placera.',
  'instruction-1':
    'I fortsättningen får du också rådgivning i placeringsfrågor via vår tjänst, men placeringsbesluten fattar du själv.',
  'instruction-2': 'Det kostar ingenting att lösa in och teckna fondandelar i vår digitala tjänst.',
  'instruction-3':
    'För att kunna göra tilläggsplaceringar och lösa in fondandelar måste du fullborda din placerarprofil och ditt avtal.',
};

/**
 * Has two numbered instructions where investProfileCompleting has three. The count follows the
 * Finnish type, so adding an instruction-3 here alone would be rejected as an unknown key.
 */
export const openConsultative: typeof finnish.openConsultative = {
  title: 'Öppna en fondportfölj',
  description:
    'I tjänsten kan du placera i våra fonder. Efter frågorna skapas ett separat konsultativt avtal och du kan börja placera.',
  'instruction-1': 'Vi ger dig gärna råd om dina fondplaceringar, men du fattar placeringsbesluten själv.',
  'instruction-2': 'Det kostar ingenting att lösa in och teckna fondandelar i vår digitala tjänst.',
};

/**
 * The failure text states two limits as plain words, 10 wrong codes or more than 5 minutes of
 * entry. Nothing here enforces them, so the sentence must be edited by hand if the limits change.
 * The two order types are lowercase, unlike the titles, which lets them stand inside a sentence.
 */
export const contract: typeof finnish.contract = {
  'confirm-text':
    'Uppdateringen av avtalet bekräftas per sms. Efter att du bekräftat avtalsuppgifterna hittar du dem under Mina uppgifter.',
  'failed-confirmation-title': 'Bekräftelsen misslyckades',
  'failed-confirmation-description':
    'Du har matat in fel bekräftelsekod 10 gånger eller hållit på med att mata in koden i mer än 5 minuter. Av säkerhetsskäl kan vi inte bekräfta uppdateringen av uppgifterna Du kan försöka på nytt om en stund.',
  'order-type-buy': 'köp',
  'order-type-sell': 'försäljning',
};
