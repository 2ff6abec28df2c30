/*
 * Draws the word mark as one path joined from the letters' path data.
 */
import { Path } from 'react-native-svg';
import { Canvas, type IconProps } from '@components/icons/canvas';
import { kovraLetters } from '@components/icons/kovraLetters';
import { Colors } from '@core/constants/Colors';

interface KovraLogoProps extends IconProps {
  small?: boolean;
}

export function KovraLogo({ color = Colors.black, small, style }: KovraLogoProps) {
  // One factor sizes both canvas and letters: small gives 57.33 x 20, and unscaled letters would
  // be cut off there.
  const scale = small ? 1 / 1.5 : 1;
  return (
    <Canvas width={86 * scale} height={30 * scale} scale={scale} style={style}>
      <Path fill={color} d={kovraLetters.join('')} />
    </Canvas>
  );
}
