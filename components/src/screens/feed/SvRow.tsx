import { OpenLink } from '@components/kit/links';
import { TextDefault } from '@components/kit/text';
import { TouchableShrink } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import { NotificationTitle } from './NotificationTitle';
import { BoxFeed, squareTop } from './rowParts';
import { NewsFeedSvUrl } from '@core/constants/siteAddresses';

/** Leads to the Swedish news archive on the web. */
export const SvRow = () => (
  <TouchableShrink onPress={() => OpenLink(NewsFeedSvUrl)}>
    <NotificationTitle type="product_article" />
    <BoxFeed style={squareTop}>
      <TextDefault type="t2" color={Colors.textPrimary}>
        Gå till nyhetsarkivet
      </TextDefault>
    </BoxFeed>
  </TouchableShrink>
);
