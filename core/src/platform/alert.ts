import { Alert, type AlertButton } from 'react-native';

export type { AlertButton };

/** The phone's own dialog. Without buttons it has one that closes it. */
export const showAlert = (title: string, message?: string, buttons?: AlertButton[]) =>
  Alert.alert(title, message, buttons);
