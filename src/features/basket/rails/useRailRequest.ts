import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { createRailsRequest } from '@/features/cart/state/basketRails';

/** Asks for recommendations again whenever the lines change. */
export function useRailRequest(request: ReturnType<typeof createRailsRequest> | undefined): void {
  const dispatch = useDispatch();
  const requestJson = request ? JSON.stringify(request) : '';
  useEffect(() => {
    if (requestJson) dispatch(JSON.parse(requestJson));
  }, [requestJson, dispatch]);
}
