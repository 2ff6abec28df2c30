import { Platform, Switch, type SwitchProps } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { keepsFocus } from './buttonPressable';

/** In a browser the thumb has a colour of its own while on, and the switch is smaller than a finger. */
const browserLook: object = Platform.select({
  web: { activeThumbColor: Colors.white, style: { height: 24 } },
  default: {},
});

export const UiSwitch = (props: SwitchProps) => (
  <Switch
    trackColor={{ false: Colors.border, true: Colors.primary }}
    ios_backgroundColor={Colors.border}
    thumbColor={Colors.white}
    {...browserLook}
    {...keepsFocus}
    {...props}
  />
);
