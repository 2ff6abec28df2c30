import { type SyntheticEvent, useEffect, useMemo, useRef, useState } from 'react';
import type { EmbeddedPageProps } from './embeddedPageProps';

/** Pages are written for a phone's web view, which lays them out this wide and then shrinks them to fit. */
const LAYOUT_WIDTH = 980;
/** Keeps the letters of such a page from growing with a wide window. */
const LARGEST_SCALE = 0.42;

const withBase = (html: string, baseUrl: string) => html.replace('<head>', `<head><base href="${baseUrl}/">`);

/**
 * An HTML document in a frame of its own, as tall as its content. The frame may run no script, open no window and
 * leave the page for nothing else; the app follows its links.
 */
export function EmbeddedPage(props: EmbeddedPageProps) {
  const { html, title, baseUrl, width, initialHeight, backgroundColor, onOpenWindow } = props;
  const scale = Math.min(width / LAYOUT_WIDTH, LARGEST_SCALE);
  const [pageHeight, setPageHeight] = useState(0);
  const height = pageHeight > 0 ? Math.ceil(pageHeight * scale) : initialHeight;

  const sizeObserver = useRef<ResizeObserver>(undefined);
  useEffect(() => () => sizeObserver.current?.disconnect(), []);

  const onLoad = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    const page = currentTarget.contentDocument;
    if (!page) return;
    page.addEventListener('click', (event) => {
      const link = (event.target as Element).closest('a');
      if (!link) return;
      event.preventDefault();
      onOpenWindow(link.href);
    });
    sizeObserver.current?.disconnect();
    sizeObserver.current = new ResizeObserver(() => setPageHeight(page.documentElement.offsetHeight));
    sizeObserver.current.observe(page.documentElement);
  };

  const srcDoc = useMemo(() => withBase(html, baseUrl), [html, baseUrl]);
  return (
    <div style={{ width, height, overflow: 'hidden', backgroundColor }}>
      <iframe
        title={title}
        sandbox="allow-same-origin"
        srcDoc={srcDoc}
        onLoad={onLoad}
        style={{
          border: 0,
          width: width / scale,
          height: height / scale,
          transform: `scale(${scale})`,
          transformOrigin: 'top left',
        }}
      />
    </div>
  );
}
