/*
 * Draws exclamation and information signs. One disc path serves three icons that differ in colour
 * and wrapper, and one private speech bubble serves two more that differ in colour alone. A change
 * to either shape therefore shows up in all of its users.
 */
import { View } from 'react-native';
import { Path } from 'react-native-svg';
import { Canvas, Clipped, type ColorProps, type IconProps, type SizeProps } from '@components/icons/canvas';
import { IconContainer } from '@components/icons/IconContainer';
import { Colors } from '@core/constants/Colors';

/** An exclamation mark cut out of a disc of 20 units, in the middle of 24. */
const exclamationDisc =
  'M2 12a10 10 0 0 1 20 0a10 10 0 0 1-20 0zM11 7.25v5.85a1 1 0 0 0 2 0v-5.85a1 1 0 0 0-2 0zM10.75 16.25a1.25 1.25 0 0 0 2.5 0a1.25 1.25 0 0 0-2.5 0z';

/**
 * The mark is a hole, not a second colour, because its contours run against the disc's. Whatever
 * lies behind the icon shows through it.
 */
export function IconExclamationCircle({ color, style }: IconProps) {
  return (
    <View style={style}>
      <IconContainer>
        <Path fill={color} d={exclamationDisc} />
      </IconContainer>
    </View>
  );
}

/**
 * The error colour applies only when no colour is passed, since a default covers undefined alone.
 */
export function IconError({ color = Colors.error, style }: IconProps) {
  return (
    <Canvas width={24} height={24} style={style}>
      <Path fill={color} d={exclamationDisc} />
    </Canvas>
  );
}

/**
 * With a white disc, the mark can be read only against a background of another colour.
 */
export function IconInfoReverse() {
  return (
    <Canvas width={24} height={24}>
      <Path fill="#fff" d={exclamationDisc} />
    </Canvas>
  );
}

/**
 * Width and height can be set apart, but the grid stays 20 by 20. By SVG's default the drawing
 * keeps its proportions, so 40 by 20 still gives a sign 20 units wide.
 */
export function IconInfo({ color, width = 20, height = 20, style }: IconProps & SizeProps) {
  return (
    <Canvas width={width} height={height} viewBox="0 0 20 20" style={style}>
      <Path
        fill={color}
        d="M1 10a9 9 0 0 1 18 0a9 9 0 0 1-18 0zM2.5 10a7.5 7.5 0 0 0 15 0a7.5 7.5 0 0 0-15 0zM9.25 9.25a.75.75 0 0 1 1.5 0v4.5a.75.75 0 0 1-1.5 0zM9 6.4a1 1 0 0 1 2 0a1 1 0 0 1-2 0z"
      />
    </Canvas>
  );
}

/**
 * Not exported: the two icons below choose the colour and offer no props. The mark is inked inside
 * a hollow bubble, unlike the cut-out in the disc above.
 */
function SpeechBubble({ color }: ColorProps) {
  return (
    <Canvas width={24} height={24}>
      <Clipped width={24} height={24}>
        <Path
          fill={color}
          d="M2.5 8.25a5.25 5.25 0 0 1 5.25-5.25h8.5a5.25 5.25 0 0 1 5.25 5.25v4.5a5.25 5.25 0 0 1-5.25 5.25h-3.48l-3.06 2.52a1.35 1.35 0 0 1-2.21-1.04v-1.49a5.25 5.25 0 0 1-5-5.24zM4 8.25v4.5a3.75 3.75 0 0 0 3.75 3.75a1.25 1.25 0 0 1 1.25 1.25v1.41l2.88-2.37a1.25 1.25 0 0 1 .8-.29h3.57a3.75 3.75 0 0 0 3.75-3.75v-4.5a3.75 3.75 0 0 0-3.75-3.75h-8.5a3.75 3.75 0 0 0-3.75 3.75zM11.25 7.25a.75.75 0 0 1 1.5 0v4.17a.75.75 0 0 1-1.5 0zM11.05 13.8a.95.95 0 0 1 1.9 0a.95.95 0 0 1-1.9 0z"
        />
      </Clipped>
    </Canvas>
  );
}

export function IconNotification() {
  return <SpeechBubble color="white" />;
}

/**
 * Takes its colour from the shared constants, so it follows changes to the secondary text colour.
 */
export function IconNotificationBlack() {
  return <SpeechBubble color={Colors.textSecondary} />;
}
