/*
 * Draws briefcase pictures as vector icons, in two techniques. Some paths are filled shapes whose
 * lines are pairs of contours running in opposite directions, so the space between them is inked
 * and the middle stays open. The others give only centre lines and let Outline stroke them.
 * Nothing is stored between renders: a colour or style passed in goes straight to the drawing, and
 * the icons without props look the same wherever they are used.
 */
import { Path } from 'react-native-svg';
import {
  Canvas,
  Clipped,
  Outline,
  type ColorProps,
  type IconProps,
  type SquareProps,
} from '@components/icons/canvas';
import { briefcase } from '@components/icons/main/sharedPaths';
import { Colors } from '@core/constants/Colors';

/**
 * The body's line is 1.5 units thick because the outer contour starts at x 1 and the inner one at
 * 2.5. Corner radii follow the same step, 2.75 outside and 1.25 inside, so change both contours
 * together.
 */
export function IconTransaction({ color = Colors.primary, style }: IconProps) {
  return (
    <Canvas width={20} height={18} style={style}>
      <Path
        fill={color}
        d="M1 7.25a2.75 2.75 0 0 1 2.75-2.75h12.5a2.75 2.75 0 0 1 2.75 2.75v7a2.75 2.75 0 0 1-2.75 2.75h-12.5a2.75 2.75 0 0 1-2.75-2.75zM2.5 7.25v7a1.25 1.25 0 0 0 1.25 1.25h12.5a1.25 1.25 0 0 0 1.25-1.25v-7a1.25 1.25 0 0 0-1.25-1.25h-12.5a1.25 1.25 0 0 0-1.25 1.25zM7.75 5.25a.75.75 0 0 1-1.5 0v-2a2.25 2.25 0 0 1 2.25-2.25h3a2.25 2.25 0 0 1 2.25 2.25v2a.75.75 0 0 1-1.5 0v-2a.75.75 0 0 0-.75-.75h-3a.75.75 0 0 0-.75.75zM1.41 9.88a.75.75 0 0 1 .68-1.34a17.27 17.27 0 0 0 15.82 0a.75.75 0 0 1 .68 1.34a18.77 18.77 0 0 1-17.18 0zM9.25 10.46a.75.75 0 0 1 1.5 0v1.5a.75.75 0 0 1-1.5 0z"
      />
    </Canvas>
  );
}

/**
 * The canvas is one unit taller than it is wide, and the shift of 0.5 splits that unit evenly
 * above and below a path meant for a 24-unit square.
 */
export function IconPortfolioReport() {
  return (
    <Canvas width={24} height={25}>
      <Path fill="#2BC9AF" transform="translate(0 0.5)" d={briefcase} />
    </Canvas>
  );
}

/**
 * Lines are 2 units thick here, from x 4 to 6 on the left edge. The handle's feet reach y 16 and
 * so end inside the top edge, which covers y 14 to 16.
 */
export function IconPortfolioBig() {
  return (
    <Canvas width={48} height={48}>
      <Path
        fill={Colors.text}
        d="M4 19a5 5 0 0 1 5-5h30a5 5 0 0 1 5 5v17a5 5 0 0 1-5 5h-30a5 5 0 0 1-5-5zM6 19v17a3 3 0 0 0 3 3h30a3 3 0 0 0 3-3v-17a3 3 0 0 0-3-3h-30a3 3 0 0 0-3 3zM17.5 15a1 1 0 0 1-2 0v-5a4 4 0 0 1 4-4h9a4 4 0 0 1 4 4v5a1 1 0 0 1-2 0v-5a2 2 0 0 0-2-2h-9a2 2 0 0 0-2 2zM4.55 24.89a1 1 0 0 1 .9-1.78a41.36 41.36 0 0 0 37.1 0a1 1 0 0 1 .9 1.78a43.36 43.36 0 0 1-38.9 0zM23 27a1 1 0 0 1 2 0v3a1 1 0 0 1-2 0z"
      />
    </Canvas>
  );
}

