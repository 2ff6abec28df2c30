/*
 * Shows the chosen category as a heading row that closes the view when pressed, above a scrolling
 * list of its instruments. Being an observer, it renders the names anew when the app language
 * changes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { IconCircleClose } from '@components/icons/CircleIcons';
import { UiScrollView } from '@components/kit/scrollViews';
import { SharedStyles } from '@components/kit/tokens';
import { appStore } from '@core/stores/appStore';
import { InstrumentRow, Row } from './HoldingRow';
import { type Holding, instrumentsOf, type PositionsData } from './holdings';

interface InstrumentDistributionProps {
  category: Holding;
  color: string;
  positionsData: PositionsData;
  onPress: () => void;
}

/** What a fund holds of one category. */
export const InstrumentDistribution = observer(function InstrumentDistribution({
  category,
  color,
  positionsData,
  onPress,
}: InstrumentDistributionProps) {
  // Rows are keyed by index because instruments without a ticker all get the same empty id.
  return (
    <>
      <Row
        {...category}
        color={color}
        onPress={onPress}
        Icon={IconCircleClose}
        style={SharedStyles.bottomBorder}
      />
      <UiScrollView nestedScrollEnabled showsVerticalScrollIndicator style={styles.list}>
        {instrumentsOf(positionsData, category.id, appStore.currentLanguage).map((instrument, index) => (
          <InstrumentRow key={index} {...instrument} />
        ))}
      </UiScrollView>
    </>
  );
});

/**
 * The upper limit makes a long list scroll within itself instead of stretching the box.
 */
const styles = StyleSheet.create({ list: { minHeight: 200, maxHeight: 400 } });
