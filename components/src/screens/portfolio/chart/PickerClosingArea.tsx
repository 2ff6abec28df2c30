import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { appStore } from '@core/stores/appStore';

/** While a scale picker is open, a tap that no control inside takes closes it. */
export const PickerClosingArea = ({
  style,
  children,
}: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View
    style={style}
    onStartShouldSetResponder={() => appStore.showPicker}
    onResponderRelease={() => (appStore.showPicker = false)}
  >
    {children}
  </View>
);
