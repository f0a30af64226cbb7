import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { railsRequest } from '@/features/cart/state/basketRails';

/** Asks for recommendations again whenever the lines change. */
export function useRailRequest(request: ReturnType<typeof railsRequest> | undefined): void {
  const dispatch = useDispatch();
  const asked = request ? JSON.stringify(request) : '';
  useEffect(() => {
    if (asked) dispatch(JSON.parse(asked));
  }, [asked, dispatch]);
}
