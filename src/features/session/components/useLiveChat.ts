import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LiveChat } from '@/platform/LiveChat';
import type { ChatVisitor } from '@/platform/LiveChatTypes';
import { UserSelector } from '../state/UserSelector';

/** Returns a function that opens a chat with customer care. */
export function useChatOpener(): (topic: Pick<ChatVisitor, 'tags' | 'userData'>) => void {
  const profile = useSelector(UserSelector.getUserProfile);
  return (topic) => {
    const { liveChatLicense, liveChatGroupId } = ConfigHelper.getLiveChatModuleConfiguration();
    LiveChat.open({
      licenseId: String(liveChatLicense),
      groupId: String(liveChatGroupId),
      name: profile?.name ?? '',
      email: profile?.email ?? '',
      ...topic,
    });
  };
}

/** The same for general questions; undefined if the shop has no chat for them. */
export function useLiveChat(): (() => void) | undefined {
  const openChat = useChatOpener();
  return ConfigHelper.isLiveChatEnabled() ? () => openChat({ tags: [] }) : undefined;
}
