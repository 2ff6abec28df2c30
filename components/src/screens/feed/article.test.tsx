/*
 * Checks how articles are turned into excerpts, rows and pages. The first tests call the string
 * functions directly, and the others render rows or the output of formatContent. The web view is
 * mocked, so the tests read its props and play its part, by sending it a message or asking whether
 * an address may load.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import * as WebBrowser from 'expo-web-browser';
import { StyleSheet } from 'react-native';
import { pictures } from '@assets/pictures';
import { BackgroundPicture } from '@components/kit/backgroundPicture';
import type { FeedItem } from '@core/backend/newsfeed/feedItem';
import '@core/language/translation';
import { settings } from '@core/settings';
import { NewsFeedItemHtmlDecorationForMobile } from './HtmlWebView';
import { FeedNewsRow } from './FeedRow';
import { formatContent } from './formatContent';
import { shortenedContent } from './DigiNewsRow';

// A string as component renders as a plain element by that name, which the tests can find and
// whose props they can read.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

/**
 * The text without tags has 98 letters, a space, 5 letters and " end". The limit of 100 falls
 * inside the second word, so the excerpt runs on to that word's end, 104 characters, before the
 * dots.
 */
const longText = `<p>${'a'.repeat(98)} ${'b'.repeat(5)} <b>end</b></p>`;

test.each([
  ['a short text stays whole', '<p>one <b>two</b></p>', 'one two'],
  ['a long text ends after a whole word', longText, `${'a'.repeat(98)} bbbbb...`],
  ['a long word is cut', 'c'.repeat(150), `${'c'.repeat(100)}...`],
  ['an open tag reaches to the end', 'one <img src="x', 'one '],
])('%s', (_, html, excerpt) => expect(shortenedContent(html, 100)).toBe(excerpt));

test('links of an article leave its page, and its pictures come from the news site', () => {
  // The replacement looks for '<a ' in lower case, so the second link keeps its form.
  const page = NewsFeedItemHtmlDecorationForMobile('<a href="/x">x</a><A href="/y">y</A><img src="/z.png">');
  expect(page).toContain('<a target=_blank href="/x">x</a><A href="/y">y</A>');
  expect(page).toContain(`width="950" src="${settings.publicSiteUrl}/z.png"`);
});

test('rows with a picture take turns with the pictures, whichever kind they are', () => {
  const digital = {
    title: '',
    type: 'product_article',
    contentItems: null,
    security: { isin: 'DIGIDISCRETIONARY' },
  };
  const product = { title: '', type: 'product_article', contentItems: [] };
  render(
    <>
      {[product, digital, product, product, digital].map((article, index) => (
        <FeedNewsRow key={index} feed={{ date: '', newsItems: [article] } as unknown as FeedItem} />
      ))}
    </>,
  );
  const shown = screen.UNSAFE_getAllByType(BackgroundPicture).map((band) => band.props.source);
  const { feedProduct1, feedProduct2, feedProduct3, feedProduct4 } = pictures;
  // The counter is raised before it is used, so the first row gets the second picture and the
  // fourth row starts over. It belongs to the module: a test that draws such rows earlier in this
  // file would shift the whole list.
  expect(shown).toEqual([feedProduct2, feedProduct3, feedProduct4, feedProduct1, feedProduct2]);
});

const cells = (...texts: (string | null)[]) => ({ tableRow: texts.map((cellData) => ({ cellData })) });

test('lists and tables of an article', () => {
  render(
    <>
      {formatContent(
        [
          { numberedList: ['Korot', 'Osakkeet'], bulletedList: ['Energia'] },
          { table: [{ tableBody: [cells(' a\t', 'b'), cells('c', 'd ')] }] },
        ],
        360,
        740,
      )}
    </>,
  );
  // The cells are trimmed and run together into one text, across both rows: 'abcd'.
  for (const text of ['•', '1.', '2.', 'Osakkeet', 'abcd']) expect(screen.getByText(text)).toBeTruthy();
});

test('an odd part of an article costs no other', () => {
  // Silences one error message, no more.
  jest.spyOn(console, 'error').mockImplementationOnce(() => undefined);
  // An empty part, a part with just a heading, and a table with an empty cell between two filled
  // ones.
  const odd = [null, { subHeading: 'Korot' }, { table: [{ tableBody: [cells('a', null, 'b')] }] }];
  render(<>{formatContent(odd as never, 360, 740)}</>);
  for (const text of ['Korot', 'ab']) expect(screen.getByText(text)).toBeTruthy();
});

test('a text is as high as its page tells, so that no gap follows it', () => {
  const heightOf = (page: typeof screen.root) => StyleSheet.flatten(page.props.containerStyle).height;
  render(<>{formatContent([{ text: '<p>Teksti</p>' }], 360, 740)}</>);
  const page = screen.root.findByType('WebView' as never);
  // Before the page has told its height, twice the window's height is used: 2 × 740.
  expect(heightOf(page)).toBe(1480);
  // The message is the page's height as a share of its width. The view is 360 - 50 = 310 wide, so
  // 0.5 gives 155.
  fireEvent(page, 'message', { nativeEvent: { data: '0.5' } });
  expect(heightOf(page)).toBe(155);
});

test('no link of an article loads in its place, and no script runs', () => {
  // What follows on a closed page would hold up the end of the run.
  jest.useFakeTimers();
  // Stands in for the browser, so that the addresses sent to it can be counted.
  const open = jest.spyOn(WebBrowser, 'openBrowserAsync').mockResolvedValue({ type: 'opened' } as never);
  render(<>{formatContent([{ text: '<A HREF="https://bank.example">pankki</A>' }], 360, 740)}</>);
  const { source, onShouldStartLoadWithRequest: mayLoad } = screen.root.findByType('WebView' as never).props;
  expect(source.html).toContain("script-src 'none'");

  // The article's own page, loading under its base address.
  const page = { url: `${settings.publicSiteUrl}/`, navigationType: 'other', isTopFrame: true };
  expect(mayLoad(page)).toBe(true);
  // A frame inside the article may load in its place, and opens no browser.
  expect(mayLoad({ url: 'https://video.example', navigationType: 'other', isTopFrame: false })).toBe(true);
  expect(open).not.toHaveBeenCalled();
  // Android names no kind of request and no frame.
  expect(mayLoad({ url: 'https://bank.example', navigationType: 'other' })).toBe(false);
  // A click is refused even when it leads to the page's own address, and goes to the browser.
  expect(mayLoad({ ...page, navigationType: 'click' })).toBe(false);
  // Just the two refused requests were opened, in the order they were made.
  expect(open.mock.calls.map(([address]) => address)).toEqual(['https://bank.example', page.url]);
});
