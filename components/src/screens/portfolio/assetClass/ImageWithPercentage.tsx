import { View } from 'react-native';
import { PercentagePieWithNumber } from '@components/screens/proposal/PercentagePieWithNumber';
import { ImageWithTitle, type ImageWithTitleProps, pictureMargin } from './ImageWithTitle';

interface ImageWithPercentageProps extends Omit<ImageWithTitleProps, 'centerTitle'> {
  /** The shares of all parts. */
  weights: readonly number[];
  /** The share of this one. */
  weight: number;
}

/** What covers the lower edge of the picture must not reach the ring. */
const ringBottom = { large: 79, largeWithLessBottomSpacing: 51 };

export const ImageWithPercentage = ({ weights, weight, ...picture }: ImageWithPercentageProps) => {
  const { imageSize } = picture;
  const bottom = imageSize ? ringBottom[imageSize] : 16;
  const size = imageSize ? 88 : 68;
  return (
    <ImageWithTitle {...picture}>
      <View style={{ position: 'absolute', right: pictureMargin(imageSize), bottom }}>
        <PercentagePieWithNumber
          percentages={weights}
          percentage={weight}
          theme="white"
          size={size}
          // Pictures may be light where the white ring lies.
          style={{ borderRadius: size / 2, backgroundColor: 'rgba(4, 4, 15, 0.5)' }}
        />
      </View>
    </ImageWithTitle>
  );
};
