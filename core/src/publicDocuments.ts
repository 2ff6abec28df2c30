import { fiKey } from './language/translation';
import { settings } from './settings';

type PublicDocument = 'terms' | 'privacy' | 'sustainability-factors';

/** The address of a document on the service's public site, in Finnish or Swedish. */
export const publicDocumentUrl = (name: PublicDocument, language: string) =>
  `${settings.publicSiteUrl}/documents/${name}-${language === fiKey ? 'fi' : 'sv'}.pdf`;
