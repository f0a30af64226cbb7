import { useEffect, useMemo, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { nextScreenParams } from '../finishAuthJourney';
import { createJourneyActions } from './createJourneyActions';

/**
 * The journey through sign-in, sign-up and verification that a screen belongs to. It has one outcome, which its opener
 * is told.
 */
export function useAuthJourney<Name extends 'signIn' | 'signUp' | 'confirmMobileNumber' = 'signIn'>() {
  const navigation = useAppNavigation();
  const params = useParams<Name>();
  const journey = useMemo(() => nextScreenParams(params), [params]);
  // A link may take over the open screen for another opener, who then gets the result of a running sign-in.
  const latest = useLatest(journey);
  const [actions] = useState(() => createJourneyActions(navigation, latest));

  useEffect(() => navigation.addListener('beforeRemove', actions.onClosing), [navigation, actions]);
  useEffect(() => () => actions.release(journey), [journey, actions]);

  const isFromBasket = params.fromBasket === true || params.loginOriginSource === 'BASKET';
  return { navigation, params, isFromBasket, ...actions };
}
