/*
 * Draws round icons: discs with a sign on top and plain rings. The discs sit in IconContainer,
 * which is given no props here, so a surrounding View carries the caller's style. The rest use
 * Canvas directly, and the stroked rings pick a radius that leaves room for half the stroke.
 */
import { View } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { Canvas, Outline, type BoxProps, type IconProps } from '@components/icons/canvas';
import { IconContainer } from '@components/icons/IconContainer';
import { Colors } from '@core/constants/Colors';

/**
 * The two bars of the plus overlap in the middle and wind the same way, so the nonzero rule keeps
 * the crossing solid. With evenodd, the square from 11 to 13 would become a hole.
 */
export function IconAddCircle({ style }: BoxProps) {
  return (
    <View style={style}>
      <IconContainer>
        <Circle fill={Colors.primary} cx={12} cy={12} r={10} />
        <Path
          fill={Colors.white}
          fillRule="nonzero"
          d="M11 7.25a1 1 0 0 1 2 0v9.5a1 1 0 0 1-2 0zM7.25 13a1 1 0 0 1 0-2h9.5a1 1 0 0 1 0 2z"
        />
      </IconContainer>
    </View>
  );
}

/**
 * The opacity of 0.3 applies to the disc's fill alone, so the cross on top stays fully white.
 */
export function IconCloseCircle({ color = Colors.gray40, style }: IconProps) {
  return (
    <View style={style}>
      <IconContainer>
        <Circle fill={color} fillOpacity={0.3} cx={12} cy={12} r={10} />
        <Path
          fill="white"
          fillRule="nonzero"
          d="M7.79 9.21a1 1 0 0 1 1.42-1.42l7 7a1 1 0 0 1-1.42 1.42zM14.79 7.79a1 1 0 0 1 1.42 1.42l-7 7a1 1 0 0 1-1.42-1.42z"
        />
      </IconContainer>
    </View>
  );
}

/**
 * The ring is a filled band between radii 7.75 and 6.75, thus 1 unit thick, whereas the cross is
 * stroked at 1.5.
 */
export function IconRemoveCircle() {
  return (
    <Canvas width={17} height={16}>
      <Path
        fill="#6E6763"
        d="M.75 8a7.75 7.75 0 0 1 15.5 0a7.75 7.75 0 0 1-15.5 0zM1.75 8a6.75 6.75 0 0 0 13.5 0a6.75 6.75 0 0 0-13.5 0z"
      />
      <Path stroke="#6E6763" strokeWidth={1.5} d="M6 5.5l5 5M11 5.5l-5 5" />
    </Canvas>
  );
}

export function IconCircleMedium() {
  return (
    <Canvas width={24} height={25}>
      <Circle stroke="#2BC9AF" strokeWidth={1.5} cx={12} cy={12.5} r={11} />
    </Canvas>
  );
}

/**
 * Radius 7 plus half the stroke gives 8, exactly half the height, so a larger radius or stroke
 * would run over the edge.
 */
export function IconCircleSmall() {
  return (
    <Canvas width={17} height={16}>
      <Circle stroke="#EBEBEA" strokeWidth={2} cx={8.5} cy={8} r={7} />
    </Canvas>
  );
}

export function IconCheckCircleWhiteNotChecked() {
  return (
    <Canvas width={25} height={24}>
      <Circle stroke="#EBEBEA" strokeWidth={2} cx={12.5} cy={12} r={10} />
    </Canvas>
  );
}

/**
 * Here too the ring touches the edge, as 7.25 + 0.75 is 8. Shaft and arrow head meet at 8, 11.25.
 */
export function IconNavigationDownCircle({ style }: BoxProps) {
  return (
    <Canvas width={16} height={16} style={style}>
      <Outline color="white" width={1.5}>
        <Circle cx={8} cy={8} r={7.25} />
        <Path d="M8 4.75v6.5M5.25 8.5l2.75 2.75l2.75-2.75" />
      </Outline>
    </Canvas>
  );
}
