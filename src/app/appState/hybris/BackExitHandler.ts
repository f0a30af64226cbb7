import { Toast } from '@/components/notice/Toast';
import { ToastQueue } from '@/components/notice/ToastQueue';
import { I18nService } from '@/i18n/I18nService';
import { AppProcess } from '@/platform/AppProcess';

const SECOND_PRESS_MS = 2500;

let isBackPressed = false;

/** Closes the app only when the back button is pressed twice within a short time. */
export const BackExitHandler = {
  onBackExit(): void {
    if (isBackPressed) {
      AppProcess.exit();
      return;
    }
    isBackPressed = true;
    ToastQueue.show(I18nService.t('common:toastBack'), Toast.durations.SHORT);
    setTimeout(() => {
      isBackPressed = false;
    }, SECOND_PRESS_MS);
  },
};
