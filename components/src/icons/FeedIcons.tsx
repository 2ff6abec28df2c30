/*
 * Draws the pictograms of the feed, nearly all of them in the same frame. Strokes go inside
 * `Lines`, which sets their look in one place, while filled accents in light brown stand outside
 * it. Where `EuroSign` is used, it is placed by its middle, in the units of the pictogram around
 * it. The bell is the exception, with a plain canvas and a colour of its own.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { Canvas, type BoxProps } from '@components/icons/canvas';
import { EuroSign } from '@components/icons/EuroSign';
import { lightBrown, Lines, Pictogram } from '@components/icons/feedCanvas';

/**
 * The euro sign has the same middle as the coin, 20, 9; its height of 9 stays well inside the
 * coin's diameter of 16. Move both together.
 */
export function IconCash() {
  return (
    <Pictogram width={42} height={49}>
      <Lines>
        <Path d="M10.4 47v-4.8c-4-2.4-6.4-6-6.4-10 0-7 7-12.4 15.6-12.4H23c2.6 0 5 .5 7.2 1.4l5.2-2.6v5.6c1.5 1.4 2.6 3 3.2 4.7H41v7.2h-2.8c-1 2-2.6 3.8-4.8 5.3V47h-6v-3h-11v3Z" />
        <Path d="M31 28.4v.2" />
        <Circle cx={20} cy={9} r={8} />
      </Lines>
      <EuroSign color={lightBrown} x={20} y={9} height={9} />
    </Pictogram>
  );
}

/**
 * A letter i in a ring, made of a bar and a dot. The bar runs from x 18.6 to 21.4, which centres
 * it on 20 like the dot and the ring.
 */
export function IconOther() {
  return (
    <Pictogram width={40} height={40}>
      <Lines>
        <Circle cx={20} cy={20} r={18} />
      </Lines>
      <Path fill={lightBrown} d="M18.6 17h2.8v13h-2.8z" />
      <Circle fill={lightBrown} cx={20} cy={12} r={1.9} />
    </Pictogram>
  );
}

/**
 * Two arrows chase each other around the sign. The second path is the first turned by half a
 * circle about 21, 25: the start at 2.6, 25 becomes 39.4, 25. A change to one needs its mirrored
 * change in the other.
 */
export function IconAccount() {
  return (
    <Pictogram width={42} height={50}>
      <Lines>
        <Path d="M2.6 25a18.4 18.4 0 0 1 32.5-11.83m0-8.57v8.57h-8.5" />
        <Path d="M39.4 25A18.4 18.4 0 0 1 6.9 36.83m0 8.57v-8.57h8.5" />
      </Lines>
      <EuroSign color={lightBrown} x={21} y={25} height={17} />
    </Pictogram>
  );
}

/**
 * Does without `Lines`: the case is a filled shape with its inside cut out, so the width of its
 * outline is fixed in the path, at 2 units along the top, from y 6 to y 8.
 */
export function IconSecurity() {
  return (
    <Pictogram width={40} height={34}>
      <Path
        fill={lightBrown}
        d="M36.2 6a3.6 3.6 0 0 1 3.35 2.27q.25.64.25 1.33v20.6a3.6 3.6 0 0 1-2.27 3.35q-.64.25-1.33.25H3.8a3.6 3.6 0 0 1-3.35-2.27A4 4 0 0 1 .2 30.2V9.6a3.6 3.6 0 0 1 2.27-3.35Q3.11 6 3.8 6h8.6V3.6A3.4 3.4 0 0 1 14.55.44Q15.15.2 15.8.2h8.4a3.4 3.4 0 0 1 3.16 2.15q.24.6.24 1.25V6zM14.4 3.6V6h11.2V3.6a1.4 1.4 0 0 0-.88-1.3q-.25-.1-.52-.1h-8.4a1.4 1.4 0 0 0-1.3.88q-.1.25-.1.52M3.8 8A1.6 1.6 0 0 0 2.3 9.01q-.1.29-.11.59v20.6a1.6 1.6 0 0 0 1.01 1.49q.29.1.59.11h32.4a1.6 1.6 0 0 0 1.49-1.01q.1-.29.11-.59V9.6a1.6 1.6 0 0 0-1.01-1.49A2 2 0 0 0 36.2 8z"
      />
      <EuroSign color={lightBrown} x={20} y={20} height={14} />
    </Pictogram>
  );
}

/**
 * A face with two antennae, symmetrical about x 21: the eyes at 15.4 and 26.6 and the knobs at 11
 * and 31 each add up to 42. Keep that sum when moving one of a pair. The antennae stop at the rims
 * of their knobs, not at their centres.
 */
