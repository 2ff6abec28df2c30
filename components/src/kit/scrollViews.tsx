import {
  createContext,
  type Ref,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Keyboard,
  Platform,
  ScrollView,
  type ScrollViewProps,
  TextInput,
  type TextInputProps,
  View,
} from 'react-native';
import { watchKeyboardHeight } from '@core/platform/keyboardHeight';

export const UiScrollView = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView showsVerticalScrollIndicator={false} {...props} keyboardShouldPersistTaps="always" />
);

/** In a browser every scroll counts as a drag, also the one that brings a focused input into view. */
const keyboardDismissMode = Platform.OS === 'web' ? 'none' : 'on-drag';

/** As much as an input's error and a link below it need. */
export const NOTES_ROOM = 100;

const TellOfInput = createContext<(hasInput: boolean) => void>(() => undefined);

/** In every input: tells the scroll view around it that it is there, before it can take the focus. */
export function PlainTextInput(props: TextInputProps & { ref?: Ref<TextInput> }) {
  const tell = useContext(TellOfInput);
  useLayoutEffect(() => tell(true), [tell]);
  // eslint-disable-next-line no-restricted-syntax -- It is put right here.
  return <TextInput {...props} />;
}

interface KeyboardAwareProps extends Omit<ScrollViewProps, 'onScroll' | 'onFocus' | 'onBlur'> {
  /** What stays free between the focused input and the keyboard. */
  extraScrollHeight?: number;
}

/**
 * Keeps the focused input above the keyboard. iOS does so by itself. On Android the keyboard lies over the content,
 * which therefore gets as much room below it and moves up. Without an input the content stays where it is: iOS would also
 * move what lies behind the screen that is typed on.
 */
export function UiKeyboardAwareScrollView({
  extraScrollHeight = 10,
  children,
  ...props
}: KeyboardAwareProps) {
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);
  const holdsFocus = useRef(false);
  const [hasInput, setHasInput] = useState(false);
  const [keyboardHeight, setKeyboardHeight] = useState(0);

  const revealInput = useCallback(() => {
    const keyboard = Keyboard.metrics();
    if (!keyboard || !holdsFocus.current) return;
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
      const covered = y + height + extraScrollHeight - keyboard.screenY;
      if (covered > 0) scrollView.current?.scrollTo({ y: offset.current + covered });
    });
  }, [extraScrollHeight]);

  const makesRoom = hasInput && Platform.OS === 'android';
  useEffect(() => (makesRoom ? watchKeyboardHeight(setKeyboardHeight) : undefined), [makesRoom]);

  useEffect(() => {
    if (keyboardHeight > 0) revealInput();
  }, [keyboardHeight, revealInput]);

  return (
    <UiScrollView
      ref={scrollView}
      automaticallyAdjustKeyboardInsets={hasInput}
      {...props}
      keyboardDismissMode={keyboardDismissMode}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }}
      onBlur={() => {
        holdsFocus.current = false;
      }}
      onFocus={() => {
        holdsFocus.current = true;
        if (keyboardHeight > 0) revealInput();
      }}
    >
      <TellOfInput value={setHasInput}>{children}</TellOfInput>
      {keyboardHeight > 0 && <View style={{ height: keyboardHeight + extraScrollHeight }} />}
    </UiScrollView>
  );
}