/**
 * The outline is broken where the slash passes. The slash runs from about 8, 8 to 48, 48, so it
 * crosses the top edge at x 18, and that edge stops at 13.91 and resumes at 22.09, about 4 units
 * away on either side. Moving the slash means moving these gaps.
 */
export function IconPortfolioError({ color, style }: IconProps) {
  return (
    <Canvas width={56} height={56} style={style}>
      <Path
        fill={color}
        d="M40.91 45a1 1 0 0 1 0 2h-29.91a5 5 0 0 1-5-5v-20a5 5 0 0 1 5-5h1.91a1 1 0 0 1 0 2h-1.91a3 3 0 0 0-3 3v20a3 3 0 0 0 3 3zM23.09 19a1 1 0 0 1 0-2h21.91a5 5 0 0 1 5 5v20a5 5 0 0 1-.41 1.98a1 1 0 0 1-1.83-.79a3 3 0 0 0 .24-1.19v-20a3 3 0 0 0-3-3zM21 14.91a1 1 0 0 1-2 0v-1.91a4 4 0 0 1 4-4h10a4 4 0 0 1 4 4v5a1 1 0 0 1-2 0v-5a2 2 0 0 0-2-2h-10a2 2 0 0 0-2 2zM6.55 28.97a1 1 0 0 1 .9-1.78a45.6 45.6 0 0 0 20.54 4.89a1 1 0 0 1 0 2a47.6 47.6 0 0 1-21.44-5.11zM37.44 33.13a1 1 0 0 1-.39-1.96a45.6 45.6 0 0 0 11.5-3.98a1 1 0 0 1 .9 1.78a47.6 47.6 0 0 1-12.01 4.16zM7.29 8.71a1 1 0 0 1 1.42-1.42l40 40a1 1 0 0 1-1.42 1.42z"
      />
    </Canvas>
  );
}

/**
 * A stroke of 1.5 spreads 0.75 to each side of the path, so the body drawn from 1.75 to 18.25
 * covers 1 to 19, just inside the clip region of 0.5 to 19.5.
 */
export function IconBriefcase({ color = '#00C2A1' }: ColorProps) {
  return (
    <Canvas width={20} height={20}>
      <Clipped x={0.5} y={0.5} width={19} height={19}>
        <Outline color={color} width={1.5}>
          <Path d="M1.75 8.25a2 2 0 0 1 2-2h12.5a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2h-12.5a2 2 0 0 1-2-2zM7 6.25v-2a1.5 1.5 0 0 1 1.5-1.5h3a1.5 1.5 0 0 1 1.5 1.5v2M1.75 10.21a18.02 18.02 0 0 0 16.5 0M10 11.46v1.5" />
        </Outline>
      </Clipped>
    </Canvas>
  );
}

/**
 * Coordinates stay on a grid of 24 whatever the size, so at size 48 the 1.5 stroke comes out 3
 * wide. The case is left open between 11.6, 18.75 and 20.25, 10.6, and the leaf of the second path
 * fills that corner.
 */
export function IconBriefcaseEco({ color = Colors.primary, size = 24, style }: IconProps & SquareProps) {
  return (
    <Canvas width={size} height={size} viewBox="0 0 24 24" style={style}>
      <Outline color={color} width={1.5}>
        <Path d="M11.6 18.75h-6.85a2 2 0 0 1-2-2v-7.5a2 2 0 0 1 2-2h13.5a2 2 0 0 1 2 2v1.35M8 7.25v-2a1.5 1.5 0 0 1 1.5-1.5h4a1.5 1.5 0 0 1 1.5 1.5v2" />
        <Path d="M13.4 21.1l1.2-1.2M14.6 19.9a5.2 5.2 0 0 1 7-7a9 9 0 0 1-7 7" />
      </Outline>
    </Canvas>
  );
}
