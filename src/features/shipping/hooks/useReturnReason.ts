import { useEffect } from 'react';
import { HybrisUtils } from '@/api/HybrisUtils';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';

/**
 * Payment leads back to this step with what only it can put right. Mostly somebody else was quicker: the days on the
 * screen are asked for again, or the shopper would go round in a circle with one that is taken.
 */
export function useReturnReason(askForDays: () => void): void {
  const navigation = useAppNavigation();
  const { errorMessageCode = '' } = useParams<{ errorMessageCode: string }>();
  const latest = useLatest(askForDays);
  useEffect(() => {
    if (!errorMessageCode) return;
    AlertHelper.error({ message: HybrisUtils.apiErrorMessage(errorMessageCode) });
    navigation.setParams({ errorMessageCode: '' });
    latest.current();
  }, [errorMessageCode, navigation, latest]);
}
