import type { Row } from '@/features/experiments/state/question';
import { basketTable } from './basketTable';
import { myListTable } from './hybris/myListTable';

/** Questions to the engine that only this root asks, or asks in its own way. */
export const rootQuestions: Row[] = [...basketTable, ...myListTable];
