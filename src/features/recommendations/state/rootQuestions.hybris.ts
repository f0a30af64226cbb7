import type { Row } from '@/features/experiments/state/engineRequest';
import { basketTable } from './basketTable';
import { myListTable } from './hybris/myListTable';

/** Requests to the engine that only this root makes, or makes differently. */
export const rootQuestions: Row[] = [...basketTable, ...myListTable];
