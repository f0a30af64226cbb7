import type { Row } from '@/features/experiments/state/question';

/** What only this root asks the engine, or asks in its own way. */
export const ownQuestions: Row[] = [];
