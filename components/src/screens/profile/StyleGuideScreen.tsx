/*
 * Displays colours, fonts, text styles, buttons, boxes, pies and icons side by side on one page.
 * The lists at the top drive the repeated parts: each entry becomes one sample, in the order
 * given. The small components below draw a single sample or a titled group, and all of them share
 * one style sheet. Nothing is loaded and no customer data is read; only the buttons have state.
 */
import { type PropsWithChildren, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SdgIcon } from '@components/icons/SdgIcon';
import { BoxWithPadding, Subtitle } from '@components/kit/boxes';
import { UiButton, type UiButtonProps } from '@components/kit/buttons';
import { LabelValue } from '@components/kit/labelValues';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { ScreenWithBlur } from '@components/kit/screens';
import {
  Paragraph,
  TextBold,
  TextDefault,
  TextDemiBold,
  TextError,
  TextMedium,
  TextSmall,
  type TextType,
  Title,
  Title3,
} from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { PercentagePieWithNumber } from '@components/screens/proposal/PercentagePieWithNumber';
import { Colors } from '@core/constants/Colors';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { wait } from '@core/helpers/wait';

/**
 * The type makes sure that each entry is a real text type, but not that the list is complete. A
 * new type appears on the page only once it is added here.
 */
const textTypes: readonly TextType[] = [
  'h1',
  'h1white',
  'h2',
  'h3',
  'h4',
  'h5',
  'h6',
  'ingress',
  't1',
  't2',
  't3',
  't4',
  't5',
];
/**
 * The button's type is an optional prop, so NonNullable takes undefined out of the allowed
 * entries.
 */
const buttonTypes: readonly NonNullable<UiButtonProps['type']>[] = [
  'primary',
  'secondary',
  'disabled',
  'secondaryplain',
  'secondarywhite',
];
/**
 * Each pie gets the whole list and its own share from it. The shares also serve as keys, so they
 * must differ from one another.
 */
const shares = [10, 20, 50];
/**
 * The index starts at 0, so adding one gives 1 to 17, the numbers of the UN's Sustainable
 * Development Goals.
 */
const goals = Array.from({ length: 17 }, (_, index) => index + 1);
/**
 * Long enough to wrap on a phone, which shows the line height. It stands under both the title and
 * the subtitle, so their spacing can be compared.
 */
const samplePage = 'Aseta passi tai kuvallinen henkilökortti kokonaan kuva-alueen sisäpuolelle. (Paragraph)';

/** The building blocks of the app's look, for comparison with its design. */
export const StyleGuideScreen = () => (
  <ScreenWithBlur>
    <PaddingHorizontal style={{ paddingTop: Spacing.S24 }}>
      <StyleGuideSection title="Colors">
        <View style={styles.wrapping}>
          {Object.entries(Colors).map(([name, color]) => (
            <ColorBox key={name} title={name} color={color} />
          ))}
        </View>
      </StyleGuideSection>
      <StyleGuideSection title="Fonts">
        <TextMedium>TextMedium</TextMedium>
        <TextBold>TextBold</TextBold>
        <TextDemiBold>TextDemiBold</TextDemiBold>
      </StyleGuideSection>
      <StyleGuideSection title="Texts styles new">
        {textTypes.map((type) => (
          <TextSection key={type} type={type} />
        ))}
      </StyleGuideSection>
      <StyleGuideSection title="Texts">
        <Title>Title</Title>
        <Title3>Title3</Title3>
        <Subtitle>Subtitle</Subtitle>
        <TextSmall>TextSmall</TextSmall>
        <TextError>TextError</TextError>
        <Paragraph>Paragraph usually with multiple line of text</Paragraph>
      </StyleGuideSection>
      <StyleGuideSection title="Buttons">
        <Buttons />
      </StyleGuideSection>
      <StyleGuideSection title="Boxes">
        <BoxWithPadding style={styles.box}>
          <TextMedium>Box with padding</TextMedium>
        </BoxWithPadding>
        <BoxWithPadding>
          <LabelValue label="Arvo" value={formatCurrency(6864.24)} />
        </BoxWithPadding>
      </StyleGuideSection>
      <View style={styles.pies}>
        {shares.map((share) => (
          <PercentagePieWithNumber key={share} percentages={shares} percentage={share} theme="white" />
        ))}
      </View>
      <StyleGuideSection>
        <Title>First title of the page including top margin (Title)</Title>
        <Paragraph>{samplePage}</Paragraph>
        <Subtitle>Yhteenveto (Subtitle)</Subtitle>
        <Paragraph>{samplePage}</Paragraph>
      </StyleGuideSection>
      <StyleGuideSection title="SDG Icons">
        <View style={[styles.wrapping, styles.spread]}>
          {goals.map((goal) => (
            <SdgIcon key={goal} sdgNumber={goal} />
          ))}
        </View>
      </StyleGuideSection>
    </PaddingHorizontal>
  </ScreenWithBlur>
);

