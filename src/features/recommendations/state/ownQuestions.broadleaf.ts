import type { Row } from './question';

/** What only this root asks the engine, or asks in its own way. */
export const ownQuestions: Row[] = [];
