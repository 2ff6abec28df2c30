/*
 * Checks that the row of period buttons keeps its layout when another period is chosen. Each case
 * lays the row out twice, for the past year and for the year to date, at the same width and gain,
 * and compares the boxes of the texts.
 */
import { render, screen } from '@testing-library/react-native';
import { WidthProvider } from '@components/kit/layout';
import { layOutOnPhone } from '@components/kit/phoneLayout';
import { PAST_YEAR, YEAR_TO_DATE } from '@core/helpers/dateRanges';
import { svKey, translation } from '@core/language/translation';
import { HistoryScaleButtons } from './HistoryScaleButtons';

/**
 * The name of the period has to stay lower than this, even where it wraps.
 */
const ROW_HEIGHT = 56;

/**
 * Relies on the order of the texts: the last one is the name of the period, and all before it
 * count as captions.
 */
async function layOutRow(period: string, width: number, gain?: number) {
  render(
    <WidthProvider value={width}>
      <HistoryScaleButtons
        type="purchaselot"
        yearToDate
        initialScale={period}
        marketValueChangePercent={gain}
        onChange={jest.fn()}
      />
    </WidthProvider>,
  );
  const boxes = await layOutOnPhone(screen.root, width);
  const texts = screen.getAllByText(/./).map((text) => boxes.get(text)!);
  return { captions: texts.slice(0, -1), periodName: texts.at(-1)! };
}

// Its names of the periods are the longest.
beforeAll(() => translation.changeLanguage(svKey));

// The case without a gain has one text fewer and is tried on a narrower phone.
test.each([
  ['a gain', 320, 14.39],
  ['a large gain', 320, 1234.56],
  ['no gain', 280, undefined],
])('the row with %s looks the same on phones, whichever period is chosen', async (_, width, gain) => {
  const { captions } = await layOutRow(PAST_YEAR, width, gain);
  const long = await layOutRow(YEAR_TO_DATE, width, gain);
  // Position and size must both match, so a caption that moves or shrinks for a longer name fails
  // here.
  expect(long.captions).toEqual(captions);
  // The name must begin to the right of the caption that reaches furthest: one at 200 with a width
  // of 40 demands more than 240.
  expect(long.periodName.left).toBeGreaterThan(Math.max(...captions.map((box) => box.left + box.width)));
  expect(long.periodName.height).toBeLessThan(ROW_HEIGHT);
});
