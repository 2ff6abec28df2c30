import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { Spacing } from '@components/kit/tokens';

interface ArticlePictureProps {
  address: string;
  width: number;
}

const USUAL_PROPORTION = 16 / 9;

/** A picture from the web, whose proportions are known only once it has come. */
export function ArticlePicture({ address, width }: ArticlePictureProps) {
  const [aspectRatio, setAspectRatio] = useState(USUAL_PROPORTION);
  useEffect(() => {
    Image.getSize(
      address,
      (pictureWidth, pictureHeight) => setAspectRatio(pictureWidth / pictureHeight),
      () => undefined,
    );
  }, [address]);

  return <Image source={{ uri: address }} style={{ width, aspectRatio, marginBottom: Spacing.S16 }} />;
}
