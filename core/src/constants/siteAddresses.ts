import { settings } from '@core/settings';

/** The know-your-customer form on the web. */
export const KycUrl = `${settings.publicSiteUrl}/aspa16/#/enter`;

/** The news archive in Swedish. */
export const NewsFeedSvUrl = `${settings.publicSiteUrl}/sv/uutisarkisto`;

export const articleFontUrl = `${settings.publicSiteUrl}/css/calibre-2`;