export function IconPortfolioTransaction() {
  return (
    <Pictogram width={42} height={40}>
      <Lines>
        <Rect x={7} y={12} width={28} height={25} rx={6} />
        <Path d="M4 20H2.6A1.6 1.6 0 0 0 1 21.6v5.8A1.6 1.6 0 0 0 2.6 29H4m34-9h1.4a1.6 1.6 0 0 1 1.6 1.6v5.8a1.6 1.6 0 0 1-1.6 1.6H38" />
        <Path d="M14 12l-2.3-6.9M28 12l2.3-6.9" />
        <Circle cx={11} cy={3.2} r={2} />
        <Circle cx={31} cy={3.2} r={2} />
        <Circle cx={15.4} cy={21.4} r={2} />
        <Circle cx={26.6} cy={21.4} r={2} />
        <Path d="M15 29.4c3.4 2.8 8.6 2.8 12 0" />
      </Lines>
    </Pictogram>
  );
}

/**
 * The three strokes all end at y 11, and the middle one starts higher, at 1 instead of 4. The coin
 * spans x 1 to 34 in a width of 35, which leaves a unit on either side for its stroke.
 */
export function IconProfit() {
  return (
    <Pictogram width={35} height={52}>
      <Lines>
        <Path d="M7.5 4v7m10-10v10m10-7v7" />
        <Circle cx={17.5} cy={34.5} r={16.5} />
      </Lines>
      <EuroSign color={lightBrown} x={17.5} y={34.5} height={16} />
    </Pictogram>
  );
}

/**
 * The coin over the hand carries a euro path of its own, thickened by a stroke of 1, so changes to
 * `EuroSign` do not reach it. `Lines` is also given its own width here.
 */
export function IconWithdrawal() {
  return (
    <Pictogram width={43} height={46}>
      <Lines width={1.85321}>
        <Circle cx={22} cy={11.5} r={10.5} />
        <Path d="M1 27.5h6V44H1" />
        <Path d="M7 30h6.4c3.6 0 5.2 3.2 8.6 3.2h5.4a2.6 2.6 0 0 1 0 5.2h-7.8m10.8-2.5 7.6-4.5a2.8 2.8 0 0 1 3 4.6l-12.4 7.6c-1.2.8-2.6 1-4 .6L14 41.6H7" />
      </Lines>
      <Path
        fill={lightBrown}
        stroke={lightBrown}
        strokeWidth={1}
        d="M25 16.22A5 5 0 0 1 19.57 15a5 5 0 0 1-1.14-1.86H16.9v-.7h1.34a5 5 0 0 1 0-1.9H16.9v-.7h1.53a5 5 0 0 1 1.14-1.86A5 5 0 0 1 25 6.8a5 5 0 0 1 1.58.96l-.6.67a4.1 4.1 0 0 0-4.52-.69 4 4 0 0 0-2.07 2.12h5.41v.7h-5.64a4 4 0 0 0 0 1.9h5.24v.7h-5a4.1 4.1 0 0 0 3.66 2.5 4 4 0 0 0 2.92-1.07l.6.67a5 5 0 0 1-1.58.97"
      />
    </Pictogram>
  );
}

/**
 * A receipt with a torn lower edge that zigzags between y 40 and y 36. The paper runs from x 3 to
 * 34, so its middle is 18.5, where the sign and the line below it are centred as well.
 */
export function IconExpense() {
  return (
    <Pictogram width={37} height={42}>
      <Lines>
        <Path d="M3 1h31v39l-5.2-4-5.2 4-5.1-4-5.1 4-5.2-4L3 40z" />
        <Path d="M11.5 28.6h14" />
      </Lines>
      <EuroSign color={lightBrown} x={18.5} y={15} height={14} />
    </Pictogram>
  );
}

/**
 * Takes a `style` from its caller, unlike the pictograms above, but no colour: the fill is fixed.
 * Bell and clapper are one path, so they cannot be coloured apart.
 */
export function IconBell({ style }: BoxProps) {
  return (
    <Canvas width={24} height={24} style={style}>
      <Path
        fill="#473729"
        d="M12.85 2.2v.6a6.8 6.8 0 0 1 5.52 4.28q.48 1.2.48 2.52v2a5.5 5.5 0 0 0 1.13 3.39l.6.8.02.02q.26.36.27.8.03.45-.18.83-.21.39-.6.6-.38.22-.8.21H4.7q-.42 0-.8-.2a1.5 1.5 0 0 1-.6-.6q-.21-.4-.18-.83a1.5 1.5 0 0 1 .29-.83l.6-.79q.56-.77.83-1.55.3-.84.3-1.85v-2a6.8 6.8 0 0 1 3.1-5.73 7 7 0 0 1 2.9-1.07v-.6a.85.85 0 1 1 1.7 0M12 4.45A5.1 5.1 0 0 0 7.21 7.7a5 5 0 0 0-.36 1.9v2A7.2 7.2 0 0 1 5.39 16l-.42.55h14.06l-.41-.54a7.22 7.22 0 0 1-1.47-4.41v-2a5.1 5.1 0 0 0-3.25-4.79 5 5 0 0 0-1.9-.36M10.64 20.1a1.74 1.74 0 0 0 2.33.36 1.7 1.7 0 0 0 .68-.86.85.85 0 0 1 1.53.73 3.43 3.43 0 0 1-4.16 1.98 3.4 3.4 0 0 1-2.26-2.18.85.85 0 0 1 1.62-.46q.1.24.26.43"
      />
    </Canvas>
  );
}
