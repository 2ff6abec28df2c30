/*
 * Draws the icons for signing in by fingerprint or by face, each a single path filled with the
 * brand gradient. One shared component puts the path on a canvas of 64 by 64, so path data for
 * another icon has to fit that square.
 */
import { Path } from 'react-native-svg';
import { type BoxProps, BrandGradient, Canvas } from '@components/icons/canvas';

const touchId =
  'M32 6c-8 0-15 3-20 8l3 3c4-4 10-7 17-7s13 3 17 7l3-3C47 9 40 6 32 6zm0 9c-12 0-21 9-21 21v6h4v-6c0-9 8-17 17-17s17 8 17 17c0 5 0 9-1 13h4c1-4 1-8 1-13 0-12-9-21-21-21zm0 9c-7 0-12 5-12 12 0 7-1 12-4 16l3 3c4-5 5-11 5-19 0-4 3-8 8-8s8 4 8 8c0 8-1 14-4 20l4 1c3-6 4-13 4-21 0-7-5-12-12-12zm-2 12c0 10-2 16-6 21l3 3c5-6 7-14 7-24z';

const faceId =
  'M8 20v-6c0-3 3-6 6-6h6v4h-6c-1 0-2 1-2 2v6zM44 8h6c3 0 6 3 6 6v6h-4v-6c0-1-1-2-2-2h-6zM12 44v6c0 1 1 2 2 2h6v4h-6c-3 0-6-3-6-6v-6zM52 44h4v6c0 3-3 6-6 6h-6v-4h6c1 0 2-1 2-2zM21 24h4v6h-4zM39 24h4v6h-4zM31 24h4v12h-6v-4h2zM22 41l3-3c4 4 10 4 14 0l3 3c-6 5-14 5-20 0z';

/**
 * With evenodd, an outline inside another one cuts a hole, whichever way the two are drawn. Only
 * style is taken over from the box props.
 */
const GradientPath = ({ path, style }: BoxProps & { path: string }) => (
  <Canvas width={64} height={64} style={style}>
    <BrandGradient>
      <Path d={path} fillRule="evenodd" />
    </BrandGradient>
  </Canvas>
);

export const TouchIdSvg = (props: BoxProps) => <GradientPath path={touchId} {...props} />;
export const FaceIdSvg = (props: BoxProps) => <GradientPath path={faceId} {...props} />;
/**
 * isFace is taken out first, so it isn't passed on to the icon with the rest.
 */
export const LocalAuthSvg = ({ isFace, ...props }: BoxProps & { isFace: boolean }) =>
  isFace ? <FaceIdSvg {...props} /> : <TouchIdSvg {...props} />;