/**
 * Without a title only the children and the bottom margin remain. The sample with its own page
 * title uses this, as a further heading above would spoil the spacing that it shows.
 */
const StyleGuideSection = ({ title, children }: PropsWithChildren<{ title?: string }>) => (
  <View style={{ marginBottom: Spacing.S40 }}>
    {title && <Subtitle>{title}</Subtitle>}
    {children}
  </View>
);

/**
 * The name below the square is the key in Colors, which is what code refers to, not the colour's
 * value.
 */
const ColorBox = ({ title, color }: { title: string; color: string }) => (
  <View style={styles.color}>
    <View style={[styles.square, { backgroundColor: color }]} />
    <TextSmall style={styles.centred}>{title}</TextSmall>
  </View>
);

/**
 * The text begins with the name of its type, so each line tells which style it shows. White text
 * would vanish on a light page, so h1white gets a grey band; for other types the style is false,
 * which React Native ignores.
 */
function TextSection({ type }: { type: TextType }) {
  const { t } = useTranslation();
  return (
    <TextDefault type={type} style={type === 'h1white' && styles.greyBand}>
      {`${type} ${t('impactIntro.infobox2.header')}`}
    </TextDefault>
  );
}

/**
 * One loading state serves all the buttons: pressing any of them shows the loading look of all
 * five at once.
 */
function Buttons() {
  const [loading, setLoading] = useState(false);
  const onPress = async () => {
    setLoading(true);
    // Keeps the loading look up long enough to be seen; no real work is done.
    await wait(2000);
    setLoading(false);
  };
  // The title is the type with a capital first letter: 'secondaryplain' becomes "Secondaryplain".
  // The white variant stands on a black band, where it can be seen.
  return buttonTypes.map((type) => (
    <View key={type} style={[styles.button, type === 'secondarywhite' && styles.blackBand]}>
      <UiButton
        type={type}
        title={type[0].toUpperCase() + type.slice(1)}
        loading={loading}
        onPress={() => void onPress()}
      />
    </View>
  ));
}

/**
 * The components above use these styles, although the constant is defined last. That works because
 * they read it while rendering, when the whole module has run; using it at the top level further
 * up would throw. The square is as wide as its container, so a centred name stands in the middle
 * below it.
 */
const styles = StyleSheet.create({
  wrapping: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.S10 },
  spread: { justifyContent: 'space-between' },
  color: { width: 150 },
  square: { width: 150, height: 150 },
  centred: { textAlign: 'center' },
  greyBand: { backgroundColor: Colors.gray20 },
  button: { marginBottom: Spacing.S10 },
  blackBand: { backgroundColor: Colors.black, padding: Spacing.S10 },
  box: { marginBottom: Spacing.S16 },
  pies: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    marginBottom: Spacing.S40,
    paddingVertical: Spacing.S16,
    backgroundColor: Colors.primary,
  },
});
