import { fiKey } from './language/translation';
import { settings } from './settings';

type PublicDocument =
  | 'terms'
  | 'privacy'
  | 'sustainability-factors'
  // What the law wants every customer to be able to read.
  | 'distance-selling'
  | 'investor-notice'
  | 'service-quality';

const inLanguage = (name: string, language: string) => `${name}-${language === fiKey ? 'fi' : 'sv'}`;

/** The address of a document on the service's public site, in Finnish or Swedish. */
export const publicDocumentUrl = (name: PublicDocument, language: string) =>
  `${settings.publicSiteUrl}/documents/${inLanguage(name, language)}.pdf`;

/** One document for both languages. */
export const priceListUrl = () => `${settings.publicSiteUrl}/documents/price-list.pdf`;

/** The page that tells investors about the service. */
export const investmentServicesUrl = (language: string) =>
  `${settings.publicSiteUrl}/${inLanguage('investment-services', language)}`;
