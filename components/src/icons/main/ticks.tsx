/*
 * Draws ticks in circles as SVG, some through IconContainer and some on a Canvas of their own
 * size. Where the tick has a colour of its own, it is a Tick laid over a Circle and placed at the
 * circle's middle. Elsewhere circle and tick share one path, and the direction or fill rule of its
 * parts decides what is filled and what is left open. Icons that take a colour fall back to
 * Colors.primary.
 */
import { View } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { Canvas, type BoxProps, type IconProps } from '@components/icons/canvas';
import { IconContainer } from '@components/icons/IconContainer';
import { Colors } from '@core/constants/Colors';

interface TickProps {
  x: number;
  y: number;
  scale?: number;
  color: string;
}

/** A tick around the given middle, 11 units wide at scale 1. */
function Tick({ x, y, scale = 1, color }: TickProps) {
  // The scale applies first, around the path's own origin, and the shift after it, so x and y are
  // in canvas units whatever the scale. At scale 1.8 the tick is 19.8 wide and still centred on x
  // and y.
  return (
    <Path
      fill={color}
      transform={`translate(${x} ${y}) scale(${scale})`}
      d="M-5.11 1.06a1 1 0 0 1 1.42-1.42l2.31 2.31l5.24-5.73a1 1 0 0 1 1.48 1.36l-5.95 6.5a1 1 0 0 1-1.45.03z"
    />
  );
}

export function IconCheckCircle({ color = Colors.primary, style }: IconProps) {
  // The disc runs clockwise and the tick the other way, so under the default fill rule they cancel
  // out and the tick is a hole. Reversing either part would fill the tick in.
  return (
    <View style={style}>
      <IconContainer>
        <Path
          fill={color}
          d="M2 12a10 10 0 0 1 20 0a10 10 0 0 1-20 0zM6.89 13.06l3.05 3.05a1 1 0 0 0 1.45-.03l5.95-6.5a1 1 0 0 0-1.48-1.36l-5.24 5.73l-2.31-2.31a1 1 0 0 0-1.42 1.42z"
        />
      </IconContainer>
    </View>
  );
}

/**
 * The colour changes the disc alone; the tick stays white on any background.
 */
export function IconCheckCircleWhiteBg({ color = Colors.primary, style }: IconProps) {
  return (
    <View style={style}>
      <IconContainer>
        <Circle fill={color} cx={12} cy={12} r={10} />
        <Tick color={Colors.white} x={12} y={12} />
      </IconContainer>
    </View>
  );
}

/**
 * The disc is 22 wide on a canvas of 25 by 24, which leaves 1.5 free at the sides and 1 above and
 * below.
 */
export function IconCheckCircleWhite() {
  return (
    <Canvas width={25} height={24}>
      <Circle fill="#2BC9AF" cx={12.5} cy={12} r={11} />
      <Tick color="#fff" x={12.5} y={12} scale={1.1} />
    </Canvas>
  );
}

export function IconCheckCircleWhiteBgLg() {
  return (
    <Canvas width={40} height={40}>
      <Circle fill="#2BC9AF" cx={20} cy={20} r={20} />
      <Tick color="white" x={20} y={20} scale={1.8} />
    </Canvas>
  );
}

export function IconCheckCircleSm({ style }: BoxProps) {
  return (
    <Canvas width={16} height={17} style={style}>
      <Circle fill="#2BC9AF" cx={8} cy={8.5} r={8} />
      <Tick color="white" x={8} y={8.5} scale={0.78} />
    </Canvas>
  );
}

export function IconCheckCircleOutline() {
  // The inner circle runs against the outer one and cuts a ring 1.5 wide (8 less 6.5). The tick
  // runs with the outer circle again, so it is filled inside the hole.
  return (
    <Canvas width={16} height={17}>
      <Path
        fill="#2BC9AF"
        d="M0 8.5a8 8 0 0 1 16 0a8 8 0 0 1-16 0zM1.5 8.5a6.5 6.5 0 0 0 13 0a6.5 6.5 0 0 0-13 0zM4.39 9.28a.75.75 0 0 1 1.06-1.07l1.58 1.59l3.64-3.98a.75.75 0 0 1 1.1 1.02l-4.16 4.55a.75.75 0 0 1-1.09.02z"
      />
    </Canvas>
  );
}

/** The tick is a hole that shows what lies behind. */
export function IconCheckmarkCircle({ color = Colors.primary, style }: IconProps) {
  return (
    <Canvas width={20} height={20} style={style}>
      <Path
        fill={color}
        fillRule="evenodd"
        d="M0 10a10 10 0 0 1 20 0a10 10 0 0 1-20 0zM5.15 11l2.9 2.9a.95.95 0 0 0 1.37-.03l5.65-6.17a.95.95 0 0 0-1.4-1.29l-4.98 5.45l-2.2-2.2a.95.95 0 0 0-1.34 1.34z"
      />
    </Canvas>
  );
}

export function IconCheckmarkDisabled() {
  return <IconCheckmarkCircle color={Colors.inactiveTint} />;
}

export function IconCheckmarkCircleSmall({ style }: BoxProps) {
  // Built like the outline icon, with a ring 1 wide: 7.75 less 6.75.
  return (
    <Canvas width={17} height={16} style={style}>
      <Path
        fill="#2BC9AF"
        d="M.75 8a7.75 7.75 0 0 1 15.5 0a7.75 7.75 0 0 1-15.5 0zM1.75 8a6.75 6.75 0 0 0 13.5 0a6.75 6.75 0 0 0-13.5 0zM4.98 8.69a.62.62 0 0 1 .88-.89l1.68 1.68l3.72-4.07a.62.62 0 0 1 .92.84l-4.16 4.55a.62.62 0 0 1-.91.02z"
      />
    </Canvas>
  );
}
