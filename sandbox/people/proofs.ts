import { type World, worldState } from '../world';

const LIFE = 2 * 60_000;

interface Proof {
  action: string;
  expiresAt: number;
}

const proofsOf = worldState('proofs of being human', () => new Map<string, Proof>());

export function proveHuman(world: World, token: string, action: string): void {
  proofsOf(world).set(token, { action, expiresAt: Date.now() + LIFE });
}

/** Checks a proof. Each counts once, for the action that it was made for. */
export function redeemProof(world: World, token = '', action = ''): boolean {
  const proofs = proofsOf(world);
  const proof = proofs.get(token);
  proofs.delete(token);
  return (
    proof !== undefined && proof.expiresAt > Date.now() && proof.action.toLowerCase() === action.toLowerCase()
  );
}
