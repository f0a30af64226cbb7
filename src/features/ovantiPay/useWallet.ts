import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { OvantiPayBalance } from './models/OvantiPayBalance';
import { OvantiPayActions } from './state/OvantiPayActions';
import { OvantiPaySelector } from './state/OvantiPaySelector';

/** The wallet of a signed-in shopper. Several open pages may show it: only the first loads it. */
export function useWallet(): OvantiPayBalance | null {
  const { dispatch, getState } = useStore<RootState>();
  const isOffered = useSelector(UserSelector.isUserLoggedIn) && ConfigHelper.isOvantiPayWallet();
  const wallet = useSelector(OvantiPaySelector.getOvantiPayBalance);
  useEffect(() => {
    if (isOffered && OvantiPaySelector.isBalanceDue(getState()))
      dispatch(OvantiPayActions.getOvantiPayBalance());
  }, [isOffered, dispatch, getState]);
  return isOffered ? wallet : null;
}
