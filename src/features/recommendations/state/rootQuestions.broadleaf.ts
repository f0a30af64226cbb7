import type { Row } from '@/features/experiments/state/engineRequest';
import { basketTable } from './basketTable';

/** Requests to the engine that only this root makes, or makes differently. */
export const rootQuestions: Row[] = basketTable;
