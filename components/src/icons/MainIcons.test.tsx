/*
 * Checks what each icon of MainIcons draws: its canvas, its view box and its paints, with and
 * without a colour. One table holds the expected text for each exported name, and look renders the
 * icon and writes the text to compare. Further tests cover icons that take a size, list the icons
 * that drop a style, and make sure that icons drawn together do not share the ids of their clips
 * and gradients.
 */
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ClipPath, G, LinearGradient } from 'react-native-svg';
import type { IconProps, SizeProps, SquareProps } from '@components/icons/canvas';
import { look } from '@components/icons/look';
import * as MainIcons from '@components/icons/MainIcons';

/**
 * The names of the values that the module exports, so a new icon without a row in the table is a
 * type error.
 */
type Name = keyof typeof MainIcons;
/**
 * All of these props are optional, so one type serves for icons that read different ones, and an
 * empty object is enough to draw.
 */
type Props = IconProps & SizeProps & SquareProps & { scale?: number };
type Icon = ComponentType<Props>;

const icons: Record<Name, Icon> = MainIcons;
const grid = '24 x 24 | 0 0 24 24';
const teal = '#2BC9AF';
const green = '#00C2A1';
const brown = '#473729';

/** The canvas, the paints without a colour, and the paints in plum where the icon reads a colour. */
const looks: Record<Name, [canvas: string, plain: string, plum?: string]> = {
  IconPencil: [grid, 'nothing', 'plum, plum 0.3'],
  IconExclamationCircle: [grid, 'nothing', 'plum'],
  IconPortfolio: [grid, 'nothing', 'plum'],
  IconImpact: [grid, 'nothing', 'plum'],
  IconProfile: [grid, 'nothing', 'plum'],
  IconHome: [grid, 'nothing', 'plum'],
  IconReport: [grid, 'nothing', 'plum'],
  IconCheckCircle: [grid, teal, 'plum'],
  IconCheckCircleWhiteBg: [grid, `${teal}, #FFFFFF`, 'plum, #FFFFFF'],
  IconPoverty: [grid, `${green} 1.5`, 'plum 1.5'],
  IconEquality: [grid, `${green} 1.5`, 'plum 1.5'],
  IconGlobeHeart: [grid, `${green} 1.5`, 'plum 1.5'],
  IconTravel: [grid, `${green} 1.5`, 'plum 1.5'],
  IconPeopleSm: [grid, green],
  IconAddCircle: [grid, `${teal}, #FFFFFF`],
  IconCloseCircle: [grid, 'rgba(82,73,65,0.4) at 0.3, white', 'plum at 0.3, white'],

  IconCashTransaction: ['20 x 20 | 0 0 20 20', '#FFAA4D', 'plum'],
  IconTransaction: ['20 x 18 | 0 0 20 18', teal, 'plum'],
  IconPortfolioReport: ['24 x 25 | 0 0 24 25', teal],
  IconProfileSmall: ['16 x 16 | 0 0 16 16', 'nothing', 'plum'],
  IconEmail: ['16 x 17 | 0 0 16 17', `${teal} 1.5`],
  IconPhone: ['17 x 17 | 0 0 17 17', `${teal} 1.5`],
  IconCheckCircleWhite: ['25 x 24 | 0 0 25 24', `${teal}, #fff`],
  IconCheckCircleOutline: ['16 x 17 | 0 0 16 17', teal],
  IconCheckCircleSm: ['16 x 17 | 0 0 16 17', `${teal}, white`],
  IconCheckCircleWhiteBgLg: ['40 x 40 | 0 0 40 40', `${teal}, white`],
  IconCheckmarkCircle: ['20 x 20 | 0 0 20 20', teal, 'plum'],
  IconCheckmarkDisabled: ['20 x 20 | 0 0 20 20', '#A49E99'],
  IconCheckmarkCircleSmall: ['17 x 16 | 0 0 17 16', teal],
  IconRemoveCircle: ['17 x 16 | 0 0 17 16', '#6E6763, #6E6763 1.5'],
  IconCircleMedium: ['24 x 25 | 0 0 24 25', `${teal} 1.5`],
  IconCircleSmall: ['17 x 16 | 0 0 17 16', '#EBEBEA 2'],
  IconCheckCircleWhiteNotChecked: ['25 x 24 | 0 0 25 24', '#EBEBEA 2'],
  IconNavigationDownCircle: ['16 x 16 | 0 0 16 16', 'white 1.5'],
  IconCalendar: ['16 x 16 | 0 0 24 24', teal, 'plum'],
  IconCalendarFilter: ['24 x 25 | 0 0 24 25', green],
  IconError: [grid, '#FF4411', 'plum'],
  IconInfoReverse: [grid, '#fff'],
  IconSingle: [grid, teal, 'plum'],
  IconBack: [grid, brown, 'plum'],
  IconNotification: [grid, 'white'],
  IconNotificationBlack: [grid, 'rgba(61,52,45,0.7)'],
  IconSaveTheWorldSmall: ['23 x 22 | 0 0 23 22', `${teal} 1.25, #fff, #fff 3.25`],
  IconBriefcase: ['20 x 20 | 0 0 20 20', `${green} 1.5`, 'plum 1.5'],
  IconGraph: [grid, teal, 'plum'],
  IconDownload: ['20 x 20 | 0 0 20 20', teal, 'plum'],
  IconClearCache: ['20 x 20 | 0 0 1024 1024', 'black', 'plum'],

  IconClose: [grid, brown, 'plum'],
  IconPlus: ['25 x 24 | 0 0 25 24', `${teal} 2`, 'plum 2'],
  IconInfo: ['20 x 20 | 0 0 20 20', 'nothing', 'plum'],
  NewsIcon: ['undefined x undefined | 0 0 442 442', 'black', 'plum'],
  IconCo2: [grid, `${teal} 1.5`, 'plum 1.5'],
  IconUnitedNations: [grid, teal, 'plum'],
  IconWind: [grid, teal, 'plum'],
  IconBriefcaseEco: [grid, `${teal} 1.5`, 'plum 1.5'],
  IconCarEco: [grid, teal, 'plum'],
  IconBanana: [grid, teal, 'plum'],
  DocumentInfoIcon: [grid, teal, 'plum'],
  IconBriefcaseLarge: [grid, teal, 'plum'],
  IconFileLarge: [grid, teal, 'plum'],
  IconContractLarge: [grid, teal, 'plum'],
  IconAssingmentLarge: ['20 x 24 | 0 0 20 24', teal, 'plum'],

  IconPortfolioBig: ['48 x 48 | 0 0 48 48', brown],
  IconPortfolioError: ['56 x 56 | 0 0 56 56', 'nothing', 'plum'],
  IconMessageBig: ['52 x 54 | 0 0 52 54', 'gradient'],
  IconThumb: ['53 x 48 | 0 0 53 48', 'gradient'],
  IconFeedback: ['52 x 52 | 0 0 52 52', 'gradient'],
  IconAlert: ['64 x 54 | 0 0 64 54', 'gradient'],
  IconWarning: ['56 x 56 | 0 0 56 56', 'nothing', 'plum'],
  IconSadNotification: ['50 x 42 | 0 0 50 42', brown, `${brown}, plum`],
  IconMoneyBag: ['48 x 48 | 0 0 48 48', `${brown}, ${brown} 2`],
  IconRisingStock: ['49 x 49 | 0 0 49 49', `${brown} 2, ${brown}`],
  IconMoneyHand: ['64 x 64 | 0 0 64 64', `${brown}, ${brown} 1.85321`],
};

