/*
 * Presents an existing order as a bordered card with buttons for changing and removing it. The
 * texts come ready-made from describeOrder(), and the presses go to the parent, so nothing is
 * changed here. On small layouts the buttons stand below the texts, otherwise in a column beside
 * them.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconEmail } from '@components/icons/MainIcons';
import { UiButton } from '@components/kit/buttons';
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { ReportOrder } from '@core/backend/reports/reportOrder';
import { Colors } from '@core/constants/Colors';
import { BorderedContainer } from '../documents/BorderedContainer';
import { describeOrder } from './orderTexts';

interface ReportOrderCardProps {
  order: ReportOrder;
  /**
   * Both callbacks come without arguments, so the parent binds them to the order of this card.
   */
  onModify: () => void;
  onRemove: () => void;
}

/** One order: what is sent, how often and to whom. */
export function ReportOrderCard({ order, onModify, onRemove }: ReportOrderCardProps) {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  const { title, frequency, reports, receivers } = describeOrder(order);
  // Below the texts the two buttons split the row evenly; in the column beside them they need no
  // share, as the column has a fixed width.
  const share = isSmall && styles.share;
  // On wide layouts the texts take all the room that the column of 140 and the gap leave. An order
  // without report texts skips that line altogether, along with its margin.
  return (
    <BorderedContainer style={!isSmall && styles.wide}>
      <View style={!isSmall && styles.share}>
        <FlexRow style={styles.heading}>
          <TextDefault type="h6">{title}</TextDefault>
          <TextDefault type="t2" color={Colors.textSecondary}>
            {frequency}
          </TextDefault>
        </FlexRow>
        {!!reports && (
          <TextDefault type="t2" style={styles.reports}>
            {reports}
          </TextDefault>
        )}
        <FlexRow style={styles.receivers}>
          <IconEmail />
          <TextDefault type="t2" style={styles.share}>
            {receivers}
          </TextDefault>
        </FlexRow>
      </View>
      <View style={isSmall ? styles.buttonsBelow : styles.buttonsBeside}>
        <UiButton
          type="secondary"
          size="small"
          title={t('button.modify')}
          onPress={onModify}
          containerStyle={share}
        />
        <UiButton
          size="small"
          title={t('button.remove')}
          textColor={Colors.error}
          backgroundColor={LIGHT_RED}
          onPress={onRemove}
          containerStyle={share}
        />
      </View>
    </BorderedContainer>
  );
}

/**
 * May stand below the component, because it is read only when a card renders, after the whole
 * module has run.
 */
const LIGHT_RED = 'rgba(255, 68, 17, 0.1)';

/**
 * "share" serves the block of texts, the line of receivers and the buttons alike, so a change to
 * it moves all three. For the receivers it makes a long line wrap beside the icon.
 */
const styles = StyleSheet.create({
  wide: { flexDirection: 'row', alignItems: 'center', columnGap: Spacing.S24 },
  share: { flex: 1 },
  heading: { flexWrap: 'wrap', alignItems: 'baseline', columnGap: Spacing.S8 },
  reports: { marginTop: Spacing.S4 },
  receivers: { alignItems: 'center', columnGap: Spacing.S8, marginTop: Spacing.S8 },
  buttonsBelow: { flexDirection: 'row', columnGap: Spacing.S8, marginTop: Spacing.S16 },
  buttonsBeside: { width: 140, rowGap: Spacing.S8 },
});
