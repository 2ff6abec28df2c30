/*
 * Puts a title, and whatever children it is given, on a background picture. Whether imageSize is
 * set at all decides the height, the size of the title and, on devices that are not narrow, the
 * wider margin. ImageWithPercentage uses pictureMargin too, so its ring keeps the same distance
 * from the edge as the title.
 */
import type { PropsWithChildren } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { BackgroundPicture } from '@components/kit/backgroundPicture';
import { isNarrowDevice } from '@components/kit/layout';
import { TextBold } from '@components/kit/text';
import { FontSize, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';

export interface ImageWithTitleProps {
  title: string;
  image: ImageSourcePropType;
  /**
   * Both values look the same here, with a height of 292 against 168 when left out. They differ
   * only in how high ImageWithPercentage sets its ring.
   */
  imageSize?: 'large' | 'largeWithLessBottomSpacing';
  containerStyle?: StyleProp<ViewStyle>;
  centerTitle?: boolean;
}

/** Of the title from the edges, and of what lies over the picture. */
export const pictureMargin = (imageSize?: ImageWithTitleProps['imageSize']) =>
  imageSize && !isNarrowDevice() ? Spacing.S24 : Spacing.S16;

/**
 * The containerStyle comes last and so wins over the height, the padding and the centring.
 */
export const ImageWithTitle = ({
  title,
  image,
  imageSize,
  containerStyle,
  centerTitle,
  children,
}: PropsWithChildren<ImageWithTitleProps>) => (
  <BackgroundPicture
    source={image}
    resizeMode="cover"
    style={[
      styles.picture,
      { height: imageSize ? 292 : 168, padding: pictureMargin(imageSize) },
      centerTitle && styles.centred,
      containerStyle,
    ]}
  >
    <TextBold color={Colors.white} size={imageSize ? FontSize.S24 : FontSize.S20}>
      {title}
    </TextBold>
    {children}
  </BackgroundPicture>
);

const styles = StyleSheet.create({
  picture: { width: '100%', backgroundColor: Colors.imageBackground },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
