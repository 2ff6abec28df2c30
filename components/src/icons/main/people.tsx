/*
 * Draws people, alone or in groups, either as filled silhouettes or as stroked outlines. Icons
 * that use Canvas hand it the style directly, while those in IconContainer get a View around them
 * for it. Groups are built from separate heads and bodies that have to be kept in line by hand.
 */
import { View } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { Canvas, Clipped, Outline, type BoxProps, type IconProps } from '@components/icons/canvas';
import { IconContainer } from '@components/icons/IconContainer';
import { person } from '@components/icons/main/sharedPaths';
import { Colors } from '@core/constants/Colors';

/**
 * The silhouette comes from sharedPaths and is also drawn by IconProfile, so editing it there
 * changes both icons.
 */
export function IconSingle({ color = Colors.primary, style }: IconProps) {
  return (
    <Canvas width={24} height={24} style={style}>
      <Path fill={color} d={person} />
    </Canvas>
  );
}

/**
 * Has a path of its own on a grid of 16, with solid shapes and no inner contours. No default
 * colour is set.
 */
export function IconProfileSmall({ color, style }: IconProps) {
  return (
    <Canvas width={16} height={16} style={style}>
      <Path
        fill={color}
        d="M4.5 4.5a3.5 3.5 0 0 1 7 0a3.5 3.5 0 0 1-7 0zM3 14.75a1 1 0 0 1-1-1v-.25a3.75 3.75 0 0 1 3.75-3.75h4.5a3.75 3.75 0 0 1 3.75 3.75v.25a1 1 0 0 1-1 1z"
      />
    </Canvas>
  );
}

/**
 * The outer figures stop short of the middle one: its body starts at x 7 and the left neighbour
 * ends at 5.5, a gap of 1.5 that keeps the shapes apart in a single colour. The right side mirrors
 * this with 17 and 18.5.
 */
export function IconPeopleSm({ style }: BoxProps) {
  return (
    <View style={style}>
      <IconContainer>
        <Clipped width={24} height={24}>
          <Path
            fill="#00C2A1"
            d="M9.25 8.25a2.75 2.75 0 0 1 5.5 0a2.75 2.75 0 0 1-5.5 0zM8 19a1 1 0 0 1-1-1v-1.5a5 5 0 0 1 10 0v1.5a1 1 0 0 1-1 1zM3 9.75a2 2 0 0 1 4 0a2 2 0 0 1-4 0zM17 9.75a2 2 0 0 1 4 0a2 2 0 0 1-4 0zM2.25 18a1 1 0 0 1-1-1v-.75a3.75 3.75 0 0 1 5.35-3.4a6.6 6.6 0 0 0-1.1 3.65v1.5zM21.75 18h-3.25v-1.5a6.6 6.6 0 0 0-1.1-3.65a3.75 3.75 0 0 1 5.35 3.4v.75a1 1 0 0 1-1 1z"
          />
        </Clipped>
      </IconContainer>
    </View>
  );
}

/**
 * Each head shares its x with the shoulders below: 4.5 + 3.1 is 7.6, and 13.3 + 3.1 is 16.4. Move
 * a head and its arc together.
 */
export function IconPoverty({ color = '#00C2A1', style }: IconProps) {
  return (
    <View style={style}>
      <IconContainer>
        <Outline color={color} width={1.5}>
          <Path d="M2.75 9.75L12 3l9.25 6.75" />
          <Circle cx={7.6} cy={12} r={2} />
          <Circle cx={16.4} cy={12} r={2} />
          <Path d="M4.5 20.75v-1a3.1 3.1 0 0 1 6.2 0v1M13.3 20.75v-1a3.1 3.1 0 0 1 6.2 0v1" />
        </Outline>
      </IconContainer>
    </View>
  );
}

/**
 * The heart is centred on x 17, under the right head. Its radius of 1.06 is half the diagonal of a
 * 1.5 by 1.5 step, so each lobe is a half circle.
 */
export function IconEquality({ color = '#00C2A1', style }: IconProps) {
  return (
    <View style={style}>
      <IconContainer>
        <Outline color={color} width={1.5}>
          <Circle cx={6.5} cy={5.5} r={2.5} />
          <Circle cx={17} cy={5.5} r={2.5} />
          <Path d="M2.75 20.75v-6a3.75 3.75 0 0 1 7.5 0v6M13.25 20.75v-6a3.75 3.75 0 0 1 7.5 0v6" />
          <Path d="M17 14.9a1.06 1.06 0 0 1 1.5 1.5l-1.5 1.5l-1.5-1.5a1.06 1.06 0 0 1 1.5-1.5z" />
        </Outline>
      </IconContainer>
    </View>
  );
}
