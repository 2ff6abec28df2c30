/*
 * Shows one key figure: its label, an info button if it has a description, its value and the
 * change in it. Value and change go through the formatter that the figure itself brings along, so
 * both appear in the same unit. A missing value is replaced by a notice and takes the change line
 * with it.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconInfo } from '@components/icons/MainIcons';
import { InfoButton } from '@components/kit/infoButton';
import { FlexRow } from '@components/kit/layout';
import { getChangeColor } from '@components/kit/numbers';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import type { KeyFigure } from './store/keyFigures';
import { isNullOrUndefined } from './positionMath';

export function KeyFigureBox({ keyFigure }: { keyFigure: KeyFigure }) {
  const { t } = useTranslation();
  // The value is tested for being missing, not for being truthy, so a 0 is formatted like any
  // other number. A difference of 0 does leave its line out, and `Boolean` keeps that 0 from being
  // rendered as a bare number.
  const { value, difference, label, description, format, inverted } = keyFigure;
  return (
    <View>
      <FlexRow style={styles.heading}>
        <TextDefault type="t3" color={Colors.gray70} numberOfLines={1} style={styles.label}>
          {t(label)}
        </TextDefault>
        {description !== '' && (
          <InfoButton
            infoElement={<IconInfo width={14} height={14} color={Colors.gray40} />}
            title={label}
            text={description}
          />
        )}
      </FlexRow>
      {isNullOrUndefined(value) ? (
        <TextDefault type="h5" color={Colors.gray20}>
          {t('no-data')}
        </TextDefault>
      ) : (
        <TextDefault type="h5" numberOfLines={1}>
          {format(value || 0)}
        </TextDefault>
      )}
      {!isNullOrUndefined(value) && Boolean(difference) && (
        <FlexRow style={styles.change}>
          <TextDefault type="t5">{`${t('change')} `}</TextDefault>
          <ColorFormatedNumber value={difference!} format={format} inverted={inverted} />
        </FlexRow>
      )}
    </View>
  );
}

/**
 * The value must be a number here, so a caller has to rule out a missing one first, as the box
 * does before it passes `difference`.
 */
type ColorFormatedNumberProps = Pick<KeyFigure, 'format' | 'inverted'> & { value: number };

/** Even the smallest change has a colour here. */
export const ColorFormatedNumber = ({ value, format, inverted }: ColorFormatedNumberProps) => (
  <TextDefault type="h7" color={getChangeColor(value, inverted)}>
    {format(value)}
  </TextDefault>
);

/**
 * The label shrinks to a single line so that the info button keeps its place beside it.
 */
const styles = StyleSheet.create({
  heading: { alignItems: 'center', marginBottom: Spacing.S4 },
  label: { flexShrink: 1, marginRight: Spacing.S8 },
  change: { alignItems: 'center', marginTop: Spacing.S4 },
});
