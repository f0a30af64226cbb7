import type { Row } from '@/features/experiments/state/question';
import { basketTable } from './hybris/basketTable';
import { myListTable } from './hybris/myListTable';

/** What only this root asks the engine, or asks in its own way. */
export const ownQuestions: Row[] = [...basketTable, ...myListTable];
