/*
 * Draws a portfolio as a pie, and below it one foldable row for each asset class with its
 * securities inside. The ids of the open classes are state of this component, and a press on a row
 * adds or removes its id, so several classes can be open together. The selected security is merely
 * set in bold; it is seen at first only if openClassId names the class that holds it.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconChevronDown } from '@components/icons/ChevronIcons';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { FontFamily, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { positionName } from '@components/screens/portfolio/positionName';
import { assetClassColor } from '@components/screens/portfolio/shares';
import { PercentagePieAsset } from '@components/screens/proposal/PercentagePieAsset';
import type { AssetClass, AssetClassItem } from '@core/backend/reports/portfolio';
import { formatPercentageFull } from '@core/helpers/formatPercentages';
import { translateText } from '@core/language/translation';

interface AssetClassSecuritiesDistributionProps {
  assetClasses: readonly AssetClass[];
  /** Open at first. */
  openClassId: string;
  /** The ticker of the security to point out. */
  selectedSecurityId?: string;
}

/** What a portfolio holds, by asset class. */
export function AssetClassSecuritiesDistribution({
  assetClasses,
  openClassId,
  selectedSecurityId,
}: AssetClassSecuritiesDistributionProps) {
  // Keeps the component redrawn when the language changes, since the class names go through
  // translateText and not through the hook.
  useTranslation();
  // openClassId is read on the first render only. A caller that wants another class opened later
  // has to remount the component with a new key. An id that matches no class leaves all of them
  // closed.
  const [openIds, setOpenIds] = useState([openClassId]);
  // With A open, a press on B gives [A, B], and a press on A then gives [B]. A new array is made
  // each time, because React takes the same reference for no change.
  const toggle = (id: string) =>
    setOpenIds(openIds.includes(id) ? openIds.filter((openId) => openId !== id) : [...openIds, id]);
  return (
    <>
      <PercentagePieAsset
        size={144}
        assetClasses={assetClasses.map(({ id, percentageOfTotal }) => ({
          id,
          percentage: percentageOfTotal,
        }))}
        style={styles.pie}
      />
      {assetClasses.map(({ id, name, percentageOfTotal, items }) => {
        const isOpen = openIds.includes(id);
        return (
          <View key={id}>
            <UiTouchable
              accessibilityState={{ expanded: isOpen }}
              onPress={() => toggle(id)}
              style={styles.assetClass}
            >
              <View style={[styles.chevron, isOpen && styles.turned]}>
                <IconChevronDown color={assetClassColor(id)} />
              </View>
              <TextDefault type="t2" style={styles.name}>
                {translateText(name)}
              </TextDefault>
              <Share percentage={percentageOfTotal} />
            </UiTouchable>
            {isOpen && <Securities items={items} selectedId={selectedSecurityId} />}
          </View>
        );
      })}
    </>
  );
}

const Securities = observer(function Securities({
  items,
  selectedId,
}: {
  items: readonly AssetClassItem[];
  selectedId?: string;
}) {
  // A security without a ticker is keyed by its place, which fits as long as the order of the
  // items stays the same.
  return (
    <View style={{ marginBottom: Spacing.S16 }}>
      {items.map((item, place) => (
        <FlexRow key={item.ticker ?? place} style={{ marginBottom: 6 }}>
          <TextDefault type="t3" style={[styles.name, item.ticker === selectedId && styles.selected]}>
            {positionName(item)}
          </TextDefault>
          <Share percentage={item.sharePercentage} />
        </FlexRow>
      ))}
    </View>
  );
});

/**
 * The fixed width and the right alignment keep the figures of classes and securities in one
 * column.
 */
const Share = ({ percentage }: { percentage: number }) => (
  <TextDefault type="t3" style={styles.share}>{`${formatPercentageFull(percentage)} %`}</TextDefault>
);

/**
 * name takes the free width and so pushes the share to the right edge. turned rotates the chevron
 * by half a turn, so it points up while the class is open.
 */
const styles = StyleSheet.create({
  pie: { alignSelf: 'center', marginBottom: Spacing.S24 },
  assetClass: { flexDirection: 'row', alignItems: 'center', marginBottom: Spacing.S16 },
  chevron: { marginRight: Spacing.S16 },
  turned: { transform: [{ rotate: '180deg' }] },
  name: { flex: 1 },
  selected: { fontFamily: FontFamily.avenirNextBold },
  share: { width: 50, textAlign: 'right' },
});
