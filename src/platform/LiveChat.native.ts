import { hostModule } from './hostModule';
import type { ChatVisitor } from './LiveChatTypes';

/** A talk with customer care, on a page of the host's own. */
export const LiveChat = {
  open: (visitor: ChatVisitor): void => hostModule('RNLiveChat')?.launchLiveChat(visitor),
};
