/**
 * Holds the control panel as one string of HTML, with its style and script inside. In the browser
 * the script fetches the whole state, draws a card for each service and a section for each list,
 * and asks again every 1.5 seconds. Changing a setting, pressing a button or sending a form posts
 * to the sandbox, and the answer is again the whole state, which goes through the same draw. So
 * the page changes nothing by itself and shows only what the sandbox reports.
 */
const style = `
  :root { color-scheme: light dark; --line: #8883; --accent: #0a7d5a; }
  * { box-sizing: border-box; }
  body { margin: 0 auto; padding: 24px; max-width: 1180px; font: 15px/1.45 system-ui, sans-serif; }
  header { display: flex; align-items: baseline; gap: 16px; margin-bottom: 20px; }
  h1 { font-size: 22px; margin: 0; flex: 1; } h2 { font-size: 16px; margin: 0 0 12px; }
  #services { columns: 3 340px; column-gap: 16px; }
  section { break-inside: avoid; margin-bottom: 16px; border: 1px solid var(--line); border-radius: 12px; padding: 16px; min-width: 0; }
  label { display: flex; justify-content: space-between; align-items: center; gap: 12px; padding: 5px 0; overflow-wrap: anywhere; }
  summary { padding: 5px 0; cursor: pointer; }
  section > details > summary { font-weight: 600; }
  select, input, button { font: inherit; padding: 4px 8px; border-radius: 8px; border: 1px solid var(--line); }
  label input { width: 90px; } select { max-width: 55%; }
  .changed { color: var(--accent); font-weight: 600; }
  button { cursor: pointer; background: var(--accent); color: #fff; border: 0; padding: 8px 14px; }
  td button { padding: 2px 8px; margin: 0 4px 4px 0; font-size: 12px; }
  form { display: flex; flex-wrap: wrap; gap: 8px; align-items: end; padding: 8px 0; }
  form label { display: grid; gap: 2px; padding: 0; font-size: 12px; } form input { width: 200px; }
  .scroll { overflow-x: auto; max-height: 480px; }
  table { width: 100%; border-collapse: collapse; font-size: 13px; }
  th { text-align: start; font-weight: 500; opacity: 0.6; padding: 0 8px 4px 0; }
  td { border-top: 1px solid var(--line); padding: 5px 8px 5px 0; vertical-align: top; overflow-wrap: anywhere; }
  #refusal { position: fixed; inset: auto 0 24px; margin: auto; width: fit-content; padding: 12px 20px; border-radius: 12px; background: #b3261e; color: #fff; }
`;

/**
 * A redraw replaces all cards and lists, so what must outlive it is kept outside: unfolded holds
 * the titles of open groups, drafts the typed but unsent fields. An unchanged state is not drawn
 * again, and polling pauses while an input or select has the focus, or the redraw would take the
 * field away. The first option of a setting counts as the usual one; any other is coloured. A
 * table takes its columns from the first row, so a field found only in later rows is not shown.
 * This is a template literal: a backtick or a backslash in it needs escaping.
 */
