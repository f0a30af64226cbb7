import { Share as Sheet } from 'react-native';
import type { Shared, ShareTarget } from './ShareTypes';

export const Share = {
  async open({ title, url }: ShareTarget): Promise<Shared> {
    // Android shares texts only, iOS tells addresses apart.
    const content = { title, message: `${title}\n${url}`, url };
    try {
      const { action } = await Sheet.share(content);
      return action === Sheet.dismissedAction ? 'dismissed' : 'shared';
    } catch (error) {
      return /cancel/i.test(String(error)) ? 'dismissed' : 'failed';
    }
  },
};
