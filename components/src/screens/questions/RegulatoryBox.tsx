/*
 * Draws a titled box of the regulatory form, with an info button when there is something to
 * explain. Callers give short names, and formText makes them into full translation keys.
 */
import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { BoxWithPaddingMargin } from '@components/kit/boxes';
import { InfoButton, type StyledParagraph } from '@components/kit/infoButton';
import { Spacing } from '@components/kit/tokens';
import type { TranslationTable } from '@translations/fiTranslation';

/**
 * Taken from the Finnish table, so a name without a text there fails the type check.
 */
type FormText = keyof TranslationTable['questions']['onboardingRegulatoryForm'];

/** A text of the regulatory form, by the last part of its key. */
export const formText = <Text extends FormText>(text: Text) =>
  `questions.onboardingRegulatoryForm.${text}` as const;

interface RegulatoryBoxProps extends PropsWithChildren {
  title: FormText;
  /** What the button beside the title explains. */
  info?: readonly (FormText | StyledParagraph)[];
  titleStyle?: StyleProp<ViewStyle>;
}

/** One question of the regulatory form. */
export function RegulatoryBox({ title, info, titleStyle, children }: RegulatoryBoxProps) {
  const { t } = useTranslation();
  // A short name becomes a paragraph with its full key, and a ready paragraph passes as it is.
  // Without info the result is undefined and no button is drawn.
  const paragraphs = info?.map((entry) => (typeof entry === 'string' ? { text: formText(entry) } : entry));
  // The box gets a translated title, while the info button is given the key itself.
  return (
    <BoxWithPaddingMargin
      title={t(formText(title))}
      titleStyle={titleStyle}
      titleRightComponent={
        paragraphs && (
          <InfoButton
            title={formText(title)}
            styledParagraphs={paragraphs}
            style={{ marginLeft: Spacing.S8 }}
          />
        )
      }
    >
      {children}
    </BoxWithPaddingMargin>
  );
}
