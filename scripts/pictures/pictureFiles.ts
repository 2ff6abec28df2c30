/*
 * Lists what drawPictures renders: a path, a size and the finished content of an SVG for each
 * picture. The drawing functions run while this module loads, so an import already builds all the
 * strings, and the script just picks among them. Most entries pair a scene with a tone, which lets
 * one landscape serve several products in different colors. Paths have to differ, as a later entry
 * would overwrite an earlier one.
 */
import { bank, ownBank } from './banks';
import * as Brand from './brandPictures';
import * as Faces from './faces';
import * as Illustrations from './illustrations';
import type { Canvas } from './landscape';
import { highRisk, lowRisk } from './risk';
import { rowan } from './rowan';
import * as Scenes from './scenes';
import * as Screens from './screens';
import { amber, blue, brand, gold, indigo, rose, teal, type Tone } from './tones';

/**
 * Width and height are layout units; the script doubles them for the pixels of the file.
 */
interface PictureFile extends Canvas {
  /**
   * Relative to the folder in which the script runs. The ending also picks the format: .jpg gives
   * a JPEG, anything else a PNG that may be transparent.
   */
  file: string;
  /**
   * The inside of an SVG element; the script adds the element itself, with this width and height.
   */
  drawing: string;
}

type Size = readonly [width: number, height: number];

/**
 * Scenes count in shares of the canvas, so the same one fits this square and the strips below.
 */
const square: Size = [400, 400];
/**
 * The sun is sized by the height alone: that of the mountains has a radius of 22 units in the
 * square and 7.7 here.
 */
const wide: Size = [420, 140];
const band: Size = [420, 210];
const card: Size = [420, 110];
const screen: Size = [430, 932];
/**
 * The round view takes its radius from the height, here 106 units, and leaves the sides bare.
 */
const intro: Size = [327, 228];
/**
 * Has to stay at 50 by 50, as the faces are drawn at fixed coordinates.
 */
const face: Size = [50, 50];
/**
 * A bank's name has its baseline 30 units below the middle, at 105 here. In the flatter picture of
 * 80 units it is at 70, close to the lower edge.
 */
const logo: Size = [150, 150];
/**
 * At 512 the initial of 16 units is 256 high in the app icon and about 216 in the Android
 * foreground, within the middle two thirds of about 341.
 */
const icon: Size = [512, 512];

/**
 * Draws at once and keeps only the result. A drawing function may take fewer arguments: the faces
 * ignore both canvas and tone, the banks just the tone. Without a tone, the colors of the brand
 * apply.
 */
function picture(
  file: string,
  [width, height]: Size,
  draw: (canvas: Canvas, tone: Tone) => string,
  tone = brand,
): PictureFile {
  // The same size goes to the drawing and to the record, so the browser's view and the content
  // cannot differ.
  return { file, width, height, drawing: draw({ width, height }, tone) };
}

/** Every picture that ships with the app, and one of the local back end, at the size in which it is shown. */
export const pictureFiles: readonly PictureFile[] = [
  picture('assets/products/stocks.jpg', square, Scenes.mountains, blue),
  picture('assets/products/bonds.jpg', square, Scenes.lake, teal),
  picture('assets/products/cash.jpg', square, Scenes.balance, rose),
  picture('assets/products/others.jpg', square, Scenes.woods, amber),
  picture('assets/products/fellowfinance.jpg', square, Scenes.crossing, gold),
  picture('assets/products/impact.jpg', square, Scenes.growth, indigo),
  picture('assets/products/impact-stocks.jpg', square, Scenes.woods, blue),
  picture('assets/products/impact-bonds.jpg', square, Scenes.growth, teal),
  picture('assets/products/impact-alternative.jpg', square, Scenes.windmills, indigo),
  picture('assets/products/wind-power.jpg', square, Scenes.windmills),
  picture('assets/products/solar-power.jpg', square, Scenes.sunfield),

  picture('core/src/constants/osakkeet.jpg', wide, Scenes.mountains, blue),
  picture('core/src/constants/korot.jpg', wide, Scenes.lake, teal),
  picture('core/src/constants/kateinen.jpg', wide, Scenes.balance, rose),
  picture('core/src/constants/muut.jpg', wide, Scenes.woods, amber),
  picture('core/src/constants/fellow-finance.jpg', wide, Scenes.crossing, gold),
  picture('core/src/constants/impakti.jpg', wide, Scenes.growth, indigo),

  picture('assets/feed/product1.jpg', band, Scenes.sailing),
  picture('assets/feed/product2.jpg', band, Scenes.town, blue),
  picture('assets/feed/product3.jpg', band, Scenes.woods, teal),
  picture('assets/feed/product4.jpg', band, Scenes.mountains, indigo),
  picture('assets/feed/video-link.jpg', band, Brand.film),
  picture('assets/reports/wind-park.jpg', band, Scenes.windmills, teal),

  picture('assets/questions/mies-polulla.jpg', screen, Screens.pathWithWalker),
  picture('assets/questions/start.png', intro, Illustrations.start),
  picture('assets/questions/contract.png', intro, Illustrations.contract),
  picture('assets/questions/impact.jpg', card, Scenes.quietWoods, teal),
  picture('assets/questions/etf.jpg', card, Scenes.quietMountains, blue),
  picture('assets/questions/high-risk.png', [327, 220], highRisk),
  picture('assets/questions/low-risk.png', [327, 110], lowRisk),

  picture('assets/home/rowan.png', wide, rowan),
  picture('assets/home/emptyHomeBackground.jpg', [430, 1200], Screens.morning),
  picture('assets/faq/hero-faq-mobile.jpg', [430, 200], Scenes.quietMountains),
  picture('assets/faq/hero-faq-desktop.jpg', [1000, 336], Scenes.quietMountains),

  picture('assets/feedback/neutral.png', face, Faces.neutral),
  picture('assets/feedback/happy.png', face, Faces.happy),
  picture('assets/feedback/very-happy.png', face, Faces.veryHappy),

  picture('demo-backend/portrait.png', [112, 112], Faces.portrait),

  picture('assets/banks/nordea.png', logo, bank('Nordea', '0123')),
  picture('assets/banks/danske.png', logo, bank('Danske Bank', '0202')),
  picture('assets/banks/op.png', [150, 80], bank('OP', '2301')),
  picture('assets/banks/handelsbanken.png', logo, bank('Handelsbanken', '1133')),
  picture('assets/banks/saastopankki.png', logo, bank('Säästöpankki', '3210')),
  picture('assets/banks/pop.png', logo, bank('POP Pankki', '0011')),
  picture('assets/banks/kovra.png', logo, ownBank),
  picture('assets/banks/spankki.png', logo, bank('S-Pankki', '1313')),
  picture('assets/banks/alandsbanken.png', logo, bank('Ålandsbanken', '2020')),

  picture('assets/app/welcome.jpg', screen, Screens.archipelago),
  picture('assets/app/maintenance.png', intro, Illustrations.maintenance),
  picture('assets/app/icon.png', icon, Brand.appIcon),
  picture('assets/app/adaptive-icon-foreground.png', icon, Brand.iconForeground),
  picture('assets/app/adaptive-icon-background.png', icon, Brand.iconBackground),
  picture('assets/app/notification-icon.png', [48, 48], Brand.notificationIcon),
  picture('assets/app/splash-kovra.png', [642, 1389], Brand.splash),
  picture('assets/app/splash-logo.png', [576, 576], Brand.splashLogo),
];
