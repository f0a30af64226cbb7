export interface AlertButton {
  text: string;
  onPress?: () => void;
  kind?: 'cancel' | 'destructive';
}

export interface SystemAlertRequest {
  title: string;
  message: string;
  /** From the one that leads back to the one that leads on. */
  buttons: AlertButton[];
}
