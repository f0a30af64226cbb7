/*
 * Describes with zod what a request to the engine must look like, and derives the TypeScript types
 * from that description. The route parses each body with decideRequest before anything else reads
 * it, so later code can rely on the shapes. Other code then picks events by kind through
 * eventsOfType.
 */
import { z } from 'zod';

/** Values have at most two decimals: a single price with three makes the engine refuse the whole request. */
const value = z.string().regex(/^\d{0,9}(\.\d{1,2})?$/);

/**
 * Shared by baskets and purchases. Amounts are texts: "10" and "10.50" pass, but
 * "30.299999999999997" and the number 10 don't.
 */
const line = z.object({
  pid: z.string().min(1),
  sku: z.string().min(1),
  quantity: z.int().positive(),
  currency: z.string().length(3),
  value,
});

const endcap = z.object({
  actionId: z.string(),
  products: z.array(
    z.object({
      productId: z.string().min(1),
      sku: z.string(),
      slotIndex: z.int(),
      recsetId: z.int(),
    }),
  ),
});

/**
 * The const type parameter keeps the event's name as a literal type, which lets the union below
 * tell its members apart.
 */
const event = <const Type extends string, Fields extends z.ZodRawShape>(type: Type, fields: Fields) =>
  z.object({ eventType: z.literal(type), ...fields });

/**
 * Either address will do. Neither can be an empty text, so ?? finds one whenever one was sent.
 */
const pageView = event('monetate:context:PageView', {
  pageType: z.string().min(1),
  url: z.string().min(1).optional(),
  path: z.string().startsWith('/').optional(),
  categories: z.array(z.string()).optional(),
}).refine(({ url, path }) => url ?? path, 'A page view needs a url or a path');

/**
 * The eventType selects the one shape to check against. An unknown type, or one faulty event,
 * refuses the whole request. Fields that a shape doesn't list are dropped from the parsed result.
 */
const events = z.discriminatedUnion('eventType', [
  event('monetate:decision:DecisionRequest', {
    requestId: z.string().min(1),
    includeReporting: z.boolean().optional(),
  }),
  pageView,
  event('monetate:context:UserAgent', { userAgent: z.string().min(1) }),
  event('monetate:context:CustomVariables', {
    customVariables: z.array(z.object({ variable: z.string().min(1), value: z.json() })),
  }),
  event('monetate:context:ProductDetailView', {
    products: z.array(z.object({ productId: z.string().min(1), sku: z.string().optional() })).min(1),
  }),
  event('monetate:context:ProductThumbnailView', { products: z.array(z.string().min(1)) }),
  event('monetate:context:Cart', { cartLines: z.array(line).min(1) }),
  event('monetate:context:Purchase', {
    purchaseId: z.string().min(1),
    purchaseLines: z.array(line).min(1),
  }),
  event('monetate:record:PageEvents', { pageEvents: z.array(z.string().min(1)).min(1) }),
  event('monetate:record:Impressions', { impressionIds: z.array(z.string().min(1)).min(1) }),
  event('monetate:record:EndcapImpressions', { endcapImpressions: z.array(endcap) }),
  event('monetate:record:EndcapClicks', { endcapClicks: z.array(endcap) }),
]);

/** The published format of a question to the engine. */
export const decideRequest = z.object({
  /** Account, instance and domain. */
  channel: z.string().regex(/^a-[\da-f]+\/[a-z]\/[\w.-]+$/),
  deviceId: z.string().min(1),
  customerId: z.string().min(1).optional(),
  events: z.array(events),
});

export type DecideRequest = z.infer<typeof decideRequest>;
type AnyEvent = DecideRequest['events'][number];

/**
 * Keeps the request's order and gives an empty list if there is no such event. The cast is needed
 * because this filter doesn't narrow the type by itself.
 */
export const eventsOfType = <Type extends AnyEvent['eventType']>(request: DecideRequest, type: Type) =>
  request.events.filter((one) => one.eventType === type) as Extract<AnyEvent, { eventType: Type }>[];
