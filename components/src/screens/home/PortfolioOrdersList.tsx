/*
 * Folds the open orders into one line with a count badge, and lists them below it when pressed.
 * The entries are built anew from the store in each render, while the open state lives here. With
 * no entries nothing is drawn, and when the first ones arrive late, the line unfolds gradually.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconChevronDown, IconChevronUp } from '@components/icons/ChevronIcons';
import { FlexRow } from '@components/kit/layout';
import { TextBold, TextDefault } from '@components/kit/text';
import { FontSize, SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import { type OpenOrderEntry, openOrderEntries } from './openOrderEntries';
import { Unfold } from './Unfold';

/**
 * A count of 9 is still written out; from 10 on the badge keeps its colour and size but holds no
 * digits.
 */
const LARGEST_BADGE_COUNT = 9;

/** One line that opens to everything that is under way. */
export const PortfolioOrdersList = observer(function PortfolioOrdersList() {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // Called during the render, so the store fields it reads are observed and a change in them
  // redraws the list.
  const entries = openOrderEntries(t);
  // Remembers whether the very first render had no entries. If so, the line would push the content
  // below it down on arrival, and it unfolds; entries that were there from the start appear at
  // once. The state must come before the early return, as hooks have to run in each render.
  const [isBeforeOrders] = useState(entries.length === 0);
  if (entries.length === 0) return null;
  return (
    <Unfold isAtOnce={!isBeforeOrders}>
      <UiTouchable
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
        style={styles.toggle}
      >
        <CountBadge count={entries.length} />
        <TextDefault type="t5" style={styles.label}>
          {t('app.lastupdates.open-orders')}
        </TextDefault>
        {isOpen ? <IconChevronUp /> : <IconChevronDown />}
      </UiTouchable>
      {isOpen && entries.map((entry) => <OrderRow key={entry.key} entry={entry} />)}
    </Unfold>
  );
});

const CountBadge = ({ count }: { count: number }) => (
  <View style={styles.badge}>
    <TextBold size={FontSize.S10} color={Colors.white}>
      {count <= LARGEST_BADGE_COUNT ? count : ''}
    </TextBold>
  </View>
);

/**
 * The icon is a component, not an element: JSX needs its capital letter to render it.
 */
const OrderRow = ({ entry: { title, text, Icon } }: { entry: OpenOrderEntry }) => (
  <FlexRow style={styles.row}>
    <View style={styles.texts}>
      <TextDefault type="t2">{title}</TextDefault>
      <TextDefault type="t3" color={Colors.textSecondary}>
        {text}
      </TextDefault>
    </View>
    <View style={styles.icon}>
      <Icon />
    </View>
  </FlexRow>
);

const styles = StyleSheet.create({
  toggle: {
    ...SharedStyles.topBorder,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Spacing.S16,
    paddingHorizontal: Spacing.S20,
  },
  badge: {
    width: 20,
    height: 20,
    borderRadius: 12,
    backgroundColor: Colors.warning,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flex: 1, marginHorizontal: Spacing.S8, color: Colors.text },
  row: {
    ...SharedStyles.topBorder,
    alignItems: 'center',
    paddingVertical: Spacing.S16,
    paddingRight: Spacing.S20,
  },
  texts: { flex: 1, paddingLeft: Spacing.S16, paddingRight: Spacing.S8 },
  icon: {
    borderLeftWidth: 1,
    borderLeftColor: Colors.border,
    paddingLeft: Spacing.S16,
    paddingVertical: Spacing.S8,
  },
});
