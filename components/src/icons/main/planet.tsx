/*
 * Draws pictures about nature, travel and energy, from a sprouting plant to a wind turbine and a
 * banana. Some are stroked centre lines and some are filled shapes. Several leave part of an
 * outline open so that a heart, leaf or plane can sit in the gap without lines crossing it. Those
 * with a size prop scale a grid of 24 units, and the rest keep fixed dimensions.
 */
import { View } from 'react-native';
import { Path } from 'react-native-svg';
import {
  Canvas,
  Clipped,
  Outline,
  type ColorProps,
  type IconProps,
  type SquareProps,
} from '@components/icons/canvas';
import { IconContainer } from '@components/icons/IconContainer';
import { Colors } from '@core/constants/Colors';

/**
 * Stem and ground overlap between y 20 and 21.5. Both wind the same way, so nonzero filling merges
 * them, where evenodd would cut a gap at the foot. The upper leaf's inner contour runs the
 * opposite way to its outer one and therefore stays open.
 */
export function IconImpact({ color }: ColorProps) {
  return (
    <IconContainer>
      <Path
        fill={color}
        fillRule="nonzero"
        d="M4 21.5a.75.75 0 0 1 0-1.5h16a.75.75 0 0 1 0 1.5zM12.75 20.75a.75.75 0 0 1-1.5 0v-11.25a.75.75 0 0 1 1.5 0zM11.78 16.28a.75.75 0 0 1 .44 1.44a6.75 6.75 0 0 1-8.72-6.47a.75.75 0 0 1 .6-.74a7.25 7.25 0 0 1 8.65 6.42a.75.75 0 0 1-1.5.14a5.75 5.75 0 0 0-6.21-5.18a5.25 5.25 0 0 0 6.74 4.39zM11.78 15.72a.75.75 0 0 1 .44-1.44a5.25 5.25 0 0 0 6.74-4.39a5.75 5.75 0 0 0-6.21 5.18a.75.75 0 0 1-1.5-.14a7.25 7.25 0 0 1 8.65-6.42a.75.75 0 0 1 .6.74a6.75 6.75 0 0 1-8.72 6.47zM11.6 10.13a4.75 4.75 0 0 1 0-8.01a.75.75 0 0 1 .8 0a4.75 4.75 0 0 1 0 8.01a.75.75 0 0 1-.8 0zM12 8.56a3.25 3.25 0 0 0 0-4.87a3.25 3.25 0 0 0 0 4.87z"
      />
    </IconContainer>
  );
}

/**
 * The globe's circle starts at 12.34, 19.14 and runs clockwise to 19.24, 11.45, leaving the lower
 * right open for the heart. The right meridian likewise breaks off at 14.74, 11.53. Closing either
 * line would draw it through the heart.
 */
export function IconGlobeHeart({ color = '#00C2A1', style }: IconProps) {
  return (
    <View style={style}>
      <IconContainer>
        <Outline color={color} width={1.5}>
          <Path d="M12.34 19.14a8.25 8.25 0 0 1-9.59-8.14a8.25 8.25 0 0 1 16.5 0a8.25 8.25 0 0 1-.01.45M2.75 11h16.5M11 2.75a10.95 10.95 0 0 0 0 16.5M11 2.75a10.95 10.95 0 0 1 3.74 8.78" />
          <Path d="M17.25 14.4a2.26 2.26 0 0 1 3.2 3.2l-3.2 3.2l-3.2-3.2a2.26 2.26 0 0 1 3.2-3.2z" />
        </Outline>
      </IconContainer>
    </View>
  );
}

/**
 * The handle rises from the left strap and stops at 9.75, 8.75 without coming down again, which
 * keeps it clear of the plane's wing tip at 11.75, 6.25. The last line, from nose to notch, is the
 * fold of the plane.
 */
export function IconTravel({ color = '#00C2A1', style }: IconProps) {
  return (
    <View style={style}>
      <IconContainer>
        <Outline color={color} width={1.5}>
          <Path d="M2.75 13.75a2 2 0 0 1 2-2h8.5a2 2 0 0 1 2 2v5a2 2 0 0 1-2 2h-8.5a2 2 0 0 1-2-2zM6.25 11.75v9M11.75 11.75v9M6.25 11.75v-1.75a1.25 1.25 0 0 1 1.25-1.25h2.25" />
          <Path d="M21.25 2.75l-3.5 7.5l-2-2l-4-2zM21.25 2.75l-5.5 5.5" />
        </Outline>
      </IconContainer>
    </View>
  );
}

/** The white line sets the leaf apart from the globe behind it. */
export function IconSaveTheWorldSmall() {
  // Kept as one string because it is drawn twice, and both passes must follow exactly the same
  // edge.
  const leaf = 'M14 13.2a4.63 4.63 0 0 1 6.5-6.6a8 8 0 0 1-6.5 6.6z';
  // Later shapes cover earlier ones, so the order is globe and hand, white leaf, green leaf. The
  // white stroke reaches 1.625 units beyond the edge and the green one 0.625, which leaves a rim
  // of 1 unit. The white fill also hides the globe lines that would show through the leaf.
  return (
    <Canvas width={23} height={22}>
      <Outline color="#2BC9AF" width={1.25}>
        <Path d="M3.9 6.9a6.1 6.1 0 0 1 12.2 0a6.1 6.1 0 0 1-12.2 0zM3.9 6.9h12.2M10 .8a8.24 8.24 0 0 0 0 12.2M10 .8a8.24 8.24 0 0 1 0 12.2" />
        <Path d="M1 14.75h3.2c2 0 2.9 1.6 4.7 1.6h2.9a1.15 1.15 0 0 1 0 2.3H9.6M14 17.6l4.8-2.8a1.45 1.45 0 0 1 1.55 2.45l-5.35 3.25c-.8.5-1.7.6-2.6.4L7 20.05H4.5" />
      </Outline>
      <Path fill="#fff" stroke="#fff" strokeWidth={3.25} d={leaf} />
      <Path stroke="#2BC9AF" strokeWidth={1.25} strokeLinejoin="round" d={leaf} />
    </Canvas>
  );
}

