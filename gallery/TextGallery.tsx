/*
 * Shows the text styles twice over: first each listed type through `TextDefault`, then the
 * ready-made components for text and titles. Samples name themselves where they can, so a style
 * seen on the page is easily found in the code; the others use translated texts.
 */
import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import {
  Paragraph,
  ParagraphBoldFirst,
  TextBold,
  TextDefault,
  TextDemiBold,
  TextError,
  TextMedium,
  TextSmall,
  type TextType,
  TextWithBorder,
  Title,
  Title3,
  TitleLarge,
  TitleWithoutNav,
} from '@components/kit/text';
import { Colors } from '@core/constants/Colors';

/**
 * `as const` keeps the names as literals, so a misspelt one does not compile. A type newly added
 * to `TextType` is not reported as missing and must be added here by hand.
 */
const types: readonly TextType[] = [
  ...(['h1', 'h1white', 'h2', 'h3', 'h4', 'h5', 'h6', 'h7'] as const),
  ...(['ingress', 't1', 't2', 't3', 't4', 't5'] as const),
];

/** Every type, with the letters that reach highest and lowest. */
export function TextGallery() {
  // Serves the translated samples. In the list of types, only 'h1white' gets a dark ground, as
  // white letters need one; for the others the style is `false`, which React Native ignores.
  const { t } = useTranslation();
  return (
    <>
      {types.map((type) => (
        <View key={type} style={type === 'h1white' && { backgroundColor: Colors.text }}>
          <TextDefault type={type}>{`${type} Årsöversikt, äyriä 12 345,67 €`}</TextDefault>
        </View>
      ))}
      <TextMedium>TextMedium</TextMedium>
      <TextDemiBold>TextDemiBold</TextDemiBold>
      <TextBold>TextBold</TextBold>
      <TextSmall>TextSmall</TextSmall>
      <TextError>{t('validation.email-incorrect')}</TextError>

      <Title>{t('portfolio.text')}</Title>
      <Title3>{t('portfolio.text')}</Title3>
      <TitleLarge>{`TitleLarge ${t('validation.error-apologize-part1')}`}</TitleLarge>
      <TitleWithoutNav>TitleWithoutNav</TitleWithoutNav>
      <TextWithBorder>TextWithBorder</TextWithBorder>
      <Paragraph>{t('validation.error-apologize-part1')}</Paragraph>
      <ParagraphBoldFirst color={Colors.textSecondary}>
        {t('validation.error-apologize-part2')}
      </ParagraphBoldFirst>
    </>
  );
}