const script = `
  const $ = (selector) => document.querySelector(selector);
  const make = (tag, properties = {}, ...children) => {
    const element = Object.assign(document.createElement(tag), properties);
    element.append(...children);
    return element;
  };
  let silence;
  const complain = (text) => {
    $('#refusal').textContent = text;
    $('#refusal').hidden = !text;
    clearTimeout(silence);
    silence = setTimeout(() => complain(''), 4000);
  };
  const call = async (path, body) => {
    const answer = await fetch('/sandbox' + path, body === undefined ? {} : {
      method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify(body),
    }).catch(() => complain('The sandbox does not answer'));
    if (!answer) return;
    const state = await answer.json();
    if (answer.ok) draw(state);
    else complain('Refused: ' + state.error);
  };

  const unfolded = new Set(['Messages to shoppers']);
  const fold = (title, isChanged, ...content) => {
    const group = make('details', { open: unfolded.has(title) },
      make('summary', { textContent: title, className: isChanged ? 'changed' : '' }), ...content);
    group.ontoggle = () => unfolded[group.open ? 'add' : 'delete'](title);
    return group;
  };
  const failures = { none: 'as usual', error: 'error 500', timeout: 'no answer, nothing done', lost: 'done, but the answer is lost',
    proxy: '504 at once, done after the delay', html: 'a web page', empty: 'nothing', null: 'null', cut: 'half of the answer',
    nulls: 'null for what is missing' };
  const choose = (title, options, value, change) => {
    const list = make('select', { onchange: () => change(list.value) },
      ...Object.entries(options).map(([key, text]) => make('option', { value: key, textContent: text, selected: key === value })));
    return make('label', { className: value === Object.keys(options)[0] ? '' : 'changed' }, title, list);
  };
  const card = ({ name, title, delay, failure, switches }) => {
    const change = (what) => call('/services/' + name, what);
    const wait = make('input', { type: 'number', min: 0, step: 100, value: delay, onchange: () => change({ delay: Number(wait.value) }) });
    return make('section', {}, make('h2', { textContent: title }),
      make('label', { className: delay ? 'changed' : '' }, 'Delay in ms', wait),
      choose('Answers', failures, failure, (value) => change({ failure: value })),
      ...Object.entries(Object.groupBy(switches, (item) => item.group ?? '')).flatMap(([group, items]) => {
        const lists = items.map((item) => choose(item.title, Object.fromEntries(item.options.map((o) => [o, o])), item.value,
          (value) => change({ switches: { [item.key]: value } })));
        return group ? fold(group, items.some((item) => item.value !== item.options[0]), ...lists) : lists;
      }));
  };

  const show = (column, value) => column === 'at' ? new Date(value).toLocaleString()
    : typeof value === 'object' && value ? JSON.stringify(value) : String(value ?? '');
  const table = ({ key, buttons, rows }) => {
    const columns = Object.keys(rows[0] ?? {}).filter((column) => column !== 'buttons');
    const press = (row) => (row.buttons ?? buttons).map((button) =>
      make('button', { textContent: button, onclick: () => call('/lists/' + key + '/press', { id: row.id, button }) }));
    return make('div', { className: 'scroll' }, make('table', {},
      make('tr', {}, ...columns.map((column) => make('th', { textContent: column }))),
      ...rows.map((row) => make('tr', {}, ...columns.map((column) => make('td', { textContent: show(column, row[column]) })),
        ...(buttons.length ? [make('td', {}, ...press(row))] : [])))));
  };
  /** What was typed but not sent, by list: the page is redrawn whenever something happens. */
  const drafts = {};
  const formOf = ({ key, fields }) => {
    const inputs = Object.entries({ ...fields, ...drafts[key] }).map(([name, value]) => make('input', { name, value }));
    const form = make('form', { oninput: () => { drafts[key] = Object.fromEntries(new FormData(form)); }, onsubmit: (event) => {
      event.preventDefault();
      delete drafts[key];
      call('/lists/' + key + '/add', Object.fromEntries(new FormData(form)));
    } }, ...inputs.map((input) => make('label', {}, input.name, input)), make('button', { textContent: 'Add' }));
    return inputs.length ? [form] : [];
  };
  const list = (one) => make('section', {}, fold(one.title, false, ...formOf(one), table(one)));

  let drawnState = '';
  const draw = (state) => {
    const next = JSON.stringify(state);
    if (next === drawnState) return;
    drawnState = next;
    $('#services').replaceChildren(...state.services.map(card));
    $('#lists').replaceChildren(...state.lists.map(list));
  };
  // The link is hidden until the app has been opened in this browser.
  const lastAddress = localStorage.getItem('lastAddress');
  $('header a').hidden = !lastAddress;
  $('header a').href = lastAddress;
  $('#reset').onclick = () => call('/reset', {});
  const isTyping = () => document.activeElement?.matches('input, select');
  const look = () => (isTyping() ? undefined : call('/state'));
  fetch('/svc/visit').then(look);
  setInterval(look, 1500);
`;

/**
 * The script stands last because it runs as soon as it is read and looks up the header's link, the
 * reset button and the containers; placed earlier, it would find null and stop. It relies on these
 * ids, so they must be renamed in both places. Style and script are put in as they are, so neither
 * may contain its own closing tag. The string is built once on loading and holds no state, which
 * is why both containers start empty. The icon's empty data address keeps the browser from
 * requesting one.
 */
export const page = `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width">
    <title>Sandbox</title>
    <link rel="icon" href="data:,">
    <style>${style}</style>
  </head>
  <body>
    <header><h1>Sandbox</h1><a href="/">Open the app</a><button id="reset">Start over</button></header>
    <main>
      <div id="services"></div>
      <div id="lists"></div>
    </main>
    <div id="refusal" role="alert" hidden></div>
    <script>${script}</script>
  </body>
</html>`;
