import { useTranslation } from 'react-i18next';
import { OpenLink } from '@components/kit/links';
import { Colors } from '@core/constants/Colors';
import { EmbeddedPage } from '@core/platform/EmbeddedPage';
import { settings } from '@core/settings';
import { NewsFeedItemHtmlDecorationForMobile } from './articlePage';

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
