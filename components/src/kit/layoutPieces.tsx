/*
 * Offers the building blocks of pages: side padding, containers that change direction with the
 * width, dividers, a spacer and a header with a picture. What adapts asks `useLayout`, so it
 * follows the width of the nearest provider rather than the window. Where a piece takes a `style`,
 * it comes after the defaults and can override them.
 */
import { Children, cloneElement, isValidElement, type PropsWithChildren, type ReactElement } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { BackgroundPicture } from './backgroundPicture';
import { useLayout } from './layout';
import { TextDefault } from './text';
import { Spacing } from './tokens';

type Styled = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** The standard padding of a page at its sides. */
export const PaddingHorizontal = ({ style, children }: Styled) => (
  <View style={[{ paddingHorizontal: Spacing.PADDING }, style]}>{children}</View>
);

/**
 * The Small values apply in the 'small' width class, the Big ones in both 'medium' and 'wide'.
 * `justifyContent` is the same for all widths.
 */
interface FlexContainerProps extends Styled {
  flexDirectionSmall?: ViewStyle['flexDirection'];
  flexDirectionBig?: ViewStyle['flexDirection'];
  alignContentSmall?: ViewStyle['alignContent'];
  alignContentBig?: ViewStyle['alignContent'];
  justifyContent?: ViewStyle['justifyContent'];
}

/** A column on a phone, a row where there is room. */
export function FlexContainer({
  flexDirectionSmall = 'column',
  flexDirectionBig = 'row',
  alignContentSmall = 'flex-start',
  alignContentBig = 'center',
  justifyContent = 'space-between',
  style,
  children,
}: FlexContainerProps) {
  const { isSmall } = useLayout();
  const direction: ViewStyle = isSmall
    ? { flexDirection: flexDirectionSmall, alignContent: alignContentSmall }
    : { flexDirection: flexDirectionBig, alignContent: alignContentBig };
  // Later entries win, so `style` can override the direction chosen for the width as well as
  // `flex: 1`.
  return <View style={[{ flex: 1, justifyContent }, direction, style]}>{children}</View>;
}

interface ChildWrapperProps extends Styled {
  childStyle?: StyleProp<ViewStyle>;
}

/** Gives every component inside it one more style, which wins over its own. */
export const ChildWrapper = ({ style, childStyle, children }: ChildWrapperProps) => (
  <View style={style}>
    {Children.map(children, (child) => {
      // Text, numbers and empty children have no `style` to extend and pass through unchanged.
      if (!isValidElement(child)) return child;
      const element = child as ReactElement<{ style?: StyleProp<ViewStyle> }>;
      // `cloneElement` replaces `style` rather than merging it, so the child's own goes into the
      // array first. The result shows only if the child's component passes `style` on, and a
      // fragment counts as one child whose contents are not reached.
      return cloneElement(element, { style: [element.props.style, childStyle] });
    })}
  </View>
);

/**
 * `style` and the direction properties go to the outer container; `childStyle` goes to each child.
 * The children sit together in the wrapper's plain view, which is the container's single child.
 */
export const FlexContainerWrapper = ({
  childStyle,
  children,
  ...props
}: FlexContainerProps & ChildWrapperProps) => (
  <FlexContainer {...props}>
    <ChildWrapper childStyle={childStyle}>{children}</ChildWrapper>
  </FlexContainer>
);

/**
 * The margin precedes `style`, so a caller can change it.
 */
export const Divider = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.divider, { marginBottom: Spacing.S16 }, style]} />
);

export const DividerNoMargin = () => <View style={styles.divider} />;

export const Spacer = () => <View style={{ height: Spacing.S24 }} />;

interface HeaderImageProps {
  imageSource: ImageSourcePropType;
  title: string;
  imageSize?: 'default' | 'small';
}

/**
 * `imageSize` matters only in a small layout, where it chooses between 100 and 168; any wider
 * layout is 180 high with its title centred. The shade is drawn before the title and so darkens
 * the picture but not the text.
 */
export function HeaderImage({ imageSource, title, imageSize = 'default' }: HeaderImageProps) {
  const { isSmall } = useLayout();
  const height = isSmall ? (imageSize === 'small' ? 100 : 168) : 180;
  return (
    <BackgroundPicture source={imageSource} style={[styles.header, { height }, !isSmall && styles.centred]}>
      <View style={styles.shade} />
      <TextDefault type="h3" color={Colors.white} style={styles.headerTitle}>
        {title}
      </TextDefault>
    </BackgroundPicture>
  );
}

const styles = StyleSheet.create({
  divider: { width: '100%', height: 1, backgroundColor: Colors.border },
  header: { width: '100%', padding: Spacing.S24, backgroundColor: Colors.imageBackground },
  /** White stands out from the brightest part of any picture. */
  shade: { position: 'absolute', inset: 0, backgroundColor: Colors.backdrop, opacity: 0.25 },
  headerTitle: { textShadowColor: Colors.backdrop, textShadowRadius: 8 },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
