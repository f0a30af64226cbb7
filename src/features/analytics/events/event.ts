import { isHybris } from '@/root';
import { type AnalyticsEvent, type EventKind, eventKinds, type GivenFor } from '../EventType';
import { type FactTable, factsOf } from '../facts/factTable';
import { AnalyticsUtils } from '../services/AnalyticsUtils';

/**
 * Makes events of a kind, of the facts that its row lets out. Whoever has no facts to give reports nothing: what was
 * to be told of is not there.
 */
export function event<const Kind extends EventKind>(type: Kind, category?: string) {
  const read = factsOf<FactTable>(eventKinds[type]);
  return (given: GivenFor<Kind> | null | undefined): AnalyticsEvent<Kind> | undefined =>
    given
      ? ({
          type,
          payload: read(given),
          // Trackers hear of it later, when the shopper may have gone on.
          ...(!isHybris && { page: AnalyticsUtils.getPageName() }),
          ...(category && { category }),
        } as AnalyticsEvent<Kind>)
      : undefined;
}

export const bareEvent = (type: EventKind) => () => event(type)({});

const ga4 = event('Ga4Event');

/** An event under a name of its own, for the one tracker that takes such. */
export const ga4Event = (name: string, eventData: NonNullable<GivenFor<'Ga4Event'>['eventData']> = {}) =>
  ga4({ event: name, eventData });
