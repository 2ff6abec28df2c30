import { ImageBackground, type ImageBackgroundProps, StyleSheet } from 'react-native';

/**
 * A box on a picture that fills it to its edges. React Native gives the picture the width and height of the box's own
 * style: on phones a percentage would leave out the padding, and without a width browsers would take the file's.
 */
export const BackgroundPicture = ({ imageStyle, ...props }: ImageBackgroundProps) => (
  // eslint-disable-next-line no-restricted-syntax -- It is put right here.
  <ImageBackground {...props} imageStyle={[styles.picture, imageStyle]} />
);

const styles = StyleSheet.create({
  picture: { width: 'auto', height: 'auto' },
});
