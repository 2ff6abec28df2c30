import type { Canvas } from './landscape';
import { mountains, type Scene } from './scenes';
import { amber, blue, brand, gold, indigo, rose, teal, type Tone } from './tones';

export interface PictureFile extends Canvas {
  file: string;
  drawing: string;
}

type Size = readonly [width: number, height: number];

const square: Size = [400, 400];
const wide: Size = [420, 140];
const band: Size = [420, 210];
const screen: Size = [430, 932];
const intro: Size = [327, 228];

function picture(file: string, [width, height]: Size, scene: Scene, tone: Tone): PictureFile {
  return { file, width, height, drawing: scene({ width, height }, tone) };
}

const m = mountains;
export const pictureFiles: readonly PictureFile[] = [
  picture('assets/products/stocks.jpg', square, m, blue),
  picture('assets/products/bonds.jpg', square, m, teal),
  picture('assets/products/cash.jpg', square, m, rose),
  picture('assets/products/others.jpg', square, m, amber),
  picture('assets/products/fellowfinance.jpg', square, m, gold),
  picture('assets/products/impact.jpg', square, m, indigo),
  picture('assets/products/impact-stocks.jpg', square, m, blue),
  picture('assets/products/impact-bonds.jpg', square, m, teal),
  picture('assets/products/impact-alternative.jpg', square, m, indigo),
  picture('assets/products/wind-power.jpg', square, m, brand),
  picture('assets/products/solar-power.jpg', square, m, brand),
  picture('core/src/constants/osakkeet.jpg', wide, m, blue),
  picture('core/src/constants/korot.jpg', wide, m, teal),
  picture('core/src/constants/kateinen.jpg', wide, m, rose),
  picture('core/src/constants/muut.jpg', wide, m, amber),
  picture('core/src/constants/fellow-finance.jpg', wide, m, gold),
  picture('core/src/constants/impakti.jpg', wide, m, indigo),
  picture('assets/feed/product1.jpg', band, m, brand),
  picture('assets/feed/product2.jpg', band, m, blue),
  picture('assets/feed/product3.jpg', band, m, indigo),
  picture('assets/feed/product4.jpg', band, m, teal),
  picture('assets/feed/video-link.jpg', band, m, brand),
  picture('assets/feedback/neutral.png', [50, 50], m, brand),
  picture('assets/feedback/happy.png', [50, 50], m, brand),
  picture('assets/feedback/very-happy.png', [50, 50], m, brand),
  picture('assets/banks/nordea.png', [150, 150], m, brand),
  picture('assets/banks/danske.png', [150, 150], m, brand),
  picture('assets/banks/op.png', [150, 80], m, brand),
  picture('assets/banks/handelsbanken.png', [150, 150], m, brand),
  picture('assets/banks/saastopankki.png', [150, 150], m, brand),
  picture('assets/banks/pop.png', [150, 150], m, brand),
  picture('assets/banks/kovra.png', [150, 150], m, brand),
  picture('assets/banks/spankki.png', [150, 150], m, brand),
  picture('assets/banks/alandsbanken.png', [150, 150], m, brand),
  picture('assets/questions/mies-polulla.jpg', screen, m, brand),
  picture('assets/questions/start.png', intro, m, brand),
  picture('assets/questions/contract.png', intro, m, brand),
  picture('assets/questions/impact.jpg', band, m, indigo),
  picture('assets/questions/etf.jpg', band, m, blue),
  picture('assets/questions/high-risk.png', [327, 220], m, brand),
  picture('assets/questions/low-risk.png', [327, 220], m, brand),
  picture('assets/home/rowan.png', wide, m, brand),
  picture('assets/home/emptyHomeBackground.jpg', [430, 1200], m, brand),
  picture('assets/reports/wind-park.jpg', band, m, brand),
  picture('assets/faq/hero-faq-mobile.jpg', [430, 200], m, brand),
  picture('assets/faq/hero-faq-desktop.jpg', [1000, 336], m, brand),
  picture('assets/app/welcome.jpg', screen, m, brand),
  picture('assets/app/maintenance.png', intro, m, brand),
  picture('assets/app/icon.png', [512, 512], m, brand),
  picture('assets/app/adaptive-icon-foreground.png', [512, 512], m, brand),
  picture('assets/app/adaptive-icon-background.png', [512, 512], m, brand),
  picture('assets/app/notification-icon.png', [48, 48], m, brand),
  picture('assets/app/splash-kovra.png', [642, 1389], m, brand),
];
