/*
 * Answers the app's calls to third-party kits through a single POST route. The path names the kit,
 * the body an operation and its facts, and the pair picks a function from a table whose result
 * goes back as JSON. The two inbox kits share their inbox operations and differ in the format of
 * the messages they send. The health setting is looked at before the call runs, so an outage or
 * delay takes effect whatever the operation.
 */
import type { AdPlace } from '../../src/platform/HostModules';
import { type InboxKit, type InboxMessage, inboxOf } from '../messages/inbox';
import { bannerName } from '../pictures/pictureName';
import type { Stage } from '../pictures/scenes/stages';
import { inSecondForm } from '../secondForms';
import { choice, service } from '../service';
import type { World } from '../world';

interface Call {
  operation: string;
  facts: string[];
}

/**
 * An empty or missing email gives an empty inbox.
 */
const messagesOf = (world: World, kit: InboxKit, email: string): InboxMessage[] =>
  email ? inboxOf(world, email).filter((message) => message.kit === kit) : [];

const pad = (part: number): string => String(part).padStart(2, '0');
/**
 * The day is the message's local one, but the time is a fixed noon.
 */
const written = (at: number): string => {
  const day = new Date(at);
  return `${day.getFullYear()}-${pad(day.getMonth() + 1)}-${pad(day.getDate())} 12:00:00`;
};

/** The form in which each kit writes a message. */
const formats: Record<InboxKit, (message: InboxMessage) => object> = {
  MoEngage: ({ id, at, title, text, link, isRead }) => ({
    id,
    campaignID: `message-${id}`,
    date: written(at),
    deepLinkUrl: link,
    imageURL: '',
    read: isRead,
    heading: title,
    description: text,
    additionalData: { MOE_MSG_RECEIVED_TIME: at },
  }),
  // create_time is in whole seconds, while at is in milliseconds: 1999 becomes 1. The url is left
  // out if the link is empty.
  Engagement: ({ id, at, title, text, link, isRead }) => ({
    id,
    type: 'push',
    is_read: isRead,
    create_time: Math.floor(at / 1000),
    content: {
      title,
      message: text,
      ...(link && { url: link }),
      attributes: { campaign_id: `message-${id}` },
    },
  }),
};

const HEALTH = ['answers', 'is down', 'hangs'];

/** Longer than any app waits. */
const hang = () => new Promise((end) => setTimeout(end, 30_000));

type Calls = Record<string, (world: World, facts: string[]) => unknown>;

const inboxCalls = (kit: InboxKit): Calls => ({
  getInbox(world, [email]) {
    const messages = messagesOf(world, kit, email).map(formats[kit]);
    // In the second form the list travels as a JSON string inside the JSON answer, so it has to be
    // parsed twice.
    return kit === 'MoEngage' && inSecondForm(world) ? JSON.stringify(messages) : messages;
  },
  markAsRead(world, [email, id]) {
    const message = messagesOf(world, kit, email).find((one) => one.id === id);
    // filter makes a new list but keeps the message objects, so the flag is set on the object that
    // inboxOf returned.
    if (message) message.isRead = true;
    return null;
  },
  trackOpened: () => null,
});

/** Advertisements by the page that shows them. */
const CAMPAIGNS: Record<string, Stage> = { home: 'travel', plp: 'sound', pdp: 'gaming' };

/** The kits of other companies in the host app. They know the shopper only from the app's calls. */
export const kits = service(
  'kits',
  'Engagement kits',
  [choice('MoEngage', 'MoEngage', ...HEALTH), choice('Engagement', 'The engagement kit', ...HEALTH)],
  (app) => {
    const calls: Partial<Record<string, Calls>> = {
      MoEngage: inboxCalls('MoEngage'),
      Engagement: {
        ...inboxCalls('Engagement'),
        configure: () => null,
        getCustomerCookie: () => 'visitor-1',
      },
      TagManager: { initialize: () => null },
      Facebook: { setAdvertiserTrackingEnabled: () => null },
      Branch: { getLatestReferringParams: () => null },
      ProductAnalytics: { start: () => null },
      Monitoring: { start: () => null },
      Advertising: {
        load: (_, [place]) => {
          // facts is typed as strings, yet this operation reads its first fact as an object, hence
          // the double cast.
          const { adUnitId, adSize, validAdSizes } = place as unknown as AdPlace;
          const stage = CAMPAIGNS[adUnitId.split('/').at(-1) ?? ''] ?? 'summer';
          // The last valid size wins over adSize; 320x50 yields a picture of 640 × 100, with size
          // still 320x50.
          const size = validAdSizes.at(-1) ?? adSize;
          const [width, height] = size.split('x').map(Number);
          return { picture: `/svc/images/${bannerName(stage)}?w=${width * 2}&h=${height * 2}`, size };
        },
      },
    };
    app.post('/:kit', async (c) => {
      const kit = c.req.param('kit');
      if (c.var.setting(kit) === 'is down') return c.json({ error: 'Down' }, 503);
      if (c.var.setting(kit) === 'hangs') await hang();
      const { operation, facts } = await c.req.json<Call>();
      // The function's result isn't awaited below, so operations have to be synchronous; a promise
      // would be written as {}.
      const run = calls[kit]?.[operation];
      return run
        ? c.json(run(c.var.world, facts) ?? null)
        : c.json({ error: `There is no ${operation}` }, 400);
    });
  },
);
