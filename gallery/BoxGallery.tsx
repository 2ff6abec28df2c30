/*
 * Lays out the kit's boxes, containers and other framing pieces in one column, so that their looks
 * can be compared side by side. Most of them hold the same translated text, which leaves the frame
 * as the main difference. It keeps no state and loads nothing: what varies is the language,
 * through `useTranslation`.
 */
import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { pictures } from '@assets/pictures';
import { BorderContainer, InfoContainer, WarningContainer } from '@components/kit/borderContainers';
import {
  AppGradient,
  BoxWithPadding,
  BoxWithPaddingInside,
  BoxWithPaddingM,
  type BoxProps,
  ChartLegend,
  ContentLoader,
  Subtitle,
} from '@components/kit/boxes';
import { Divider, FlexContainer, HeaderImage } from '@components/kit/layoutPieces';
import { NumberedSectionBox } from '@components/kit/numberedSections';
import { TextDefault } from '@components/kit/text';
import { Colors } from '@core/constants/Colors';

/**
 * `satisfies` checks each entry against the box's own `type` while `as const` keeps the literal
 * values. It doesn't check that the list is complete, so a new type has to be added here to be
 * shown.
 */
const types = ['shadow', 'border', 'verticalBorders', 'plain'] as const satisfies BoxProps['type'][];

/** The frames that content sits in. */
export function BoxGallery() {
  const { t } = useTranslation();
  // A single element can be placed in many parents, because React elements are only descriptions;
  // each place mounts its own copy.
  const text = <TextDefault>{t('validation.error-apologize-part1')}</TextDefault>;
  return (
    <View style={{ gap: 24 }}>
      {types.map((type) => (
        <BoxWithPadding
          key={type}
          type={type}
          title={type}
          titleRightComponent={<TextDefault>100 €</TextDefault>}
        >
          {text}
        </BoxWithPadding>
      ))}
      <BoxWithPadding onPress={() => undefined} backgroundColor="background">
        {text}
      </BoxWithPadding>
      <BoxWithPaddingM title={`${t('validation.error-apologize-part1')} BoxWithPaddingM`}>
        {text}
      </BoxWithPaddingM>
      <BoxWithPaddingInside>{text}</BoxWithPaddingInside>
      <NumberedSectionBox
        count={1}
        title={t('portfolio.text')}
        paragraph={t('validation.error-apologize-part2')}
      />
      <View>
        <BorderContainer>{text}</BorderContainer>
        <InfoContainer>{text}</InfoContainer>
        <WarningContainer>{text}</WarningContainer>
      </View>
      <ChartLegend
        items={[
          { title: t('portfolio.text'), color: Colors.primary },
          { title: 'Vertailuindeksi', color: Colors.primaryLight },
          { title: 'Talletukset', color: '#00AADA' },
        ]}
      />
      <AppGradient style={{ padding: 24 }}>{text}</AppGradient>
      <Subtitle>Subtitle</Subtitle>
      <ContentLoader variant="flex" />
      <Divider />
      <FlexContainer>
        {text}
        <TextDefault>FlexContainer</TextDefault>
      </FlexContainer>
      <HeaderImage imageSource={pictures.windPark} title="HeaderImage" />
      <HeaderImage imageSource={pictures.windPark} title="HeaderImage small" imageSize="small" />
    </View>
  );
}
