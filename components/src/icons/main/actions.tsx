/*
 * Draws icons for actions such as closing, going back, adding and editing. Each is one path on a
 * Canvas, or in IconContainer for the pencil, in the caller's colour. They differ in how they take
 * a size: IconClose scales its path, IconPlus fixes its view box, and the others have no size
 * props.
 */
import { View } from 'react-native';
import { Path } from 'react-native-svg';
import { Canvas, type ColorProps, type IconProps, type SizeProps } from '@components/icons/canvas';
import { IconContainer } from '@components/icons/IconContainer';
import { Colors } from '@core/constants/Colors';

/**
 * The path is drawn on 24 units and width alone sets its scale: width 48 doubles it. The view box
 * follows both sizes, so equal ones show the whole cross.
 */
export function IconClose({ color = Colors.text, width = 24, height = 24 }: ColorProps & SizeProps) {
  return (
    <Canvas width={width} height={height} scale={width / 24}>
      <Path
        fill={color}
        d="M5.13 6.37a.88.88 0 0 1 1.24-1.24l12.5 12.5a.88.88 0 0 1-1.24 1.24zM17.63 5.13a.88.88 0 0 1 1.24 1.24l-12.5 12.5a.88.88 0 0 1-1.24-1.24z"
      />
    </Canvas>
  );
}

export function IconBack({ color = Colors.text, style }: IconProps) {
  return (
    <Canvas width={24} height={24} style={style}>
      <Path
        fill={color}
        d="M14.38 4.38a.88.88 0 0 1 1.24 1.24l-6.38 6.38l6.38 6.38a.88.88 0 0 1-1.24 1.24l-7-7a.88.88 0 0 1 0-1.24z"
      />
    </Canvas>
  );
}

/**
 * With a fixed view box the drawing is fitted in and centred: at 45 x 45 the factor is the smaller
 * of 45 / 25 and 45 / 24, so 1.8.
 */
export function IconPlus({ color = Colors.primary, width = 25, height = 24, style }: IconProps & SizeProps) {
  return (
    <Canvas width={width} height={height} viewBox="0 0 25 24" style={style}>
      <Path
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M12.5 5v14M5.5 12h14"
      />
    </Canvas>
  );
}

/**
 * There is no default colour, so without one the path sets no paint. The thin stroke in the same
 * colour makes the lines a little bolder. The style goes on the View, as IconContainer is not
 * given it.
 */
export function IconPencil({ color, style }: IconProps) {
  return (
    <View style={style}>
      <IconContainer>
        <Path
          fill={color}
          fillRule="nonzero"
          stroke={color}
          strokeWidth={0.3}
          strokeLinecap="round"
          strokeLinejoin="round"
          d="M4.68 20.7a1.1 1.1 0 0 1-1.38-1.38l1.33-4.32a1.4 1.4 0 0 1 .35-.57l9.83-9.83a2 2 0 0 1 2.83 0l1.76 1.76a2 2 0 0 1 0 2.83l-9.83 9.83a1.4 1.4 0 0 1-.57.35zM4.51 19.49l4.13-1.27a.2.2 0 0 0 .09-.05l9.83-9.83a.8.8 0 0 0 0-1.13l-1.77-1.77a.8.8 0 0 0-1.13 0l-9.83 9.83a.2.2 0 0 0-.05.09zM13.04 7.21a.6.6 0 0 1 .85-.85l3.75 3.75a.6.6 0 0 1-.85.85z"
        />
      </IconContainer>
    </View>
  );
}

export function IconDownload({ color = Colors.primary }: ColorProps) {
  return (
    <Canvas width={20} height={20}>
      <Path
        fill={color}
        d="M9.25 3.25a.75.75 0 0 1 1.5 0v9.5a.75.75 0 0 1-1.5 0zM5.47 9.53a.75.75 0 0 1 1.06-1.06l3.47 3.47l3.47-3.47a.75.75 0 0 1 1.06 1.06l-4 4a.75.75 0 0 1-1.06 0zM4.25 17.5a.75.75 0 0 1 0-1.5h11.5a.75.75 0 0 1 0 1.5z"
      />
    </Canvas>
  );
}

/**
 * The path is drawn on 1024 units, and the view box brings it down to 20 points, about 51 units to
 * a point.
 */
export function IconClearCache({ color = Colors.black }: ColorProps) {
  return (
    <Canvas width={20} height={20} viewBox="0 0 1024 1024">
      <Path
        fill={color}
        d="M766 178a38 38 0 0 1 55 54l-272 271a38 38 0 0 1-54-54zM375 372a64 64 0 0 1 90 0l161 161a64 64 0 0 1 0 91l-38 38a64 64 0 0 1-91 0l-161-161a64 64 0 0 1 0-91zM420 421l-35 35l158 157l35-34zM304 437a33 33 0 0 1 47 47l-161 161l163 163l161-161a33 33 0 0 1 47 47l-162 163a64 64 0 0 1-91 0l-166-167a64 64 0 0 1 0-90zM263 566a33 33 0 0 1 47-47l103 103a33 33 0 0 1-47 47z"
      />
    </Canvas>
  );
}
