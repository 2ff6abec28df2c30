import { useTranslation } from 'react-i18next';
import { OpenLink } from '@components/kit/links';
import { Colors } from '@core/constants/Colors';
import { EmbeddedPage } from '@core/platform/EmbeddedPage';
import { settings } from '@core/settings';
import { articleFontUrl } from '@core/constants/siteAddresses';

interface HtmlWebViewProps {
  html: string;
  /** Of the window, as is the height. */
  width: number;
  height: number;
}

/** A piece of an article's HTML, kept apart from the app. */
export function HtmlWebView({ html, width, height }: HtmlWebViewProps) {
  const { t } = useTranslation();
  return (
    <EmbeddedPage
      html={NewsFeedItemHtmlDecorationForMobile(html)}
      title={t('release')}
      baseUrl={settings.publicSiteUrl}
      width={width - 50}
      initialHeight={2 * height}
      backgroundColor={Colors.backgroundGray}
      onOpenWindow={OpenLink}
    />
  );
}

const background = `background-color: ${Colors.backgroundGray} !important`;

// Laid out 980 px wide and shown at a phone's width, hence the large letters.
const style = `
@font-face { font-family: "Calibre"; src: url("${articleFontUrl}") format("truetype"); }
body { ${background}; color: ${Colors.text}; font-size: 40px; font-family: 'Calibre', sans-serif; height: 100%; }
p { ${background}; font-family: 'Calibre', sans-serif; }
a { color: ${Colors.primary}; }
`;

/** Whatever an article brings with it, nothing in it runs. The app's own measuring is exempt. */
const policy = "script-src 'none'; object-src 'none'; form-action 'none'";

/** Makes a whole page of a piece of an article. Its links ask for a window of their own. */
export function NewsFeedItemHtmlDecorationForMobile(html: string): string {
  const content = html
    .replaceAll('<a ', '<a target=_blank ')
    .replaceAll('<img src="', `<img width="950" src="${settings.publicSiteUrl}`);
  return `<!DOCTYPE html><html><head><meta charset="utf-8"><meta http-equiv="Content-Security-Policy" content="${policy}"><style>${style}</style></head><body>${content}</body></html>`;
}
