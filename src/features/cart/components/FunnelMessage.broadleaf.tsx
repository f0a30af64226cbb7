import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { BottomFunnelMessageView } from '@/components/delivery/BottomFunnelMessageView';
import { CartActions } from '../state/CartActions';
import { CartSelector } from '../state/CartSelector.broadleaf';

interface Props {
  page: 'paymentPage' | 'basketPage' | 'shippingPage';
}

/** The shop's message to all shoppers between basket and payment. Each visit to the basket loads it for all pages. */
export function FunnelMessage({ page }: Props) {
  const dispatch = useDispatch();
  const messages = useSelector(CartSelector.getFunnelMessage);
  useFocusEffect(
    useCallback(() => {
      if (page === 'basketPage') dispatch(CartActions.fetchFunnelMessage());
    }, [page, dispatch]),
  );
  const message = messages?.[page];
  return <BottomFunnelMessageView message={typeof message === 'string' ? message : ''} />;
}
