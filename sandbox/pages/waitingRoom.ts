/*
 * Plays a queue in front of the shop. Opening the page hands out a ticket with its start time, and
 * the page's script asks /place twice a second until nobody is ahead, then passes a token to the
 * surrounding window. No order of people is stored: the place follows from the age of the ticket
 * alone. A ticket that gets through also spares newcomers the wait for a while, as both routes
 * share the same state of the world.
 */
import { raw } from 'hono/html';
import { choice, page } from '../service';
import { type World, worldState } from '../world';
import { webPage } from './webPage';

/** Number of people in front of a newcomer, and number served each second. */
const PEOPLE = 4;
const PACE = 1;
const PASS_LASTS = 20 * 60_000;

/**
 * A passUntil of 0 lies in the past, so at first newcomers have to wait. The pass belongs to the
 * world and not to a ticket.
 */
const roomOf = worldState('waitingRoom', () => ({ tickets: new Map<string, number>(), passUntil: 0 }));

const WORDS = {
  en: {
    title: 'You are in the queue',
    text: 'Many want to come in just now. We open the shop for you as soon as it is your turn.',
    ahead: 'Before you:',
    leave: 'Leave the queue',
  },
  ar: {
    title: 'أنت في قائمة الانتظار',
    text: 'الإقبال كبير الآن. سنفتح لك المتجر فور أن يحين دورك.',
    ahead: 'أمامك:',
    leave: 'مغادرة القائمة',
  },
};

function aheadOf(world: World, ticket: string): number | undefined {
  const startTime = roomOf(world).tickets.get(ticket);
  // After 2.5 seconds 4 - 2 = 2 are ahead; from 4 seconds on it is 0, and max keeps it from going
  // below. An unknown ticket gives undefined.
  return startTime && Math.max(0, PEOPLE - Math.floor(((Date.now() - startTime) / 1000) * PACE));
}

/** Script of the page: asks for its place, and reports the progress of the wait to the app. */
const script = (ticket: string, state: string) => `
  const tell = (news) => parent.postMessage(news, '*');
  const leave = document.querySelector('button');
  leave.onclick = () => tell({ queue: 'exited' });
  async function ask() {
    const answer = await fetch(location.pathname.replace(/\\/?$/, '/place') + '?ticket=${ticket}');
    const { ahead, token } = await answer.json();
    document.querySelector('b').textContent = ahead;
    if (token) tell({ queue: 'done', state: 'Passed', token });
    else setTimeout(ask, 500);
  }
  if (${JSON.stringify(state)}) tell({ queue: 'done', state: ${JSON.stringify(state)} });
  else { tell({ queue: 'opened' }); ask(); }
`;

/** The queue in front of a busy shop. Shoppers who were let in need not queue again for a while. */
export const waitingRoom = page(
  'waitingRoom',
  'Waiting room',
  [choice('room', 'The room', 'is empty', 'has a queue', 'lets nobody in', 'is disabled', 'says nothing')],
  (app) => {
    app.get('/', (c) => {
      const { world } = c.var;
      const room = c.var.setting('room');
      if (!c.req.query('clientId')) return c.text('Which shop?', 400);
      if (room === 'says nothing') return c.html('<!doctype html><title></title>');
      const isOpen = room === 'is empty' || roomOf(world).passUntil > Date.now();
      // Disabled wins over a running pass, and a running pass wins over a room that lets nobody
      // in. The empty state means waiting, and the script tests for it.
      const state = room === 'is disabled' ? 'Disabled' : isOpen ? 'Passed' : '';
      const ticket = crypto.randomUUID();
      // Without a wait the ticket is not kept, as the script then asks for no place.
      if (!state) roomOf(world).tickets.set(ticket, Date.now());
      const language = c.req.query('language')?.startsWith('ar') ? 'ar' : 'en';
      const { title, text, ahead, leave } = WORDS[language];
      // The script goes in raw, so its two values must not come from the request: one is a fresh
      // UUID, the other one of three fixed strings.
      return c.html(webPage(title, language)`
        <style>
          body { min-height: 100vh; display: grid; place-content: center; gap: 12px; padding: 32px;
            box-sizing: border-box; text-align: center; }
          h1 { font-size: 24px; margin: 0; }
          p { margin: 0; }
          b { display: block; font-size: 56px; line-height: 1.2; }
          button { min-height: 48px; padding: 0 24px; border: 1px solid #c9ced8; border-radius: 8px;
            background: #fff; font: inherit; font-weight: 600; color: inherit; }
        </style>
        <h1>${title}</h1>
        <p>${text}</p>
        <p aria-live="polite">${ahead} <b>${PEOPLE}</b></p>
        <button>${leave}</button>
        <script>${raw(script(ticket, state))}</script>`);
    });

    app.get('/place', (c) => {
      const ticket = c.req.query('ticket') ?? '';
      const ahead = aheadOf(c.var.world, ticket);
      // Compared with undefined because 0 is a valid answer: it means that the turn has come.
      if (ahead === undefined) return c.json({ error: 'Nobody waits with this ticket' }, 404);
      const isClosed = c.var.setting('room') === 'lets nobody in';
      // A closed room stays at 4 and gives no token, so the script keeps asking. The ticket still
      // ages: once the room has a queue again, one older than 4 seconds gets through at the next
      // request.
      if (isClosed || ahead > 0) return c.json({ ahead: isClosed ? PEOPLE : ahead });
      roomOf(c.var.world).passUntil = Date.now() + PASS_LASTS;
      return c.json({ ahead, token: crypto.randomUUID() });
    });
  },
);
