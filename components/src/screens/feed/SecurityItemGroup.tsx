/*
 * Lists the transactions of one group under a heading with the type in capitals and their number,
 * such as "OSTO (1)". It draws what it is given: filtering and grouping are done before, and the
 * order of the items is kept. A security that is missing or has no name gets a translated text in
 * its place, and a transaction without a total value leaves the right side empty.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { TextBold, TextDefault } from '@components/kit/text';
import { FontSize } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { formatCurrency } from '@core/helpers/formatNumbers';
import type { SecurityGroup } from './securityGroups';

/** The transactions of one type, a security and its value on each line. */
export function SecurityItemGroup({ group }: { group: SecurityGroup }) {
  const { t } = useTranslation();
  return (
    <View>
      <TextBold size={FontSize.S12} color={Colors.textSecondary}>
        {`${group.typeName.toUpperCase()} (${group.items.length})`}
      </TextBold>
      {group.items.map(({ securityTransaction: { financialInstrument, totalValue } }, index) => (
        <FlexRow key={index} style={styles.line}>
          <TextDefault type="t2" numberOfLines={1} style={styles.name}>
            {financialInstrument?.name ?? t('app.lastupdates.deleted-security')}
          </TextDefault>
          <TextDefault type="t2" style={styles.value}>
            {totalValue && formatCurrency(totalValue.baseCurrency?.value)}
          </TextDefault>
        </FlexRow>
      ))}
    </View>
  );
}

/**
 * Name and value share a line as 7 to 4: of 330 points the name gets 210 and the value 120.
 */
const styles = StyleSheet.create({
  line: { justifyContent: 'space-between' },
  name: { flex: 7 },
  value: { flex: 4, textAlign: 'right' },
});