// A row without a third text expects the same paints for both drawings, which pins down that the
// icon ignores a colour: IconEmail stays '#2BC9AF 1.5' when plum is passed.
test.each(Object.entries(looks))('%s', (name, [canvas, plain, plum = plain]) => {
  const icon = icons[name as Name];
  expect(look(icon, {})).toBe(`${canvas} | ${plain}`);
  // Plum is none of the plain paints, so where it shows up it came from the prop.
  expect(look(icon, { color: 'plum' })).toBe(`${canvas} | ${plum}`);
});

// Shows how sizes reach the view box. IconClose and IconAssingmentLarge let it follow the canvas,
// so scale 4 turns 20 x 24 into 80 x 96 in both parts, while IconPlus, IconInfo and IconCo2 keep
// theirs and have the drawing scaled to fit. Only the canvas is compared, hence toContain.
test.each<[Name, Props, string]>([
  ['IconClose', { width: 48, height: 24 }, '48 x 24 | 0 0 48 24'],
  ['IconPlus', { width: 45, height: 45 }, '45 x 45 | 0 0 25 24'],
  ['IconInfo', { width: 14, height: 14 }, '14 x 14 | 0 0 20 20'],
  ['IconCo2', { size: 48 }, '48 x 48 | 0 0 24 24'],
  ['IconAssingmentLarge', { scale: 4 }, '80 x 96 | 0 0 80 96'],
])('%s in the size %j', (name, props, canvas) => expect(look(icons[name], props)).toContain(canvas));

// An icon that begins to pass its style on has to leave this list, and one that stops has to join
// it.
test('the icons that ignore a style', () => {
  const ignoresStyle = (name: string) => {
    const Icon = icons[name as Name];
    // JSON.stringify calls toJSON of the render result, so the text searched is the rendered tree
    // with its styles.
    return !JSON.stringify(render(<Icon style={{ marginLeft: 77 }} />)).includes('"marginLeft":77');
  };
  // The names are sorted, so the order of the exports does not matter; the list has to stay in the
  // order of sort, which puts capitals before small letters.
  expect(Object.keys(icons).filter(ignoresStyle).sort().join(' ')).toBe(
    'IconBriefcase IconCalendarFilter IconCheckCircleOutline IconCheckCircleWhite IconCheckCircleWhiteBgLg ' +
      'IconCheckCircleWhiteNotChecked IconCheckmarkDisabled IconCircleMedium IconCircleSmall IconClearCache ' +
      'IconClose IconDownload IconEmail IconGraph IconHome IconImpact IconInfoReverse IconMoneyHand ' +
      'IconNotification IconNotificationBlack IconPhone IconPortfolio IconPortfolioBig IconPortfolioReport ' +
      'IconProfile IconRemoveCircle IconSaveTheWorldSmall IconUnitedNations NewsIcon',
  );
});

// IconThumb is drawn twice because an id fixed in the component would clash between two copies of
// the same icon.
test('icons on one screen are clipped and painted by their own definitions', () => {
  const screen = render(
    <>
      <MainIcons.IconEmail />
      <MainIcons.IconPhone />
      <MainIcons.IconThumb />
      <MainIcons.IconThumb />
    </>,
  );
  const definitions = [
    ...screen.UNSAFE_getAllByType(ClipPath),
    ...screen.UNSAFE_getAllByType(LinearGradient),
  ];
  const ids = definitions.map(({ props }) => props.id);
  expect(new Set(ids).size).toBe(4);
  for (const id of ids) {
    const reference = `url(#${id})`;
    // Clips are referred to by clipPath and gradients by fill, so both props are looked at.
    // Exactly one group may point at each id: none would mean an unused definition, two a shared
    // one.
    expect(
      screen.UNSAFE_getAllByType(G).filter(({ props }) => [props.fill, props.clipPath].includes(reference)),
    ).toHaveLength(1);
  }
});
