import { useEffect, useState } from 'react';
import type { TierEarnings } from '@/features/product/models/TierEarnings';
import { fetchTierEarnings } from '@/features/product/services/tierEarnings';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';

/** What the chosen article earns; nothing while that is not known, or where nothing is earned. */
export function useTierEarnings(article: string): TierEarnings | undefined {
  const [known, setKnown] = useState<{ article: string; earnings: TierEarnings }>();
  useEffect(() => {
    if (!article) return;
    let isCurrent = true;
    fetchTierEarnings(article).then(
      (earnings) => isCurrent && setKnown({ article, earnings }),
      (error) => Logger.info('Nobody says what the product earns', messageOf(error)),
    );
    return () => {
      isCurrent = false;
    };
  }, [article]);
  const earnings = known?.article === article ? known.earnings : undefined;
  return earnings?.tiers.some(({ points }) => points > 0) ? earnings : undefined;
}
