/*
 * Draws the frames that the report boxes share: a white one, a tinted one, and what takes their
 * place during a load or after a failure. A box such as ReportTaxBox shows the loading box first,
 * then swaps it for the error box or for a frame with its own rows as children. Title and subtitle
 * go through ReportBoxHeader in both frames, while buttons under the content are drawn here. No
 * state is kept here; the white frame follows the width that useLayout reports.
 */
import type { ComponentType, PropsWithChildren } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { IconProps } from '@components/icons/canvas';
import { BackgroundPicture } from '@components/kit/backgroundPicture';
import { BoxWithPadding, ContentLoader } from '@components/kit/boxes';
import { UiButton } from '@components/kit/buttons';
import { useLayout } from '@components/kit/layout';
import { ErrorWithRetry } from '@components/kit/statusViews';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { type BoxAction, ReportBoxHeader } from './ReportBoxHeader';

/**
 * All of this is spread into ReportBoxHeader, except the background image, which is taken out
 * first and laid behind the content.
 */
interface ReportBoxLargeProps {
  title: string;
  subtitle: string;
  primaryAction?: BoxAction;
  secondaryAction?: BoxAction;
  backgroundImage?: ImageSourcePropType;
}

/** A white box. Where there is room its buttons stand in the header, else below its content. */
export function ReportBoxLarge({
  backgroundImage,
  children,
  ...header
}: PropsWithChildren<ReportBoxLargeProps>) {
  const { isWide } = useLayout();
  // Both actions stay in header as well, and showButtons tells the header whether to draw them.
  // The buttons below the content need the opposite of the same flag, so an action has one place
  // at a time. Below, the secondary button comes first and the primary one last.
  const { primaryAction, secondaryAction } = header;
  return (
    <BoxWithPadding>
      {backgroundImage && <BackgroundPicture source={backgroundImage} style={StyleSheet.absoluteFill} />}
      <ReportBoxHeader {...header} showButtons={isWide} />
      {children}
      {!isWide && secondaryAction && (
        <UiButton {...secondaryAction} type="secondary" size="small" containerStyle={styles.button} />
      )}
      {!isWide && primaryAction && (
        <UiButton {...primaryAction} size="small" containerStyle={styles.button} />
      )}
    </BoxWithPadding>
  );
}

/**
 * There is no secondary action here. ReportOrderBox gives its second button as a child, which
 * lands above the primary one.
 */
interface ReportBoxProps {
  title: string;
  subtitle: string;
  primaryAction?: BoxAction;
  /** Drawn large in the corner, as a watermark. */
  icon: ComponentType<IconProps & { scale?: number }>;
}

/** A tinted box with its buttons at the bottom. */
export const ReportBox = ({
  title,
  subtitle,
  primaryAction,
  icon: Icon,
  children,
}: PropsWithChildren<ReportBoxProps>) => (
  <View style={styles.tinted}>
    <Icon scale={4} color={Colors.backgroundIcon} style={styles.watermark} />
    <ReportBoxHeader title={title} subtitle={subtitle} />
    <View style={styles.bottom}>
      {children}
      {primaryAction && <UiButton {...primaryAction} size="small" containerStyle={styles.button} />}
    </View>
  </View>
);

/** About as high as what comes, so that the boxes below stay where they are. */
export const ReportLoadingBox = () => (
  <BoxWithPadding style={styles.loading}>
    <ContentLoader />
  </BoxWithPadding>
);

interface ReportErrorBoxProps {
  title: string;
  onRetry: () => void;
}

/** Says which report could not be loaded. */
export const ReportErrorBox = ({ title, onRetry }: ReportErrorBoxProps) => (
  <BoxWithPadding>
    <TextDefault type="h5" accessibilityRole="header">
      {title}
    </TextDefault>
    <ErrorWithRetry onRetry={onRetry} />
  </BoxWithPadding>
);

/**
 * The tinted box clips its overflow because the watermark is pushed past the right edge. The
 * bottom part takes up spare height and aligns to its end, which keeps the buttons at the lower
 * edge when the box is taller than its content.
 */
const styles = StyleSheet.create({
  loading: { minHeight: 340, justifyContent: 'center' },
  button: { marginTop: Spacing.S16 },
  tinted: {
    padding: Spacing.PADDING,
    overflow: 'hidden',
    borderRadius: BorderRadius.default,
    backgroundColor: Colors.backgroundBlue,
  },
  watermark: { position: 'absolute', top: Spacing.S16, right: -Spacing.S32 },
  bottom: { flexGrow: 1, justifyContent: 'flex-end' },
});
