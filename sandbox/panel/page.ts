const style = `
  :root { color-scheme: light dark; --line: #8883; --accent: #0a7d5a; }
  * { box-sizing: border-box; }
  body { margin: 0 auto; padding: 24px; max-width: 1180px; font: 15px/1.45 system-ui, sans-serif; }
  header { display: flex; align-items: baseline; gap: 16px; margin-bottom: 20px; }
  h1 { font-size: 22px; margin: 0; flex: 1; } h2 { font-size: 16px; margin: 0 0 12px; }
  main { columns: 3 340px; column-gap: 16px; }
  section { break-inside: avoid; margin-bottom: 16px; border: 1px solid var(--line); border-radius: 12px; padding: 16px; min-width: 0; }
  section.wide { column-span: all; }
  label { display: flex; justify-content: space-between; align-items: center; gap: 12px; padding: 5px 0; overflow-wrap: anywhere; }
  summary { padding: 5px 0; cursor: pointer; }
  select, input, button { font: inherit; padding: 4px 8px; border-radius: 8px; border: 1px solid var(--line); }
  input { width: 90px; } select { max-width: 55%; }
  .changed { color: var(--accent); font-weight: 600; }
  button { cursor: pointer; background: var(--accent); color: #fff; border: 0; padding: 8px 14px; }
  table { width: 100%; border-collapse: collapse; font-size: 13px; }
  td { border-top: 1px solid var(--line); padding: 5px 8px 5px 0; vertical-align: top; }
  td:last-child { word-break: break-word; }
`;

const script = `
  const call = (path, body) =>
    fetch('/sandbox' + path, body === undefined ? {} : {
      method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify(body),
    }).then((answer) => answer.json());
  const make = (tag, properties = {}, ...children) => {
    const element = Object.assign(document.createElement(tag), properties);
    element.append(...children);
    return element;
  };
  const failures = { none: 'as usual', error: 'error 500', timeout: 'no answer', html: 'a web page', empty: 'nothing' };
  const choose = (title, options, value, change) => {
    const list = make('select', { onchange: () => change(list.value) },
      ...Object.entries(options).map(([key, text]) => make('option', { value: key, textContent: text, selected: key === value })));
    return make('label', { className: value === Object.keys(options)[0] ? '' : 'changed' }, title, list);
  };
  const unfolded = new Set();
  const fold = (title, isChanged, lists) => {
    const group = make('details', { open: unfolded.has(title) },
      make('summary', { textContent: title, className: isChanged ? 'changed' : '' }), ...lists);
    group.ontoggle = () => unfolded[group.open ? 'add' : 'delete'](title);
    return group;
  };
  const card = ({ name, title, delay, failure, switches }) => {
    const change = (what) => call('/services/' + name, what).then(draw);
    const wait = make('input', { type: 'number', min: 0, step: 100, value: delay, onchange: () => change({ delay: Number(wait.value) }) });
    return make('section', {}, make('h2', { textContent: title }),
      make('label', { className: delay ? 'changed' : '' }, 'Delay in ms', wait),
      choose('Answers', failures, failure, (value) => change({ failure: value })),
      ...Object.entries(Object.groupBy(switches, (item) => item.group ?? '')).flatMap(([group, items]) => {
        const lists = items.map((item) => choose(item.title, Object.fromEntries(item.options.map((o) => [o, o])), item.value,
          (value) => change({ switches: { [item.key]: value } })));
        return group ? fold(group, items.some((item) => item.value !== item.options[0]), lists) : lists;
      }));
  };
  const time = (at) => new Date(at).toLocaleTimeString();
  const list = (title, rows) => make('section', { className: 'wide' }, make('h2', { textContent: title }),
    make('table', {}, ...rows.map((cells) => make('tr', {}, ...cells.map((text) => make('td', { textContent: text }))))));
  let shown = '';
  const draw = (state) => {
    const next = JSON.stringify(state);
    if (next === shown) return;
    shown = next;
    document.querySelector('main').replaceChildren(
      ...state.services.map(card),
      list('Messages to shoppers', state.messages.map((m) => [time(m.at), m.to, m.text])),
      list('People to sign in as', state.people.map((p) => [p.name, p.email, p.password, p.mobile])),
      list('Received events', state.events.map((e) => [time(e.at), e.kind, JSON.stringify(e.payload)])),
      list('Requests', state.requests.map((r) => [time(r.at), r.service, r.status, r.method + ' ' + r.path])));
  };
  document.querySelector('#reset').onclick = () => call('/reset', {}).then(draw);
  const look = () => (document.activeElement?.closest('main') ? undefined : call('/state').then(draw));
  fetch('/svc/visit').then(look);
  setInterval(look, 1500);
`;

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
    <main></main>
    <script>${script}</script>
  </body>
</html>`;
