/*
 * Lays out one row of a list: an icon or image, then titles or other content, then the parts of
 * `ListItemEnd`. `ListItem` hands its whole props object on to the container, the titles and the
 * right end, and each picks what it needs. `onPress` decides whether the container is a touchable
 * or a plain view. The look is put together in `containerStyle`, where the order of the styles
 * settles conflicts.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Colors } from '@core/constants/Colors';
import { formatElementId } from '@core/helpers/formatTexts';
import { ListItemEnd, type ListItemEndProps, type ListItemIcon, StartIcon } from './listItemEnds';
import { TextMedium } from './text';
import { BorderRadius, FontSize, SharedStyles, Spacing } from './tokens';
import { UiTouchable } from './touchables';

/**
 * `style` is left out because `containerStyle` takes its place, and `disabled` because
 * `ListItemEndProps` declares it.
 */
export interface ListItemProps extends Omit<TouchableOpacityProps, 'style' | 'disabled'>, ListItemEndProps {
  subTitle?: string;
  /**
   * Reaches the title, not the `subTitle`.
   */
  textStyle?: StyleProp<TextStyle>;
  icon?: ListItemIcon;
  /** Follows the icon. */
  image?: ReactNode;
  /** Takes the place of the titles. */
  children?: ReactNode;
  /**
   * Both dividers are drawn unless they are exactly `false`; leaving them out keeps the lines.
   */
  topDivider?: boolean;
  bottomDivider?: boolean;
  /**
   * Takes away the padding at the sides; that above and below stays.
   */
  noPadding?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  type?: 'default' | 'shadow';
  /** For the first row of a rounded list. */
  borderTopRadius?: boolean;
  /** For the last one. */
  borderBottomRadius?: boolean;
  /** A strip beside the row. */
  borderLeftColor?: string;
}

/** A row of a list; with `onPress` it can be pressed. */
export function ListItem(props: ListItemProps) {
  // The order of the attributes below matters. The spread comes after the role and the aria
  // values, so a caller can replace them, as with `role="checkbox"`. `style` comes after the
  // spread and stays the one built here. Content gives way to the titles only when it is null or
  // undefined; `false` or an empty array leaves the place empty.
  const { title, icon, image, children, onPress, checkmark, borderLeftColor } = props;
  // Without `onPress` the row gets no radio role either, even with a checkmark.
  const Container = onPress ? UiTouchable : View;
  return (
    <Container
      testID={title && formatElementId(title)}
      aria-expanded={props.open}
      role={onPress && checkmark !== undefined ? 'radio' : undefined}
      aria-checked={checkmark}
      {...props}
      style={containerStyle(props)}
    >
      {!!borderLeftColor && <View style={[styles.strip, { backgroundColor: borderLeftColor }]} />}
      {icon && <StartIcon name={icon} />}
      {image}
      {children ?? <Titles {...props} />}
      <ListItemEnd {...props} />
    </Container>
  );
}

/**
 * `chevron` stands before the spread, so `chevron={false}` still removes it.
 */
export const ListItemLink = (props: ListItemProps) => <ListItem chevron {...props} />;

function Titles({ title, subTitle, disabled, textStyle }: ListItemProps) {
  // An empty `subTitle` counts as none. A lone title takes the row's free width itself, and
  // `textStyle` comes last so that it can override the disabled colour.
  if (!subTitle) {
    return <TextMedium style={[styles.title, disabled && styles.disabled, textStyle]}>{title}</TextMedium>;
  }
  return (
    <View style={styles.titles}>
      <TextMedium style={[styles.lineHeight, textStyle]}>{title}</TextMedium>
      <TextMedium style={styles.subTitle}>{subTitle}</TextMedium>
    </View>
  );
}

/**
 * Later entries win. `containerStyle` can change the padding and the dividers, but the shadow and
 * the rounded corners come after it: a `borderTopWidth` of 3 in it ends at 0 in a shadow row. A
 * switch lowers the vertical padding from 16 to 13.
 */
const containerStyle = (props: ListItemProps): StyleProp<ViewStyle> => [
  styles.container,
  props.switchProps && { paddingVertical: 13 },
  props.bottomDivider !== false && SharedStyles.bottomBorder,
  props.topDivider !== false && SharedStyles.topBorder,
  props.noPadding && { paddingHorizontal: 0 },
  props.containerStyle,
  props.type === 'shadow' && styles.shadow,
  props.borderTopRadius && styles.roundedTop,
  props.borderBottomRadius && styles.roundedBottom,
];

/**
 * In `shadow` the zero widths follow the spread, so they hold whatever the shared style sets.
 * `strip` is 4 wide and starts at -4, so it lies just outside the row and takes no room from its
 * content.
 */
const styles = StyleSheet.create({
  container: {
    // Unlike "flex: 1", rows of different heights keep theirs.
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Spacing.S16,
    paddingHorizontal: Spacing.PADDING,
    backgroundColor: Colors.white,
  },
  shadow: { ...SharedStyles.shadow, borderTopWidth: 0, borderBottomWidth: 0 },
  roundedTop: {
    borderTopLeftRadius: BorderRadius.default,
    borderTopRightRadius: BorderRadius.default,
    borderTopWidth: 0,
  },
  roundedBottom: {
    borderBottomLeftRadius: BorderRadius.default,
    borderBottomRightRadius: BorderRadius.default,
    borderBottomWidth: 0,
  },
  strip: { position: 'absolute', left: -4, top: 0, bottom: 0, width: 4 },
  titles: { flex: 1, justifyContent: 'center' },
  // In a browser a long word, such as an e-mail address, would otherwise keep its width.
  title: { flex: 0.9, minWidth: 0, marginRight: 'auto', lineHeight: 22 },
  lineHeight: { lineHeight: 22 },
  subTitle: { lineHeight: 18, fontSize: FontSize.S12, color: Colors.textDisabled },
  disabled: { color: Colors.textDisabled },
});
