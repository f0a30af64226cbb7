import { flag, list, model, number, text } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';

/** A topic that shoppers can write to the shop about. */
class FeedbackType extends model('FeedbackType', {
  code: text(' '),
  description: text(' '),
  isStoreSpecific: flag(),
  position: number(),
}) {
  get toDropdownOption() {
    return { value: this.code, label: this.description };
  }
}

export class Feedback extends model('Feedback', {
  feedbackType: list(() => FeedbackType).key('feedbackTypes'),
  store: list(() => StoreModel).key('storeData'),
}) {}
