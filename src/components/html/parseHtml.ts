import { decodeEntities } from './decodeEntities';

export interface HtmlNode {
  type: 'tag' | 'text';
  /** The tag's name in lower case; empty for a text. */
  name: string;
  /** The content of a text; empty for a tag. */
  data: string;
  attribs: Partial<Record<string, string>>;
  children: HtmlNode[];
  parent?: HtmlNode;
}

/** Elements whose content is never shown or run. */
const SILENT = new Set([
  'script',
  'style',
  'head',
  'title',
  'template',
  'noscript',
  'iframe',
  'object',
  'svg',
  'math',
  'textarea',
  'select',
]);
const EMPTY = new Set(['br', 'hr', 'img', 'input', 'meta', 'link', 'wbr', 'col', 'source', 'embed', 'base']);

/** Tags that close an open one of the same group, because list items and paragraphs often lack their end. */
const GROUPS = [['li'], ['p'], ['td', 'th'], ['tr'], ['option'], ['dt', 'dd']];
const SCOPES = new Set(['ul', 'ol', 'table', 'div', 'td', 'th', 'dl']);

/** Limits the nesting, which only malicious markup exceeds. Deeper texts still show. */
const DEEPEST = 40;

/** All text within an element. */
export const textOf = ({ data, children }: HtmlNode): string => data + children.map(textOf).join('');

function depthOf(node: HtmlNode): number {
  let depth = 0;
  for (let above = node.parent; above; above = above.parent) depth += 1;
  return depth;
}

const newNode = (node: Partial<HtmlNode>): HtmlNode => ({
  type: 'tag',
  name: '',
  data: '',
  attribs: {},
  children: [],
  ...node,
});

function readAttributes(text: string): HtmlNode['attribs'] {
  const found = text.matchAll(/([^\s"'=<>/]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/g);
  return Object.fromEntries(
    [...found].map(([, name, double, single, bare]) => [
      name.toLowerCase(),
      decodeEntities(double ?? single ?? bare),
    ]),
  );
}

/** Index at which the tag that begins at `from` ends. A ">" inside quotes does not count. */
function endOfTag(html: string, from: number): number {
  let quote = '';
  for (let at = from; at < html.length; at += 1) {
    const letter = html[at];
    if (quote) {
      if (letter === quote) quote = '';
    } else if (letter === '>') {
      return at;
    } else if ((letter === '"' || letter === "'") && html[at - 1] === '=') {
      quote = letter;
    }
  }
  return html.length;
}

/** The nearest open tag that the new one ends, or nothing. */
function endedBy(name: string, open: HtmlNode): HtmlNode | undefined {
  const group = GROUPS.find((names) => names.includes(name));
  if (!group) return undefined;
  for (let node: HtmlNode | undefined = open; node; node = node.parent) {
    if (group.includes(node.name)) return node;
    if (SCOPES.has(node.name)) return undefined;
  }
  return undefined;
}

/** Reads markup into a tree that is drawn, never executed. Broken markup is read as far as possible. */
export function parseHtml(html: string): HtmlNode {
  const root = newNode({ name: 'root' });
  let open = root;
  let at = 0;

  const addText = (raw: string) => {
    if (raw) open.children.push(newNode({ type: 'text', data: decodeEntities(raw), parent: open }));
  };

  const close = (name: string) => {
    for (let node: HtmlNode | undefined = open; node?.parent; node = node.parent) {
      if (node.name !== name) continue;
      open = node.parent;
      return;
    }
  };

  const begin = (name: string, attributes: string) => {
    open = endedBy(name, open)?.parent ?? open;
    const node = newNode({ name, attribs: readAttributes(attributes), parent: open });
    open.children.push(node);
    if (!EMPTY.has(name) && !attributes.endsWith('/') && depthOf(node) < DEEPEST) open = node;
  };

  while (at < html.length) {
    const start = html.indexOf('<', at);
    if (start < 0) {
      addText(html.slice(at));
      break;
    }
    if (html.startsWith('<!--', start)) {
      addText(html.slice(at, start));
      const end = html.indexOf('-->', start);
      at = end < 0 ? html.length : end + 3;
      continue;
    }
    const [, slash, letters] = /^<([/!?]?)([a-z][a-z0-9]*)?/i.exec(html.slice(start, start + 24)) ?? [];
    if (!slash && !letters) {
      // A "<" of the text itself.
      addText(html.slice(at, start + 1));
      at = start + 1;
      continue;
    }
    addText(html.slice(at, start));
    const end = endOfTag(html, start);
    const name = letters?.toLowerCase() ?? '';
    at = end + 1;
    if (slash === '/') close(name);
    else if (SILENT.has(name)) at = endOfSilent(html, name, at);
    else if (!slash) begin(name, html.slice(start + 1 + name.length, end).trim());
  }
  return root;
}

function endOfSilent(html: string, name: string, from: number): number {
  const closing = new RegExp(`</${name}[^>]*>`, 'gi');
  closing.lastIndex = from;
  return closing.exec(html) ? closing.lastIndex : html.length;
}
