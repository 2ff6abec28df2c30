/*
 * Decides whether a position gets a button for its document, an empty place or nothing at all. The
 * address is built on each render from the current customer, the ticker and the token in
 * reportStore, so the button appears by itself when the token arrives.
 */
import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { AssetClassItem } from '@core/backend/reports/portfolio';
import { appStore } from '@core/stores/appStore';
import { PdfButton } from './PdfButton';
import { getSecurityPdfUrl } from './reportLinks';
import { reportStore } from './store/reportStore';

interface SecurityPdfButtonProps {
  assetClassItem: Pick<AssetClassItem, 'ticker' | 'isSecurityDocumentAvailable'>;
  style?: StyleProp<ViewStyle>;
  hidden?: boolean;
}

/** Opens the document of a position. Where there is none, its place in the column stays empty. */
export const SecurityPdfButton = observer(function SecurityPdfButton({
  assetClassItem: { ticker, isSecurityDocumentAvailable },
  style,
  hidden,
}: SecurityPdfButtonProps) {
  const { token } = reportStore;
  // Hidden gives up the place as well, whereas the empty View below carries the same style as the
  // button and so keeps the column aligned.
  if (hidden) return null;
  if (!ticker || !isSecurityDocumentAvailable || !token) return <View style={style} />;
  return <PdfButton url={getSecurityPdfUrl(appStore.customerId, ticker, token)} style={style} />;
});
