import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ProductProof } from '@/features/experiments/state/RailActions';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { SocialProof } from '@/features/recommendations/components/SocialProof';
import { isHybris } from '@/root';
import { useLastValue } from '../hooks/useLastValue';

/** The proof, if it should be shown. Broadleaf shops set a minimum number for that. */
function selectShownProof(proof?: ProductProof): ProductProof | undefined {
  if (isHybris || !proof) return proof;
  const least = ConfigHelper.getSocialProofingShowing();
  const { count, proofType } = proof;
  if ((proofType === 'purchase' || proofType === 'cart') && count >= least[proofType]) return proof;
  return count >= least.view ? { ...proof, proofType: 'view' } : undefined;
}

/** Number of other shoppers who want the product. */
export function ProductProofLine({ code }: { code: string }) {
  const proofs = useSelector(RailSelector.socialProofingData);
  const productProof = proofs.find(({ productId }) => productId === code);
  return <SocialProof proof={selectShownProof(useLastValue(code, productProof))} />;
}
