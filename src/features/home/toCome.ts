import { stillToCome } from '@/utils/stillToCome';

export const homeToCome = {
  askForTracking: stillToCome(
    'analytics',
    'the phone’s question about tracking',
    async (): Promise<void> => {},
  ),
};
