import { useState } from 'react';
import { WebView } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';
import type { EmbeddedPageProps } from './embeddedPageProps';

/** The page shows smaller than it is laid out, so its height travels as a share of its width. */
const reportHeight = `
  const page = document.documentElement;
  new ResizeObserver(() => {
    window.ReactNativeWebView.postMessage(String(page.offsetHeight / page.clientWidth));
  }).observe(page);
  true;
`;

const withoutEndSlash = (address: string) => address.replace(/\/$/, '');

/** An HTML document in a web view of its own, as tall as its content. */
export function EmbeddedPage(props: EmbeddedPageProps) {
  const { html, baseUrl, width, initialHeight, backgroundColor, onOpenWindow } = props;
  const [heightPerWidth, setHeightPerWidth] = useState(0);
  const height = heightPerWidth > 0 ? Math.ceil(heightPerWidth * width) : initialHeight;

  /** iOS asks about the page itself too, by its base address. Android asks about links alone. */
  function mayLoad({ url, navigationType, isTopFrame }: ShouldStartLoadRequest) {
    const isPage = url === 'about:blank' || withoutEndSlash(url) === withoutEndSlash(baseUrl);
    if (navigationType !== 'click' && (isPage || isTopFrame === false)) return true;
    onOpenWindow(url);
    return false;
  }

  return (
    <WebView
      source={{ html, baseUrl }}
      originWhitelist={['*']}
      injectedJavaScript={reportHeight}
      onMessage={({ nativeEvent }) => setHeightPerWidth(Number(nativeEvent.data) || 0)}
      onShouldStartLoadWithRequest={mayLoad}
      onOpenWindow={({ nativeEvent }) => onOpenWindow(nativeEvent.targetUrl)}
      setBuiltInZoomControls
      allowsLinkPreview
      // The screen around it scrolls.
      bounces={false}
      containerStyle={{ flex: 0, width, height, backgroundColor }}
      style={{ backgroundColor }}
    />
  );
}
