/*
 * Supplies the Swedish texts for updating an identity document, from photo instructions and
 * accepted document types to the prompt shown when the photo is postponed. The export is called
 * idUpdate, which differs from the module name, so importers must use that name.
 */
import type * as finnish from '../fi/identityDocument';

/**
 * The id-help texts form one sentence: id-help-title opens it, and the clear, inside and readable
 * parts continue in lowercase, with the full stop only on the last. Reordering them would misplace
 * that stop. In the are-you-sure pair, yes means taking the picture now and no means later, so the
 * handlers must follow the label texts.
 */
export const idUpdate: typeof finnish.idUpdate = {
  id: 'Identitetsbevis',
  'id-help-title': 'Försäkra dig om att',
  'id-help-clear': 'bilden är skarp och att inga ljusreflektioner syns på identitetsbeviset',
  'id-help-inside': 'identitetsbeviset är helt och hållet innanför bildområdet',
  'id-help-readable': 'dina personuppgifter är lätta att tyda.',
  'update-disclaimer-1': 'För att du ska kunna placera eller lösa in medel måste vi verifiera din identitet.',
  'upload-helptext': 'Ladda upp en bild på något av de gällande identitetsbevis som anges på listan nedan:',
  'finnish-passport': 'Finskt pass',
  'finnish-idcard': 'Finskt identitetskort',
  'finnish-driving-license': 'Finskt körkort (beviljat efter 1.10.1990)',
  'foreign-passport': 'Utländskt pass',
  'foreign-id': 'Utländskt identitetsbevis',
  upload: 'Ladda upp en bild',
  'id-missing': 'Bild saknas',
  later: 'Bekräfta identitetsbevis senare',
  'take-picture': 'Gå och ta en bild',
  'rights-needed': 'Nyttjanderätt till bilderna krävs. Uppdatera inställningarna.',
  'valid-text': 'Ange sista giltighetsdag för ditt identitetsbevis',
  'are-you-sure-title': 'Är du säker?',
  'are-you-sure-content':
    'Du kan ta bilden senare, men du kan göra din första placering först efter att du skickat bilden.',
  'are-you-sure-yes': 'Jag vill ta bilden nu.',
  'are-you-sure-no': 'Jag tar bilden senare',
};
