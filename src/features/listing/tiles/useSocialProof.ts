import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { type ProductProof, RailActions } from '@/features/experiments/state/RailActions';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import type { SearchProduct } from '@/models/SearchProduct';

const codeOf = ({ baseProductId, productCode }: SearchProduct): string => baseProductId || productCode;

/** Demand for the products of a list. Each page is asked about once. */
export function useSocialProof(products: readonly SearchProduct[]) {
  const dispatch = useDispatch();
  const requestedCodes = useRef(new Set<string>());
  const answer = useSelector(RailSelector.plpSocialProofing);
  const [proofs, setProofs] = useState<ReadonlyMap<string, ProductProof>>(new Map());

  useEffect(() => {
    const newCodes = [...new Set(products.map(codeOf))].filter((code) => !requestedCodes.current.has(code));
    if (newCodes.length === 0) return;
    for (const code of newCodes) requestedCodes.current.add(code);
    dispatch(RailActions.fetchSocialProofingMessage(newCodes));
  }, [dispatch, products]);

  useEffect(() => {
    if (answer.length === 0) return;
    setProofs((before) => new Map([...before, ...answer.map((proof) => [proof.productId, proof] as const)]));
  }, [answer]);

  return useCallback((product: SearchProduct) => proofs.get(codeOf(product)), [proofs]);
}
