import { flag, model, text } from '@/models/model';
import { DateUtil } from '@/utils/DateUtil';

const LINE_BREAK = / *<br\s*\/?> */gi;

const whole = (value: string): number => Number.parseInt(value, 10);

/** Whether a product comes today, and until when it must be ordered for that. */
export class SameDayDeliveryModel extends model('SameDayDeliveryModel', {
  cutoffHours: text().withSetter(),
  cutoffMinutes: text().withSetter(),
  message: text(),
  tooltip: text(),
  timerRequired: flag(),
}) {
  get displayMessage(): string {
    return this.message.replace(LINE_BREAK, '\n');
  }

  get timerMessage(): string {
    return DateUtil.getTimerMessage(whole(this.cutoffHours), whole(this.cutoffMinutes));
  }

  /** A minute has passed. The countdown stops at nothing left. */
  updateCutOffTime(): void {
    const [hours, minutes] = [whole(this.cutoffHours), whole(this.cutoffMinutes)];
    if (minutes > 0) this.cutoffMinutes = String(minutes - 1);
    else if (hours > 0 && minutes === 0) {
      this.cutoffMinutes = '59';
      this.cutoffHours = String(hours - 1);
    }
  }
}
