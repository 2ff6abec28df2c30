/*
 * Puts a button at the right edge whose content is a fixed explanation: three paragraphs, then a
 * picture each for high and low risk.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { pictures } from '@assets/pictures';
import { InfoButton } from '@components/kit/infoButton';
import { Paragraph, TextBold } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';

/**
 * Shown in this order. `as const` keeps the entries as literal types instead of plain strings, and
 * each also serves as a React key, so none may occur twice.
 */
const paragraphs = [
  'riskInfoModal.share-description',
  'riskInfoModal.hig-risk-description',
  'riskInfoModal.risk-level-effect',
] as const;

/** Explains how the share of equities and the risk level go together. */
export function RiskInfoButton() {
  const { t } = useTranslation();
  return (
    <InfoButton style={styles.button}>
      <TextBold accessibilityRole="header" style={styles.title}>
        {t('riskInfoModal.risk-title')}
      </TextBold>
      {paragraphs.map((key) => (
        <Paragraph key={key}>{t(key)}</Paragraph>
      ))}
      <TextBold>{t('riskInfoModal.high-risk')}</TextBold>
      <Image source={pictures.highRisk} resizeMode="contain" style={[styles.picture, styles.highRisk]} />
      <TextBold>{t('riskInfoModal.low-risk')}</TextBold>
      <Image source={pictures.lowRisk} resizeMode="contain" style={[styles.picture, styles.lowRisk]} />
    </InfoButton>
  );
}

/**
 * The pictures take the full width at a fixed height, and "contain" scales them to fit without
 * cropping.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end' },
  title: { marginBottom: Spacing.S16 },
  picture: { width: '100%', marginBottom: Spacing.S24 },
  highRisk: { height: 220 },
  lowRisk: { height: 100 },
});
