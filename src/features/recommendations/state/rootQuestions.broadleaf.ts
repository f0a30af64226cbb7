import type { Row } from '@/features/experiments/state/question';
import { basketTable } from './basketTable';

/** Requests to the engine that only this root makes, or makes differently. */
export const rootQuestions: Row[] = basketTable;
