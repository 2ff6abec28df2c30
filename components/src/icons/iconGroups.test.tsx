/*
 * Checks the size, view box and paints of the icons kept in smaller modules. Their exports are
 * merged into one object, and a table with a row for each name gives the text that look should
 * return, first without props and then with plum as the colour. A second table covers special
 * props and icons outside the merged object, such as those of FaqIcons and SdgIcon, and a last
 * test covers goal numbers without a drawing.
 */
import type { ComponentType } from 'react';
import * as ArrowIcons from '@components/icons/ArrowIcons';
import type { IconProps, SizeProps, SquareProps } from '@components/icons/canvas';
import * as ChevronIcons from '@components/icons/ChevronIcons';
import * as CircleIcons from '@components/icons/CircleIcons';
import * as FaqIcons from '@components/icons/FaqIcons';
import * as FeedIcons from '@components/icons/FeedIcons';
import * as GoalIcons from '@components/icons/GoalIcons';
import { IconExternalLink } from '@components/icons/IconExternalLink';
import { KovraLogo } from '@components/icons/KovraLogo';
import { look } from '@components/icons/look';
import * as OrderIcons from '@components/icons/OrderIcons';
import * as RecommendIcons from '@components/icons/RecommendIcons';
import { SdgIcon } from '@components/icons/SdgIcon';
import * as UpdateIcons from '@components/icons/UpdateIcons';
import * as VisibilityIcons from '@components/icons/VisibilityIcons';

/**
 * Names must differ across these modules: with a spread the later one wins, and the earlier icon
 * of that name would go untested. The icons of FaqIcons are not merged in and have rows of their
 * own further down.
 */
const groups = {
  ...ArrowIcons,
  ...ChevronIcons,
  ...CircleIcons,
  ...FeedIcons,
  ...GoalIcons,
  ...OrderIcons,
  ...RecommendIcons,
  ...UpdateIcons,
  ...VisibilityIcons,
  IconExternalLink,
  KovraLogo,
};

/**
 * Follows the merged object, so the table has to hold a row for each icon, or it does not pass the
 * type check.
 */
type Name = keyof typeof groups;
type Icon = ComponentType<IconProps & SizeProps & SquareProps>;

const icons: Record<Name, Icon> = groups;

/** The canvas and the paints without props, and the paints in plum. An icon without a third entry keeps its own. */
const looks: Record<Name, [canvas: string, plain: string, plum?: string]> = {
  KovraLogo: ['86 x 30 | 0 0 86 30', 'black', 'plum'],

  IconCheckCircle: ['24 x 24 | 0 0 24 24', '#2BC9AF', 'plum'],
  IconCheckCircleWhite: ['24 x 24 | 0 0 24 24', '#2BC9AF', 'plum'],
  IconCircle: ['20 x 20 | 0 0 20 20', '#473729 2 at 0.15', 'plum 2 at 0.15'],
  IconCircleClose: ['24 x 24 | 0 0 24 24', '#473729 2, #473729', 'plum 2, plum'],
  IconExclamationCircle: ['24 x 24 | 0 0 24 24', 'nothing', 'plum'],
  RefreshIconCircle: ['50 x 50 | 0 0 50 50', 'black 2', 'plum 2'],

  IconVisibilityOn: ['24 x 24 | 0 0 24 24', '#473729', 'plum'],
  IconVisibilityOff: ['24 x 24 | 0 0 24 24', '#473729', 'plum'],

  IconUpdate: ['64 x 64 | 0 0 64 64', 'gradient'],
  IconUpdateSmall: ['44 x 44 | 0 0 44 44', 'gradient', 'plum'],

  IconBuyOrder: ['20 x 21 | 0 0 20 21', '#2BC9AF', 'plum'],
  IconWithdrawOrder: ['20 x 21 | 0 0 20 21', '#FFAA4D', 'plum'],

  IconChevronLeft: ['8 x 12 | 0 0 8 12', '#6E6763'],
  IconChevronRight: ['24 x 24 | 0 0 24 24', '#473729', 'plum'],
  IconChevronDown: ['12 x 8 | 0 0 12 8', 'black', 'plum'],
  IconChevronUp: ['12 x 8 | 0 0 12 8', '#473729', 'plum'],
  IconChevronDownSmall: ['13 x 13 | 0 0 13 13', 'white'],
  IconChevronUpSmall: ['13 x 13 | 0 0 13 13', 'white'],

  IconRecommend: ['24 x 24 | 0 0 24 24', '#2BC9AF', 'plum'],
  IconBriefcaseEcoGradient: ['24 x 24 | 0 0 24 24', 'gradient'],
  IconGraphRising: ['24 x 25 | 0 0 24 25', 'gradient'],

  IconCash: ['42 x 49 | 0 0 42 49', '#D8D2C9 2, #D8D2C9'],
  IconOther: ['40 x 40 | 0 0 40 40', '#D8D2C9 2, #D8D2C9'],
  IconAccount: ['42 x 50 | 0 0 42 50', '#D8D2C9 2, #D8D2C9'],
  IconSecurity: ['40 x 34 | 0 0 40 34', '#D8D2C9'],
  IconPortfolioTransaction: ['42 x 40 | 0 0 42 40', '#D8D2C9 2'],
  IconProfit: ['35 x 52 | 0 0 35 52', '#D8D2C9 2, #D8D2C9'],
  IconWithdrawal: ['43 x 46 | 0 0 43 46', '#D8D2C9 1.85321, #D8D2C9, #D8D2C9 1'],
  IconExpense: ['37 x 42 | 0 0 37 42', '#D8D2C9 2, #D8D2C9'],
  IconBell: ['24 x 24 | 0 0 24 24', '#473729'],

  IconExternalLink: ['13 x 12 | 0 0 13 12', '#2BC9AF', 'plum'],

  IconEnergy: ['32 x 32 | 0 0 32 32', '#2BC9AF'],
  IconEquality: ['32 x 32 | 0 0 32 32', '#2BC9AF'],
  IconGlobeHeart: ['32 x 32 | 0 0 33 32', '#2BC9AF'],
  IconIndustry: ['32 x 32 | 0 0 32 32', '#2BC9AF'],
  IconPoverty: ['32 x 32 | 0 0 32 32', '#2BC9AF'],
  IconWork: ['33 x 32 | 0 0 33 32', '#2BC9AF'],
  IconLamp: ['32 x 32 | 0 0 32 32', '#FFAA4D', 'plum'],
  IconWorldHeart: ['24 x 24 | 0 0 24 24', '#2BC9AF', 'plum'],

  IconArrowLeft: ['19 x 10 | 0 0 19 10', '#473729 2', 'plum 2'],
  IconArrowRight: ['19 x 10 | 0 0 19 10', '#473729 2', 'plum 2'],
  IconArrowDownSlim: ['5 x 12 | 0 0 5 12', '#FF4411', 'plum'],
  IconArrowUpSlim: ['6 x 12 | 0 0 6 12', '#2BC9AF', 'plum'],
  IconArrowRightSlim: ['13 x 7 | 0 0 13 7', '#A49E99 0.5', 'plum 0.5'],
};

