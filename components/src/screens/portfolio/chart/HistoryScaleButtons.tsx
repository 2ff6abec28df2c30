/*
 * Shows the chosen time scale on a button and opens a list of the scales on offer over the parent.
 * Whether the list is open is kept in appStore.showPicker, so other components can close it too,
 * while the selected scale is local state. A choice is reported on the press, reaches choose once
 * the list has faded out, and goes to onChange after a short delay.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconChevronDown } from '@components/icons/ChevronIcons';
import { Analytics } from '@components/kit/analytics';
import { FlexRow, isNarrowDevice, useLayout } from '@components/kit/layout';
import { useIgnoreSecondPress } from '@components/kit/pressGuard';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors, getChangeColor } from '@core/constants/Colors';
import { PAST_YEAR } from '@core/helpers/dateRanges';
import { formatFundProfit } from '@core/helpers/formatPercentages';
import { appStore } from '@core/stores/appStore';
import { ScaleOptionList } from './ScaleOptionList';
import { type OptionalScales, scaleOptions } from './scaleOptions';

/** The list is gone before the work that the choice causes begins. */
const CHANGE_DELAY_MS = 50;

interface HistoryScaleButtonsProps extends OptionalScales {
  marketValueChangePercent?: number;
  /**
   * Read on the first render only: a later change of this prop does not move the selection, and
   * onChange is not called for it.
   */
  initialScale?: string;
  onChange: (scale: string) => void;
  type: 'portfolio' | 'purchaselot' | 'fund';
}

/** The time-scale picker. It lies over the top of its parent, which leaves room for it. */
export const HistoryScaleButtons = observer(function HistoryScaleButtons({
  marketValueChangePercent,
  initialScale = PAST_YEAR,
  onChange,
  type,
  ...offered
}: HistoryScaleButtonsProps) {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  const [selected, setSelected] = useState(initialScale);
  const ignoreSecondPress = useIgnoreSecondPress();
  const options = scaleOptions(offered);
  // Undefined when the selected scale is not on offer; the opener then shows its arrow without a
  // label.
  const current = options.find(({ id }) => id === selected);

  // Purchase lots get an event name of their own; portfolios and funds share the plain one.
  const report = (scale: string) =>
    Analytics.event('Portfolio', `Scale Change${type === 'purchaselot' ? ' purchaselot' : ''}`, scale);
  // Closing the list and moving the label come first, so that both are drawn before onChange
  // starts its heavier work in the timeout.
  const choose = (scale: string) => {
    appStore.showPicker = false;
    setSelected(scale);
    setTimeout(() => onChange(scale), CHANGE_DELAY_MS);
  };

  return (
    <View style={[styles.picker, appStore.showPicker && styles.open]}>
      <FlexRow style={styles.row}>
        <View style={!isSmall && styles.sideBySide}>
          <TextDefault type="t5">{t('app.tuotto.profit')}</TextDefault>
          {marketValueChangePercent !== undefined && (
            <TextDefault
              // Also a large gain leaves the name of the period its room.
              type={isNarrowDevice() ? 'h3' : 'h2'}
              color={getChangeColor(marketValueChangePercent)}
            >
              {formatFundProfit(marketValueChangePercent, true)}
            </TextDefault>
          )}
        </View>
        <UiTouchable
          accessibilityState={{ expanded: appStore.showPicker }}
          onPress={() => {
            // The list opens on top of this opener, so the second tap of a double tap could land
            // on an option.
            ignoreSecondPress();
            appStore.showPicker = true;
          }}
          style={styles.opener}
        >
          <TextDefault type="t2" color={Colors.primary} style={styles.label}>
            {current && t(current.label, { ...current })}
          </TextDefault>
          <IconChevronDown color={Colors.primary} />
        </UiTouchable>
      </FlexRow>
      {appStore.showPicker && (
        <ScaleOptionList options={options} selected={selected} onPress={report} onChosen={choose} />
      )}
    </View>
  );
});

/**
 * Closed, the picker is as high as its row and leaves the chart below free for touches. Open,
 * bottom: 0 stretches it to the end of the parent, which gives the list room in which it can be
 * pressed.
 */
const styles = StyleSheet.create({
  picker: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0 },
  open: { bottom: 0 },
  row: { alignItems: 'center', height: Spacing.S56, paddingLeft: Spacing.S20 },
  sideBySide: { flexDirection: 'row', alignItems: 'center', columnGap: Spacing.S8 },
  // Can be pressed over the whole height of the row. A long period goes on in a second line.
  opener: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: '100%',
    marginLeft: 'auto',
    paddingLeft: Spacing.S16,
    paddingRight: Spacing.S20,
  },
  label: { flexShrink: 1, marginRight: Spacing.S8, textAlign: 'right' },
});
