import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { OvantiPayBalance } from './models/OvantiPayBalance';
import { OvantiPayActions } from './state/OvantiPayActions';
import { OvantiPaySelector } from './state/OvantiPaySelector';

/** The wallet of a signed-in shopper, loaded if no other page has done so. */
export function useWallet(): OvantiPayBalance | null {
  const dispatch = useDispatch();
  const isOffered = useSelector(UserSelector.isUserLoggedIn) && ConfigHelper.isOvantiPayWallet();
  const wallet = useSelector(OvantiPaySelector.getOvantiPayBalance);
  const isMissing = isOffered && wallet === null;
  useEffect(() => {
    if (isMissing) dispatch(OvantiPayActions.getOvantiPayBalance());
  }, [isMissing, dispatch]);
  return isOffered ? wallet : null;
}
