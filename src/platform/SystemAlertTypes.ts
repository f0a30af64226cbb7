export interface AlertButton {
  text: string;
  onPress?: () => void;
  kind?: 'cancel';
}

export interface SystemAlertRequest {
  title: string;
  message: string;
  /** Buttons from the one that cancels to the one that goes on. */
  buttons: AlertButton[];
}
