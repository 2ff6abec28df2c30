/*
 * Lays out the explanation from top to bottom: the reason, the help images, the kinds of document,
 * then the tips for a good picture. It takes no props and keeps no state, so screens with
 * different buttons can share it and add their own below. Both lists are made of CheckRow, which
 * differs only in its mark.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconCheckCircleSm, IconPlus } from '@components/icons/MainIcons';
import { FlexRow } from '@components/kit/layout';
import { Paragraph, TextBold, TextMedium, Title } from '@components/kit/text';
import { FontSize, SharedStyles, Spacing } from '@components/kit/tokens';
import { IdentityCardHelpImages } from './IdentityCardHelpImages';

/** Why a picture of the identity document is needed, and what makes a good one. */
export function PhotoIdContent() {
  const { t } = useTranslation();
  return (
    <>
      <Title>{t('idUpdate.id')}</Title>
      <Paragraph style={{ marginBottom: Spacing.S40 }}>{t('idUpdate.update-disclaimer-1')}</Paragraph>
      <IdentityCardHelpImages />
      <Paragraph style={{ marginBottom: Spacing.S32 }}>{t('idUpdate.upload-helptext')}</Paragraph>
      <View style={{ marginBottom: Spacing.S24 }}>
        <CheckRow plusSign text={t('idUpdate.finnish-passport')} />
        <CheckRow plusSign text={t('idUpdate.finnish-idcard')} />
        <CheckRow plusSign text={t('idUpdate.finnish-driving-license')} />
        <CheckRow plusSign text={t('idUpdate.foreign-passport')} />
        <CheckRow plusSign text={t('idUpdate.foreign-id')} />
      </View>
      <View style={styles.heading}>
        <TextBold accessibilityRole="header" style={styles.text}>
          {t('idUpdate.id-help-title')}
        </TextBold>
      </View>
      <CheckRow text={t('idUpdate.id-help-clear')} />
      <CheckRow text={t('idUpdate.id-help-inside')} />
      <CheckRow text={t('idUpdate.id-help-readable')} />
    </>
  );
}

interface CheckRowProps {
  text: string;
  /** In place of the check mark. */
  plusSign?: boolean;
}

function CheckRow({ text, plusSign }: CheckRowProps) {
  // Holds the component itself, not an element. The capital letter matters: JSX takes a lower-case
  // name for a built-in tag instead of the variable.
  const Mark = plusSign ? IconPlus : IconCheckCircleSm;
  return (
    <FlexRow style={styles.row}>
      <Mark style={styles.mark} />
      <TextMedium style={[styles.text, styles.rowText]}>{text}</TextMedium>
    </FlexRow>
  );
}

/**
 * The heading and the rows share the text style, so a change of size there reaches both. In a row,
 * flex: 1 gives the text the width left beside the mark, so that a long one wraps within it.
 */
const styles = StyleSheet.create({
  heading: { paddingBottom: Spacing.S8, ...SharedStyles.bottomBorder },
  row: { alignItems: 'center', paddingVertical: Spacing.S8, ...SharedStyles.bottomBorder },
  mark: { marginRight: Spacing.S10 },
  text: { fontSize: FontSize.S12, lineHeight: 18 },
  rowText: { flex: 1, marginRight: Spacing.S24 },
});
