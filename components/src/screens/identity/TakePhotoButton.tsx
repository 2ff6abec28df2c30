/*
 * Draws a round button with a white edge and a camera glyph, pinned to the bottom centre of its
 * parent. The caller passes the press handler and the label as ordinary touchable props. The style
 * is set after those props, so a style from the caller is replaced.
 */
import { StyleSheet, type TouchableOpacityProps } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { Canvas } from '@components/icons/canvas';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

/**
 * Serves as the border radius too: any radius from half of it, 36, upwards turns the square into a
 * circle.
 */
const DIAMETER = 72;

/** The shutter. */
export const TakePhotoButton = (props: TouchableOpacityProps) => (
  <UiTouchable {...props} style={styles.button}>
    <Canvas width={40} height={40} viewBox="0 0 24 24" style={styles.glyph}>
      <Path
        fill={Colors.white}
        fillRule="evenodd"
        d="M9 4h6l1.7 2H20a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2h3.3zM12 8a5 5 0 1 0 0 10a5 5 0 0 0 0-10z"
      />
      <Circle cx={12} cy={13} r={3} fill={Colors.white} />
    </Canvas>
  </UiTouchable>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: Spacing.S32,
    alignSelf: 'center',
    width: DIAMETER,
    height: DIAMETER,
    borderRadius: DIAMETER,
    borderWidth: 1,
    borderColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // The document lies lengthwise in the picture.
  glyph: { transform: [{ rotate: '90deg' }] },
});
