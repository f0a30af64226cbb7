import { Share as Sheet } from 'react-native';
import type { Shared, ShareTarget } from './ShareTypes';

export const Share = {
  async open({ title, url }: ShareTarget): Promise<Shared> {
    // Android shares texts only, iOS tells addresses apart.
    const { action } = await Sheet.share({ title, message: `${title}\n${url}`, url });
    return action === Sheet.dismissedAction ? 'dismissed' : 'shared';
  },
};
