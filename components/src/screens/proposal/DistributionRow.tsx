/*
 * Draws one line of a proposal's distribution: a coloured dot, the name, the share and, where
 * allowed, a chevron that unfolds the securities. It holds no state of its own; the parent passes
 * isOpen and changes it through onToggle. The same content is used for a plain and a pressable
 * row, so both look alike.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconChevronDown } from '@components/icons/ChevronIcons';
import { FlexRow } from '@components/kit/layout';
import { TextBold, TextDefault } from '@components/kit/text';
import { FontSize, SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { assetClassColor } from '@components/screens/portfolio/shares';
import type { SecurityGroup } from '@core/backend/customer/proposalSecurities';
import { Colors } from '@core/constants/Colors';
import { formatPercentageFull } from '@core/helpers/formatPercentages';

interface DistributionRowProps {
  group: SecurityGroup;
  /** Beside the proposed share stands the present one. */
  isCompared: boolean;
  /** The securities of no group can be seen. */
  hideItems?: boolean;
  /**
   * Counts only for a group that can be unfolded; for others no securities are listed even when
   * this is true.
   */
  isOpen: boolean;
  onToggle: () => void;
}

/** The impact fund is one product: its parts are not shown. */
const canOpen = ({ id, securities }: SecurityGroup) => id !== 'I' && securities.length > 0;

const share = (percentage: number) => `${formatPercentageFull(percentage)} %`;

/** One asset class of a proposal. A press shows which securities it is made of. */
export function DistributionRow({ group, isCompared, hideItems, isOpen, onToggle }: DistributionRowProps) {
  const { t } = useTranslation();
  // Three cases follow. With hideItems there is no chevron at all. A group with the id 'I' or
  // without securities keeps the chevron's box but has the icon hidden, which holds its place in
  // the row. Any other group gets a visible chevron and reacts to a press.
  const isFoldable = !hideItems && canOpen(group);
  const content = (
    <>
      <View style={[styles.dot, { backgroundColor: assetClassColor(group.id) }]} />
      <TextDefault type="t2" style={styles.name}>
        {t(group.name)}
      </TextDefault>
      {isCompared && (
        <TextDefault type="t2" color="#B0A9A3" style={{ marginRight: Spacing.S8 }}>
          {`(${share(group.currentPercentage)})`}
        </TextDefault>
      )}
      <TextBold size={FontSize.S14}>{share(group.percentage)}</TextBold>
      {!hideItems && (
        <View style={[styles.chevron, isOpen && styles.turned]}>
          <IconChevronDown color={Colors.text} hidden={!isFoldable} />
        </View>
      )}
    </>
  );
  // A row that cannot unfold is no touchable, so it neither takes presses nor announces an
  // expanded state.
  if (!isFoldable) return <FlexRow style={styles.row}>{content}</FlexRow>;
  return (
    <>
      <UiTouchable accessibilityState={{ expanded: isOpen }} onPress={onToggle} style={styles.row}>
        {content}
      </UiTouchable>
      {isOpen &&
        group.securities.map(({ securityId, name, percentage }) => (
          <FlexRow key={securityId} style={styles.security}>
            <TextDefault type="t3" style={styles.name}>
              {name}
            </TextDefault>
            <TextDefault type="t3" style={styles.securityShare}>
              {share(percentage)}
            </TextDefault>
          </FlexRow>
        ))}
    </>
  );
}

/**
 * The row sets its own direction because the touchable uses this style as well as FlexRow. The
 * securities' indent of 18 matches the dot's width of 10 plus its S8 margin, so their names start
 * under the group's name. Their shares have a fixed width and align right, which keeps the figures
 * in one column.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Spacing.S10,
    ...SharedStyles.topBorder,
  },
  dot: { width: 10, height: 10, borderRadius: 5, marginRight: Spacing.S8 },
  name: { flex: 1, marginRight: Spacing.S8 },
  chevron: { marginLeft: Spacing.S10 },
  turned: { transform: [{ rotate: '180deg' }] },
  security: { paddingBottom: Spacing.S8, paddingLeft: 18 },
  securityShare: { width: 50, textAlign: 'right' },
});
