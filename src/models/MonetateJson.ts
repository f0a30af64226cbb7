import { any, flag, list, model, records, text } from './model';

/** The personalisation engine's decision about one slot of a page. */
export class MonetateAppAction extends model('MonetateAppAction', {
  slotNodeId: text(),
  pageType: text(),
  /** Missing where editors only wrote settings. */
  visible: flag().orNothing(),
  /** The shopper's segment for each department, in the decision about segments. */
  segmentation: any<Record<string, string> | undefined>(),
  metadata: records(),
}) {}

/** The payload of a JSON action of the engine. */
export class MonetateJson extends model('MonetateJson', {
  appActions: list(() => MonetateAppAction).key('app_actions'),
  showNewFilter: text(),
}) {
  get shouldShowNewFilter(): boolean {
    return this.showNewFilter === '1';
  }
}
