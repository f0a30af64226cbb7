import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { type ProductProof, RailActions } from '@/features/experiments/state/RailActions';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import type { SearchProduct } from '@/models/SearchProduct';

const codeOf = ({ baseProductId, id }: SearchProduct): string => baseProductId || id;

/** Demand for the products of a list. Each page is asked about once. */
export function useSocialProof(products: readonly SearchProduct[]) {
  const dispatch = useDispatch();
  const asked = useRef(new Set<string>());
  const answer = useSelector(RailSelector.plpSocialProofing);
  const [known, setKnown] = useState<ReadonlyMap<string, ProductProof>>(new Map());

  useEffect(() => {
    const fresh = [...new Set(products.map(codeOf))].filter((code) => !asked.current.has(code));
    if (fresh.length === 0) return;
    for (const code of fresh) asked.current.add(code);
    dispatch(RailActions.fetchSocialProofingMessage(fresh));
  }, [dispatch, products]);

  useEffect(() => {
    if (answer.length === 0) return;
    setKnown((before) => new Map([...before, ...answer.map((proof) => [proof.productId, proof] as const)]));
  }, [answer]);

  return useCallback((product: SearchProduct) => known.get(codeOf(product)), [known]);
}
