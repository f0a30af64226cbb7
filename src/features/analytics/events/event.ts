import { isHybris } from '@/root';
import { type AnalyticsEvent, type EventKind, eventKinds, type GivenFor } from '../EventType';
import { type FactTable, factsOf } from '../facts/factTable';
import { AnalyticsUtils } from '../services/AnalyticsUtils';

/**
 * Makes events of a kind, with the facts that its row allows. Nothing is reported without facts, because the subject
 * doesn't exist then.
 */
export function event<const Kind extends EventKind>(type: Kind, category?: string) {
  const readFacts = factsOf<FactTable>(eventKinds[type]);
  return (facts: GivenFor<Kind> | null | undefined): AnalyticsEvent<Kind> | undefined =>
    facts
      ? ({
          type,
          payload: readFacts(facts),
          // Trackers hear of it later, when the shopper may be on another page.
          ...(!isHybris && { page: AnalyticsUtils.getPageName() }),
          ...(category && { category }),
        } as AnalyticsEvent<Kind>)
      : undefined;
}

export const bareEvent = (type: EventKind) => () => event(type)({});

const ga4 = event('Ga4Event');

/** An event with a name of its own, for the one tracker that takes those. */
export const ga4Event = (name: string, eventData: NonNullable<GivenFor<'Ga4Event'>['eventData']> = {}) =>
  ga4({ event: name, eventData });