// Object.entries widens the keys to string, hence the cast below. Where plum is left out it takes
// the value of plain, so IconChevronLeft has to stay '#6E6763' when a colour is passed.
test.each(Object.entries(looks))('%s', (name, [canvas, plain, plum = plain]) => {
  const icon = icons[name as Name];
  expect(look(icon, {})).toBe(`${canvas} | ${plain}`);
  expect(look(icon, { color: 'plum' })).toBe(`${canvas} | ${plum}`);
});

// These rows call look while the table is built, which lets each one pass props checked against
// its own icon; an icon that throws here keeps the whole file from running. The small word mark is
// 86 / 1.5, or 57.33, wide. The ring's pattern ends right after the width 2, so in the primary
// colour it must have no 'at 0.15'.
test.each([
  ['a small word mark', look(KovraLogo, { small: true }), /^57.3\d* x 20 .* black$/],
  ['a ring in the primary colour', look(CircleIcons.IconCircle, { color: '#2BC9AF' }), /#2BC9AF 2$/],
  ['a wide tick', look(CircleIcons.IconCheckCircleWhite, { width: 48 }), /^48 x 24 \| 0 0 48 24/],
  ['a small update sign', look(UpdateIcons.IconUpdateSmall, { width: 20 }), /^20 x 20 \| 0 0 44 44/],
  ['a question about funds', look(FaqIcons.IconFund, {}), /^32 x 32 \| 0 0 32 32 \| #2BC9AF$/],
  ['an investment, clipped', look(FaqIcons.IconInvest, {}), /^32 x 32 \| 0 0 32 32 \| #2BC9AF$/],
  ['a handshake, fitted', look(FaqIcons.IconHandShake, {}), /^42 x 42 \| 0 0 49 49 \| #2BC9AF$/],
  ['a goal in plum', look(SdgIcon, { sdgNumber: 17, color: 'plum' }), /^24 x 24 \| 0 0 24 24 \| plum$/],
  ['a goal as high as asked', look(SdgIcon, { sdgNumber: 1, height: 48 }), /^24 x 48 \| 0 0 24 48/],
  ['a tall chart, fitted', look(GoalIcons.IconWork, { size: 64 }), /^33 x 64 \| 0 0 33 32/],
])('%s', (_, drawn, expected) => expect(drawn).toMatch(expected));

test('draws no goal that there is not', () => {
  // 1 and 17 are drawn above; these are a missing number, both sides of that range and a fraction.
  // SdgIcon is called as a plain function, which works only as long as it returns null before
  // using a hook.
  [undefined, 0, 2.5, 18].forEach((sdgNumber) => expect(SdgIcon({ sdgNumber })).toBeNull());
});
