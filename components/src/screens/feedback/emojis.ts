import type { ImageSourcePropType } from 'react-native';
import { pictures } from '@assets/pictures';
import type { TextKey } from '@core/language/translation';

export interface Emoji {
  /** What the back end receives, between two colons. */
  value: 'neutral_face' | 'slightly_smiling_face' | 'heart_eyes';
  image: ImageSourcePropType;
  /** What screen readers say, in Finnish and Swedish. */
  spokenName: Readonly<Record<string, string>>;
  /** Asked once the emoji is chosen. */
  nextQuestion: TextKey;
}

export const emojis: readonly Emoji[] = [
  {
    value: 'neutral_face',
    image: pictures.faceNeutral,
    spokenName: { fi: 'Neutraali', sv: 'Neutral' },
    nextQuestion: 'feedback.how-to-improve',
  },
  {
    value: 'slightly_smiling_face',
    image: pictures.faceHappy,
    spokenName: { fi: 'Tyytyväinen', sv: 'Nöjd' },
    nextQuestion: 'feedback.what-liked',
  },
  {
    value: 'heart_eyes',
    image: pictures.faceVeryHappy,
    spokenName: { fi: 'Ihastunut', sv: 'Förtjust' },
    nextQuestion: 'feedback.what-liked',
  },
];
