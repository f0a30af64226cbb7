import { Logger } from '@/utils/Logger';
import { Toast } from './Toast';

interface Request {
  message: string;
  duration: number;
}

const requests: Request[] = [];

function advance(): void {
  requests.shift();
  if (requests.length > 0) display(requests[0]);
}

function display({ message, duration }: Request): void {
  const staysUntilPressed = duration === 0;
  try {
    const toast = Toast.show(message, {
      position: 'bottom',
      animation: false,
      duration: 0,
      hideOnPress: staysUntilPressed,
      onHidden: staysUntilPressed ? advance : undefined,
    });
    if (staysUntilPressed) return;
    setTimeout(() => {
      Toast.hide(toast);
      advance();
    }, duration);
  } catch (error) {
    // A failed toast must not stop the next ones.
    Logger.info('A toast could not be shown', error);
    advance();
  }
}

/** Toasts one after another, each for its own time; one of duration 0 stays until it is pressed. */
export class ToastQueue {
  static show(message: string, duration: number = Toast.durations.LONG): void {
    requests.push({ message, duration });
    if (requests.length === 1) display(requests[0]);
  }
}
