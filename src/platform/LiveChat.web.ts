import { openPageOverPhone } from './browser/pageOverPhone';
import type { ChatVisitor } from './LiveChatTypes';

/** A chat with customer care. Name and address of the shopper stay out of the page's address. */
export const LiveChat = {
  open({ licenseId, groupId, ...visitor }: ChatVisitor): void {
    const page = openPageOverPhone<{ chat?: 'ready' | 'closed' }>({
      path: `chat?${new URLSearchParams({ license: licenseId, group: groupId })}`,
      title: 'Live chat',
      hear({ chat }) {
        if (chat === 'ready') page.tell({ visitor });
        else if (chat === 'closed') page.close();
      },
      onLeave: () => page.close(),
    });
    page.show();
  },
};
