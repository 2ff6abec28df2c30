/*
 * Draws four small pictures in a row that explain how to photograph an identity document. Each is
 * a vector drawing on a tile of the same size and colour, built from shared pieces. Within a
 * drawing later shapes cover earlier ones, so the order of the elements matters.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Path, Rect } from 'react-native-svg';
import { Canvas, Outline } from '@components/icons/canvas';
import { FlexRow } from '@components/kit/layout';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';

/**
 * Serves as the background and also as the outline of white shapes, so that those lines look cut
 * out of them.
 */
const TILE = '#C7C5C2';

/** The steps: take the document, lay it on a table, photograph it from above, send the picture. */
export const IdentityCardHelpImages = () => (
  <FlexRow style={styles.row}>
    <IconHand />
    <IconDeskApp />
    <IconDesk />
    <IconSendMobile />
  </FlexRow>
);

/**
 * All drawings use coordinates from 0 to 64 in both directions. Shapes that run to 64, such as the
 * arms, end at the lower edge, and the tile clips its corners.
 */
const Tile = ({ children }: PropsWithChildren) => (
  <View style={styles.tile}>
    <Canvas width={64} height={64}>
      {children}
    </Canvas>
  </View>
);

/** A hand holds an identity card. */
const IconHand = () => (
  <Tile>
    <Rect x={12} y={12} width={40} height={26} rx={3} fill={Colors.white} />
    <Circle cx={21.5} cy={21} r={3.5} fill={Colors.primary} />
    <Path fill={Colors.primary} d="M15 32a6.5 6.5 0 0 1 13 0z" />
    <Outline color={TILE} width={2}>
      <Path d="M33 20h13M33 25h13M33 30h8" />
    </Outline>
    <Path
      fill={Colors.white}
      stroke={TILE}
      strokeWidth={2}
      strokeLinejoin="round"
      d="M24 64v-9l-7.2-9.4a3.6 3.6 0 0 1 5.6-4.5l5.1 5.4V36.5a3.5 3.5 0 0 1 7 0V43l9.3 2.4a5 5 0 0 1 3.7 4.9c0 5.2-1.6 7.3-2.5 9.4V64z"
    />
  </Tile>
);

/**
 * The top lies at height 46 and is 4 thick, so it covers 44 to 48. Whatever stands above it has to
 * end before that: the dashed lines of the person's phone stop at 29 + 14 = 43. Moving the table
 * means adjusting both drawings that use it.
 */
const Table = () => (
  <Outline color={Colors.white} width={4}>
    <Path d="M10 46h44M16 46v10M48 46v10" />
  </Outline>
);

/** An arrow points down onto a table. */
const IconDeskApp = () => (
  <Tile>
    <Table />
    <Outline color={Colors.primary} width={4}>
      <Path d="M32 12v22M23 26l9 9l9-9" />
    </Outline>
  </Tile>
);

/** A person holds a phone above a table. */
const IconDesk = () => (
  <Tile>
    <Circle cx={15} cy={14} r={5.5} fill={Colors.white} />
    <Path
      fill={Colors.white}
      d="M7 42V29a7 7 0 0 1 7-7h4c1.5 0 2.8.5 3.9 1.4l5.6 4.6h8.5a2.5 2.5 0 0 1 0 5H26.6c-.6 0-1.1-.2-1.6-.6L22 30v12z"
    />
    <Path stroke={Colors.primary} strokeWidth={4} strokeLinecap="round" d="M34 25h13" />
    <Path stroke={Colors.primary} strokeWidth={1.5} strokeDasharray="2.5 2.5" d="M38 29l-6 14M43 29l6 14" />
    <Table />
  </Tile>
);

/** A hand holds a phone that has sent the picture. */
const IconSendMobile = () => (
  <Tile>
    <Path
      fill={Colors.white}
      d="M21 64v-8c-4-3-6-7-6-12v-9a3 3 0 0 1 6 0zM43 64V30a3 3 0 0 1 6 0v17c0 4-1 7-3 9v8z"
    />
    <Rect x={20} y={8} width={24} height={42} rx={4} fill={Colors.white} stroke={TILE} strokeWidth={2} />
    <Outline color={Colors.primary} width={3.5}>
      <Path d="M26.5 28.5l4 4l7.5-8" />
    </Outline>
  </Tile>
);

/**
 * Four tiles of 64 take 256 of the 328, which leaves 72, or three gaps of 24. On a narrower screen
 * the gaps shrink.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', maxWidth: 328, marginBottom: Spacing.S24 },
  tile: { borderRadius: BorderRadius.default, backgroundColor: TILE, overflow: 'hidden' },
});
