import { basketTable } from './hybris/basketTable';
import { listingTable } from './hybris/listingTable';
import type { Row } from './question';

/** What only this root asks the engine, or asks in its own way. */
export const ownQuestions: Row[] = [...basketTable, ...listingTable];
