import type { AnalyticsEvent, EventKind } from '../EventType';

type Facts<Name extends string> = { [Key in Name]?: unknown };

/** Builds an event of this kind with these of the given facts. */
export const eventWith =
  <const Name extends string>(type: EventKind, ...names: Name[]) =>
  (facts: Facts<Name>): AnalyticsEvent => ({
    type,
    payload: Object.fromEntries(names.map((name) => [name, facts[name]])),
  });

/** The same with all that is given: only its trackers know the fields. */
export const eventOf =
  (type: EventKind, category?: string) =>
  (payload: object): AnalyticsEvent => ({ type, payload: { ...payload }, ...(category && { category }) });

/** One that carries nothing. */
export const bareEvent = (type: EventKind) => (): AnalyticsEvent => ({ type });

/** An event under a name of its own, for the one tracker that takes such. */
export const ga4Event = (event: string, eventData: object = {}): AnalyticsEvent => ({
  type: 'Ga4Event',
  payload: { event, eventData },
});
