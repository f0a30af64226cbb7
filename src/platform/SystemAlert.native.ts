import { Alert } from 'react-native';
import type { SystemAlertRequest } from './SystemAlertTypes';

/** The phone's own alert. */
export const SystemAlert = {
  show({ title, message, buttons }: SystemAlertRequest): void {
    Alert.alert(
      title,
      message,
      buttons.map(({ text, onPress, kind }) => ({ text, onPress, style: kind ?? 'default' })),
      { cancelable: false },
    );
  },
};
