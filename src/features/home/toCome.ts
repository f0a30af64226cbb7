import { stillToCome } from '@/utils/stillToCome';

export const homeToCome = {
  personaliseHome: stillToCome(
    'recommendations',
    'the personalisation service’s own question about the home page',
    async (_department: string): Promise<void> => {},
  ),
};
