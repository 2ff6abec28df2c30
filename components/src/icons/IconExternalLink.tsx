/*
 * Draws a box with an arrow leaving its upper right corner, all in one path so that a single fill
 * paints it; Canvas puts a View around the drawing only when a style is given.
 */
import { Path } from 'react-native-svg';
import { Canvas, type IconProps } from '@components/icons/canvas';
import { Colors } from '@core/constants/Colors';

export function IconExternalLink({ color = Colors.primary, style }: IconProps) {
  return (
    <Canvas width={13} height={12} style={style}>
      <Path
        fill={color}
        d="M8.2.25h3.7a.65.65 0 0 1 .65.65v3.7a.65.65 0 1 1-1.3 0V2.4l-5.4 4.98a.65.65 0 0 1-.9-.96l5.3-4.87H8.2a.65.65 0 1 1 0-1.3m-6 2.7a.6.6 0 0 0-.51.35l-.04.2v6.4a.6.6 0 0 0 .35.51q.1.04.2.04h6.4a.6.6 0 0 0 .51-.35l.04-.2V7a.65.65 0 1 1 1.3 0v2.9a1.8 1.8 0 0 1-1.17 1.72q-.32.13-.68.13H2.2a1.8 1.8 0 0 1-1.72-1.17 2 2 0 0 1-.13-.68V3.5a1.8 1.8 0 0 1 1.17-1.72q.32-.13.68-.13h3.2a.65.65 0 1 1 0 1.3z"
      />
    </Canvas>
  );
}
