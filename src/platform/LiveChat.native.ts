import { hostModule } from './hostModule';
import type { ChatVisitor } from './LiveChatTypes';

/** A chat with customer care, on the host's own page. */
export const LiveChat = {
  open: (visitor: ChatVisitor): void => hostModule('RNLiveChat')?.launchLiveChat(visitor),
};
