import { useCallback, useEffect, useRef, useState } from 'react';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import type { ProductProof } from '@/features/experiments/state/RailActions';
import { proofOf } from '@/features/recommendations/state/proofOf';
import type { SearchProduct } from '@/models/SearchProduct';
import { Logger } from '@/utils/Logger';

const codeOf = ({ baseProductId, productCode }: SearchProduct): string => baseProductId || productCode;

/** Demand for the products of a list. Each page is asked about once. */
export function useSocialProof(products: readonly SearchProduct[]) {
  const requestedCodes = useRef(new Set<string>());
  const [proofs, setProofs] = useState<ReadonlyMap<string, ProductProof>>(new Map());

  useEffect(() => {
    const newCodes = [...new Set(products.map(codeOf))].filter((code) => !requestedCodes.current.has(code));
    if (newCodes.length === 0) return;
    for (const code of newCodes) requestedCodes.current.add(code);
    RecommendationsService.engine.getSocialProofingMessageForPLP(newCodes).then(
      (answer) => {
        const newProofs = proofOf(answer).map((proof) => [proof.productId, proof] as const);
        setProofs((before) => new Map([...before, ...newProofs]));
      },
      (error) => Logger.warn('Loading the demand for listed products failed', error),
    );
  }, [products]);

  return useCallback((product: SearchProduct) => proofs.get(codeOf(product)), [proofs]);
}
