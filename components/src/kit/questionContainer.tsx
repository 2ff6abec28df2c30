import { useFocusEffect, useRoute } from '@react-navigation/native';
import { type PropsWithChildren, useCallback } from 'react';
import { Platform, View } from 'react-native';
import { PhaseStore } from './phaseStore';
import { Screen, ScreenWithPadding } from './screens';
import { UiKeyboardAwareScrollView } from './scrollViews';
import { Spacing } from './tokens';

interface QuestionContainerProps extends PropsWithChildren {
  /** "full" leaves the layout to the content. */
  containerType?: 'full';
  /** Leaves room for the floating button. */
  withNextButton?: boolean;
  /** What stays free between the focused input and the keyboard. */
  extraScrollHeight?: number;
}

/** A browser scrolls what takes the focus into view, and so out from under the floating button. */
const clearOfFocus = (scrollPaddingBottom: number): object =>
  Platform.select({ web: { scrollPaddingBottom }, default: {} });

/** The frame of a question's screen. The line in the header follows whenever the screen gains focus. */
export function QuestionContainer({
  containerType,
  withNextButton,
  extraScrollHeight,
  children,
}: QuestionContainerProps) {
  const { name } = useRoute();
  useFocusEffect(useCallback(() => PhaseStore.showQuestion(name), [name]));

  if (containerType === 'full') return <View style={{ flex: 1 }}>{children}</View>;
  const paddingBottom = withNextButton ? 100 : Spacing.S40;
  return (
    <Screen>
      <UiKeyboardAwareScrollView
        extraScrollHeight={extraScrollHeight}
        style={clearOfFocus(paddingBottom)}
        contentContainerStyle={{ paddingBottom }}
      >
        <ScreenWithPadding>{children}</ScreenWithPadding>
      </UiKeyboardAwareScrollView>
    </Screen>
  );
}
