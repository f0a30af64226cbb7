import { raw } from 'hono/html';
import { beginChat, findChat } from '../people/chats';
import { page } from '../service';
import { webPage } from './webPage';

interface Visitor {
  name?: string;
  email?: string;
  tags?: string[];
  userData?: Record<string, string>;
}

/** Exchanges messages with the surrounding page and the desk. */
const script = `
  const list = document.querySelector('ul');
  const form = document.querySelector('form');
  const at = (path) => location.pathname.replace(/\\/?$/, '/' + path);
  const send = (path, data) => fetch(at(path), { method: 'POST', body: JSON.stringify(data) });
  let id;
  document.querySelector('header button').onclick = () => parent.postMessage({ chat: 'closed' }, '*');
  async function show() {
    const { lines } = await (await fetch(at(id))).json();
    if (lines.length === list.children.length) return;
    list.replaceChildren(...lines.map(({ from, text }) =>
      Object.assign(document.createElement('li'), { className: from, textContent: text })));
    list.lastElementChild.scrollIntoView();
  }
  addEventListener('message', async ({ source, data }) => {
    if (source !== parent || !data.visitor || id) return;
    id = (await (await send('talks', data.visitor)).json()).id;
    form.hidden = false;
    form.text.focus();
    await show();
    setInterval(show, 1000);
  });
  form.onsubmit = async (event) => {
    event.preventDefault();
    const text = form.text.value.trim();
    if (!text) return;
    form.text.value = '';
    await send(id, { text });
    await show();
  };
  parent.postMessage({ chat: 'ready' }, '*');
`;

/** The desk that shoppers talk to. The panel answers for it. */
export const chat = page('chat', 'Live chat', [], (app) => {
  app.get('/', (c) => {
    if (!c.req.query('license')) return c.text('Whose desk?', 400);
    return c.html(webPage('Live chat')`
      <style>
        body { height: 100vh; display: flex; flex-direction: column; background: #f5f6f8; }
        header { display: flex; align-items: center; justify-content: space-between; padding: 8px 8px 8px 20px;
          background: #1c5fb8; color: #fff; font-weight: 700; }
        header button { width: 44px; height: 44px; border: 0; background: none; color: #fff; font-size: 24px; }
        ul { flex: 1; overflow: auto; margin: 0; padding: 16px; list-style: none; display: flex;
          flex-direction: column; gap: 8px; }
        li { max-width: 80%; padding: 10px 14px; border-radius: 16px; background: #fff; align-self: flex-start; }
        li.shopper { align-self: flex-end; background: #1c5fb8; color: #fff; }
        form { display: flex; gap: 8px; padding: 12px; background: #fff; }
        form[hidden] { display: none; }
        input { flex: 1; min-width: 0; min-height: 44px; padding: 0 14px; border: 1px solid #c9ced8;
          border-radius: 22px; font: inherit; }
        form button { min-height: 44px; padding: 0 20px; border: 0; border-radius: 22px; background: #1c5fb8;
          color: #fff; font: inherit; font-weight: 600; }
      </style>
      <header>Customer care<button aria-label="Close">×</button></header>
      <ul aria-live="polite"></ul>
      <form hidden><input name="text" aria-label="Message" autocomplete="off" /><button>Send</button></form>
      <script>${raw(script)}</script>`);
  });

  app.post('/talks', async (c) => {
    const { name = '', email = '', tags = [], userData = {} } = await c.req.json<Visitor>();
    const facts = Object.values(userData).filter(Boolean).join(', ');
    const talk = beginChat(c.var.world, { name, email, tags: tags.join(), facts });
    talk.lines.push({ from: 'care', text: `Hello${name && ` ${name}`}! How can we help you?` });
    return c.json({ id: talk.id }, 201);
  });
  app.get('/:id', (c) => {
    const talk = findChat(c.var.world, c.req.param('id'));
    return talk ? c.json({ lines: talk.lines }) : c.json({ error: 'There is no such talk' }, 404);
  });
  app.post('/:id', async (c) => {
    const talk = findChat(c.var.world, c.req.param('id'));
    const { text } = await c.req.json<{ text?: string }>();
    if (!talk || !text) return c.json({ error: 'There is no such talk, or no text' }, 400);
    talk.lines.push({ from: 'shopper', text });
    return c.json({ lines: talk.lines });
  });
});
