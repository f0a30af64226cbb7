import { Parser } from 'htmlparser2';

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

/** Limits the nesting, which only malicious markup exceeds. Deeper texts still show. */
const DEEPEST = 40;

/** All text within an element. */
export const textOf = ({ data, children }: HtmlNode): string => data + children.map(textOf).join('');

const newNode = (node: Partial<HtmlNode>): HtmlNode => ({
  type: 'tag',
  name: '',
  data: '',
  attribs: {},
  children: [],
  ...node,
});

/** Reads markup into a tree that is drawn, never executed. Broken markup is read as far as possible. */
export function parseHtml(html: string): HtmlNode {
  const root = newNode({ name: 'root' });
  /** The element that each open tag adds to: undefined for a silent one. */
  const open: (HtmlNode | undefined)[] = [root];
  const parser = new Parser({
    onopentag(name, attribs) {
      const parent = open.at(-1);
      const isTooDeep = open.length > DEEPEST;
      const node = parent && !SILENT.has(name) ? newNode({ name, attribs, parent }) : undefined;
      if (node && !isTooDeep) parent?.children.push(node);
      open.push(node && isTooDeep ? parent : node);
    },
    ontext(data) {
      const parent = open.at(-1);
      const last = parent?.children.at(-1);
      // Texts arrive in pieces.
      if (last?.type === 'text') last.data += data;
      else parent?.children.push(newNode({ type: 'text', data, parent }));
    },
    onclosetag() {
      open.pop();
    },
  });
  parser.end(html);
  return root;
}

/** Decodes "Tom &amp; Jerry" to "Tom & Jerry". Unknown entities stay as they are. */
export const decodeEntities = (text: string): string => textOf(parseHtml(text.replaceAll('<', '&lt;')));
