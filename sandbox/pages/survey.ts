/*
 * Shows a short form for stars and words, and keeps what is sent. The page's script posts the form
 * to the address it was loaded from, so the order number in the query reaches the POST route along
 * with the answers. Meanwhile it tells the surrounding window how things stand: loaded, changed,
 * sent or failed. A switch makes the POST fail.
 */
import { html, raw } from 'hono/html';
import { choice, page } from '../service';
import { worldState } from '../world';
import { webPage } from './webPage';

const answersOf = worldState('surveys', (): Record<string, string>[] => []);

const t = {
  en: {
    title: 'How was it?',
    stars: 'How many stars would you give us?',
    words: 'What should we do better?',
    send: 'Send',
    thanks: 'Thank you for your time.',
  },
  ar: {
    title: 'كيف كانت تجربتك؟',
    stars: 'كم نجمة تمنحنا؟',
    words: 'ما الذي يمكننا تحسينه؟',
    send: 'إرسال',
    thanks: 'شكرًا على وقتك.',
  },
};

/** Browsers can't script a foreign page, so the form reports what a phone's app would find out itself. */
const script = `
  const tell = (type, isSuccessPage) => parent.postMessage({ type, isSuccessPage }, '*');
  const form = document.querySelector('form');
  form.onchange = () => tell('PAGE_UPDATED', false);
  form.onsubmit = async (event) => {
    event.preventDefault();
    const body = JSON.stringify(Object.fromEntries(new FormData(form)));
    const answer = await fetch(location.href, { method: 'POST', body });
    if (!answer.ok) return tell('FETCH_ERROR', false);
    form.hidden = true;
    document.querySelector('#thanks').hidden = false;
    tell('PAGE_UPDATED', true);
    tell('HTML_RECEIVED', true);
  };
  tell('HTML_RECEIVED', false);
`;

/** A survey on another provider's page. */
export const survey = page(
  'survey',
  'Survey',
  [choice('answers', 'Answers', 'are kept', 'are lost')],
  (app) => {
    app.get('/', (c) => {
      // Just the exact value ar gives Arabic; ar-AE or no value gives English.
      const language = c.req.query('lang') === 'ar' ? 'ar' : 'en';
      const { title, stars, words, send, thanks } = t[language];
      // The script goes in raw, since html would escape its quotes and arrows.
      return c.html(webPage(title, language)`
        <style>
          body { padding: 24px; }
          label { display: block; margin: 16px 0; font-weight: 600; }
          select, textarea { display: block; width: 100%; box-sizing: border-box; min-height: 48px; margin-top: 8px;
            padding: 10px; border: 1px solid #c9ced8; border-radius: 8px; font: inherit; background: #fff; }
          button { width: 100%; min-height: 48px; border: 0; border-radius: 8px; background: #1f2430; color: #fff;
            font: inherit; font-weight: 600; }
        </style>
        <h1>${title}</h1>
        <form>
          <label>${stars}<select name="stars">${[5, 4, 3, 2, 1].map((many) => html`<option>${many}</option>`)}</select></label>
          <label>${words}<textarea name="words" rows="4"></textarea></label>
          <button>${send}</button>
        </form>
        <p id="thanks" hidden>${thanks}</p>
        <script>${raw(script)}</script>`);
    });
    app.post('/', async (c) => {
      // Comes before the push, so nothing is stored. The script sees the 500, reports FETCH_ERROR
      // and leaves the form in place.
      if (c.var.setting('answers') === 'are lost') return c.text('', 500);
      // Four stars and no words for order 7 are kept as order '7', stars '4' and words '', since
      // form values are strings. The body is spread last, so an order field in it would win over
      // the query.
      answersOf(c.var.world).push({ order: c.req.query('orderNo') ?? '', ...(await c.req.json()) });
      return c.body(null, 204);
    });
  },
);
