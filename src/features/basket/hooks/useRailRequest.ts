import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { railsRequest } from '@/features/cart/state/basketQuestions';

/** Each change of the lines, wherever it was made, may call for other products. */
export function useRailRequest(request: ReturnType<typeof railsRequest> | undefined): void {
  const dispatch = useDispatch();
  const asked = request ? JSON.stringify(request) : '';
  useEffect(() => {
    if (asked) dispatch(JSON.parse(asked));
  }, [asked, dispatch]);
}
