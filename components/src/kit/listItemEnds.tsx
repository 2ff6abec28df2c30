/*
 * Draws the two ends of a list row: an icon at the left and a column of optional parts at the
 * right. Neither end keeps state, so what shows follows from the props alone. The parts at the
 * right stand in a fixed order, and a row may combine several of them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type SwitchProps, type TextStyle, View } from 'react-native';
import { IconChevronRight } from '@components/icons/ChevronIcons';
import { IconCircle } from '@components/icons/CircleIcons';
import {
  IconCheckmarkCircle,
  IconCheckmarkDisabled,
  IconEmail,
  IconHome,
  IconPhone,
  IconProfile,
} from '@components/icons/MainIcons';
import { Colors } from '@core/constants/Colors';
import { UiSwitch } from './switches';
import { TextMedium } from './text';

const icons = { profile: IconProfile, email: IconEmail, phone: IconPhone, address: IconHome };

/**
 * Follows the keys of `icons`, so a new icon needs an entry there and no change here.
 */
export type ListItemIcon = keyof typeof icons;

export function StartIcon({ name }: { name: ListItemIcon }) {
  const Icon = icons[name];
  // A name outside the map, as untyped data may hold, draws nothing instead of failing.
  return Icon ? (
    <View style={styles.icon}>
      <Icon color={Colors.text} />
    </View>
  ) : null;
}

export interface ListItemEndProps {
  /** Names the switch for screen readers. */
  title?: string;
  titleRight?: string;
  titleRightStyle?: StyleProp<TextStyle>;
  /** Comes last. */
  rightComponent?: ReactNode;
  /**
   * Spread after the label, so an `aria-label` in here wins over `title`.
   */
  switchProps?: SwitchProps;
  chevron?: boolean;
  /** Turns the chevron up. */
  open?: boolean;
  /**
   * `false` draws nothing, yet `ListItem` tells it from `undefined`: it makes a pressable row an
   * unchecked radio button.
   */
  checkmark?: boolean;
  checkmarkNotChecked?: boolean;
  /** Gives rows without a checkmark a title as wide as that of rows with one. */
  reserveSpaceForRightCheckmark?: boolean;
  /**
   * Swaps the checkmark for its disabled form; the other parts of the column do not look at it.
   */
  disabled?: boolean;
}

/** What stands at the right of a row, one below the other. */
export function ListItemEnd({
  title,
  titleRight,
  titleRightStyle,
  rightComponent,
  switchProps,
  chevron,
  open,
  checkmark,
  checkmarkNotChecked,
  reserveSpaceForRightCheckmark,
  disabled,
}: ListItemEndProps) {
  // An empty `titleRight` counts as absent. With room reserved, a row whose `checkmark` is `false`
  // gets the empty view, while one with a chevron does not.
  const isWide = switchProps || titleRight || chevron || checkmark;
  return (
    <View style={styles.end}>
      {switchProps && <UiSwitch aria-label={title} {...switchProps} />}
      {!!titleRight && <TextMedium style={titleRightStyle}>{titleRight}</TextMedium>}
      {chevron && <IconChevronRight style={[styles.chevron, open && styles.open]} />}
      {checkmark && (disabled ? <IconCheckmarkDisabled /> : <IconCheckmarkCircle />)}
      {checkmarkNotChecked && <IconCircle />}
      {rightComponent}
      {reserveSpaceForRightCheckmark && !isWide && <View style={styles.reserved} />}
    </View>
  );
}

/**
 * `reserved` has a width but no height, so it holds the column open without adding to its height.
 */
const styles = StyleSheet.create({
  icon: { width: 24, alignItems: 'center', marginLeft: -4, marginRight: 2 },
  end: { alignItems: 'flex-end' },
  chevron: { marginRight: -6 },
  open: { transform: [{ rotate: '-90deg' }] },
  reserved: { width: 24 },
});
