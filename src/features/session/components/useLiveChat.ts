import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LiveChat } from '@/platform/LiveChat';
import { UserSelector } from '../state/UserSelector';

/** Returns a function that opens a chat with customer care; undefined if the shop has none. */
export function useLiveChat(...tags: string[]): (() => void) | undefined {
  const profile = useSelector(UserSelector.getUserProfile);
  if (!ConfigHelper.isLiveChatEnabled()) return undefined;
  return () => {
    const { liveChatLicense, liveChatGroupId } = ConfigHelper.getLiveChatModuleConfiguration();
    LiveChat.open({
      licenseId: String(liveChatLicense),
      groupId: String(liveChatGroupId),
      name: profile?.name ?? '',
      email: profile?.email ?? '',
      tags,
    });
  };
}