/**
 * Hub, blades, tower and base are separate filled shapes with small gaps between them: the tower
 * ends at y 20 and the base begins at 20.25. The three blades are written out one by one, not
 * rotated copies, so a new blade shape has to be worked out for each.
 */
export function IconWind({ size = 24, color = Colors.primary, style }: IconProps & SquareProps) {
  return (
    <Canvas width={size} height={size} viewBox="0 0 24 24" style={style}>
      <Path
        fill={color}
        d="M10.6 9.25a1.4 1.4 0 0 1 2.8 0a1.4 1.4 0 0 1-2.8 0zM11.43 6.68a.3.3 0 0 1-.26-.31l.31-5.24a.4.4 0 0 1 .4-.38h.29a.4.4 0 0 1 .39.32l.88 4.46a.8.8 0 0 1-.12.59l-.37.57a.3.3 0 0 1-.29.14zM14.51 10.04a.3.3 0 0 1 .4-.07l4.39 2.89a.4.4 0 0 1 .12.53l-.14.26a.4.4 0 0 1-.48.18l-4.3-1.48a.8.8 0 0 1-.45-.39l-.31-.61a.3.3 0 0 1 .02-.31zM10.06 11.03a.3.3 0 0 1-.14.38l-4.69 2.35a.4.4 0 0 1-.53-.15l-.15-.26a.4.4 0 0 1 .09-.5l3.42-2.99a.8.8 0 0 1 .57-.19l.68.03a.3.3 0 0 1 .26.19zM11.39 12.19a.2.2 0 0 1 .2-.19h.82a.2.2 0 0 1 .2.19l.49 7.81h-2.2zM6.5 21.75a.75.75 0 0 1 0-1.5h11a.75.75 0 0 1 0 1.5z"
      />
    </Canvas>
  );
}

/**
 * The car body is an open band that breaks off at x 12.5 along the bottom and at y 12 on the
 * right, making room for the leaf. For the same reason there is a headlight on the left only.
 */
export function IconCarEco({ size = 24, color = Colors.primary, style }: IconProps & SquareProps) {
  return (
    <Canvas width={size} height={size} viewBox="0 0 24 24" style={style}>
      <Path
        fill={color}
        d="M6.46 9.49a.75.75 0 0 1-1.42-.48l1.1-3.3a2.5 2.5 0 0 1 2.37-1.71h6.98a2.5 2.5 0 0 1 2.37 1.71l1.1 3.3a.75.75 0 0 1-1.42.48l-1.1-3.31a1 1 0 0 0-.95-.68h-6.98a1 1 0 0 0-.95.68zM4 11.25a.75.75 0 0 1-1.5 0v-1a1.75 1.75 0 0 1 1.75-1.75h14.5a2.75 2.75 0 0 1 2.75 2.75a.75.75 0 0 1-1.5 0a1.25 1.25 0 0 0-1.25-1.25h-14.5a.25.25 0 0 0-.25.25zM11.75 17.25a.75.75 0 0 1 0 1.5h-7a2.25 2.25 0 0 1-2.25-2.25v-5.25a2.75 2.75 0 0 1 2.75-2.75h13.5a2.75 2.75 0 0 1 2.75 2.75a.75.75 0 0 1-1.5 0a1.25 1.25 0 0 0-1.25-1.25h-13.5a1.25 1.25 0 0 0-1.25 1.25v5.25a.75.75 0 0 0 .75.75zM5.9 13.4a1 1 0 0 1 2 0a1 1 0 0 1-2 0zM13.33 22.23a.75.75 0 0 1-1.06-1.06l.72-.72a5.65 5.65 0 0 1 8.33-6.97a.75.75 0 0 1 .31.79a9.25 9.25 0 0 1-7.62 7.07a.75.75 0 0 1-.22-1.48a7.75 7.75 0 0 0 6.24-5.41a4.15 4.15 0 0 0-5.48 5.78a.75.75 0 0 1-.12.9z"
      />
    </Canvas>
  );
}

/**
 * The skin is a band about 1.5 units thick, from x 4.5 to 6.01 near the stem. The clip region is
 * given in viewBox units, so it must stay 24 by 24 even when size differs.
 */
export function IconBanana({ size = 24, color = Colors.primary, style }: IconProps & SquareProps) {
  return (
    <Canvas width={size} height={size} viewBox="0 0 24 24" style={style}>
      <Clipped width={24} height={24}>
        <Path
          fill={color}
          d="M4.5 3.46a1.35 1.35 0 0 1 1.35-1.46h1.45a1.35 1.35 0 0 1 1.33 1.12l.48 2.8a1.25 1.25 0 0 0 .05.19a11.75 11.75 0 0 0 10.04 7.91a1.75 1.75 0 0 1 1.3.78l.82 1.26a1.75 1.75 0 0 1-.75 2.56a11.35 11.35 0 0 1-15.86-11.92a2.25 2.25 0 0 0 .01-.49zM6.01 3.5l.21 2.59a3.75 3.75 0 0 1-.02.81a9.85 9.85 0 0 0 13.76 10.35a.25.25 0 0 0 .1-.37l-.82-1.26a.25.25 0 0 0-.18-.11a13.25 13.25 0 0 1-11.32-8.91a2.75 2.75 0 0 1-.1-.42l-.47-2.68z"
        />
      </Clipped>
    </Canvas>
  );
}
