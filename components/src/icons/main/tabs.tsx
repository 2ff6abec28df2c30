/*
 * Draws a house, a briefcase, a clipboard and a person, each inside IconContainer. None has a
 * default colour, so the caller decides it on every render. Two of the shapes come from
 * sharedPaths and are also used by icons elsewhere.
 */
import { View } from 'react-native';
import { Path } from 'react-native-svg';
import type { ColorProps, IconProps } from '@components/icons/canvas';
import { IconContainer } from '@components/icons/IconContainer';
import { briefcase, person } from '@components/icons/main/sharedPaths';

/**
 * The door's feet reach down into the floor line, which covers y 19.5 to 21. Both shapes wind the
 * same way, so nonzero filling joins them, while evenodd would punch holes where they overlap.
 */
export function IconHome({ color }: ColorProps) {
  return (
    <IconContainer>
      <Path
        fill={color}
        fillRule="nonzero"
        d="M3.5 10.66a2.35 2.35 0 0 1 .86-1.82l6.47-5.3a1.85 1.85 0 0 1 2.34 0l6.47 5.3a2.35 2.35 0 0 1 .86 1.82v7.59a2.75 2.75 0 0 1-2.75 2.75h-11.5a2.75 2.75 0 0 1-2.75-2.75zM5 10.66v7.59a1.25 1.25 0 0 0 1.25 1.25h11.5a1.25 1.25 0 0 0 1.25-1.25v-7.59a.85.85 0 0 0-.31-.66l-6.47-5.3a.35.35 0 0 0-.44 0l-6.47 5.3a.85.85 0 0 0-.31.66zM10 20.25a.75.75 0 0 1-1.5 0v-4.5a3.5 3.5 0 0 1 7 0v4.5a.75.75 0 0 1-1.5 0v-4.5a2 2 0 0 0-4 0z"
      />
    </IconContainer>
  );
}

/**
 * The same path is drawn by IconPortfolioReport, so an edit to it must suit both.
 */
export function IconPortfolio({ color }: ColorProps) {
  return (
    <IconContainer>
      <Path fill={color} fillRule="nonzero" d={briefcase} />
    </IconContainer>
  );
}

/**
 * The page's top edge is open in the middle, and its two ends lie under the sides of the clip, at
 * x 8 to 9.5 on the left. The nonzero rule keeps those overlaps solid. The View is there to take
 * the style, which the other icons here do not accept.
 */
export function IconReport({ color, style }: IconProps) {
  return (
    <View style={style}>
      <IconContainer>
        <Path
          fill={color}
          fillRule="nonzero"
          d="M8.75 4a.75.75 0 0 1 0 1.5h-1.75a1.5 1.5 0 0 0-1.5 1.5v11.5a1.5 1.5 0 0 0 1.5 1.5h10a1.5 1.5 0 0 0 1.5-1.5v-11.5a1.5 1.5 0 0 0-1.5-1.5h-1.75a.75.75 0 0 1 0-1.5h1.75a3 3 0 0 1 3 3v11.5a3 3 0 0 1-3 3h-10a3 3 0 0 1-3-3v-11.5a3 3 0 0 1 3-3zM8 4.25a1.75 1.75 0 0 1 1.75-1.75h4.5a1.75 1.75 0 0 1 1.75 1.75v1a1.75 1.75 0 0 1-1.75 1.75h-4.5a1.75 1.75 0 0 1-1.75-1.75zM9.5 4.25v1a.25.25 0 0 0 .25.25h4.5a.25.25 0 0 0 .25-.25v-1a.25.25 0 0 0-.25-.25h-4.5a.25.25 0 0 0-.25.25zM8.5 12a.75.75 0 0 1 0-1.5h7a.75.75 0 0 1 0 1.5zM8.5 16a.75.75 0 0 1 0-1.5h4.5a.75.75 0 0 1 0 1.5z"
        />
      </IconContainer>
    </View>
  );
}

/**
 * Shares its silhouette with IconSingle, but has no default colour and takes no style.
 */
export function IconProfile({ color }: ColorProps) {
  return (
    <IconContainer>
      <Path fill={color} d={person} />
    </IconContainer>
  );
}
