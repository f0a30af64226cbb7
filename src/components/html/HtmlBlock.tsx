/*
 * Draws a parsed tree of markup as nested native views and texts. HtmlBlock gives a block its box
 * and passes its children to renderContent, which sorts them into runs. A run of inline nodes
 * becomes one Text filled by Inline; a block goes back through HtmlBlock, unless kit.renderBlock
 * supplies something else for it. Text styles travel down as a growing nested array, because a
 * native view does not pass font styles on to the texts in it.
 */
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { splitStyle } from '../base/splitStyle';
import { Touchable } from '../button/Touchable';
import { LinkText } from '../text/LinkText';
import { Text } from '../text/Text';
import { HtmlPicture, pictureIn } from './HtmlPicture';
import type { RenderBlock } from './HtmlText';
import type { HtmlNode } from './parseHtml';

/**
 * Covers the blank itself and all below it, then U+007F to U+009F.
 */
const isControl = (letter: string): boolean => letter <= ' ' || (letter >= '\u007f' && letter <= '\u009f');

/**
 * The address of a link in foreign content; undefined unless it opens a page, a mail or a call. Browsers ignore blanks
 * inside a scheme, so they are removed before the check.
 */
function safeAddress(address: string | undefined): string | undefined {
  // 'JaVa\nScript:x' becomes 'JaVaScript:x' here, so the scheme below reads 'javascript' and the
  // address is refused.
  const clean = [...(address ?? '')].filter((letter) => !isControl(letter)).join('');
  // Stays undefined for an address without a scheme: '/offers' passes the check and is returned
  // for onLinkPress to interpret.
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(clean)?.[1].toLowerCase();
  if (!clean || clean.startsWith('#')) return undefined;
  if (scheme && !['https', 'http', 'mailto', 'tel'].includes(scheme)) return undefined;
  return clean;
}

/**
 * Undefined stands both for "not a link" and for "a link with a refused address"; either way the
 * content is drawn without a press handler.
 */
const linkIn = ({ name, attribs }: HtmlNode): string | undefined =>
  name === 'a' ? safeAddress(attribs.href) : undefined;

interface Kit {
  renderBlock?: RenderBlock;
  onLinkPress: (address: string) => void;
}

interface Props {
  node: HtmlNode;
  /** Text style that nested texts inherit. */
  text?: StyleProp<TextStyle>;
  kit: Kit;
}

/**
 * The root of the tree isn't listed and needs no entry: it is handed to HtmlBlock directly.
 */
const BLOCKS = new Set(
  'address article aside blockquote body center dd div dl dt figure footer form h1 h2 h3 h4 h5 h6 header hr html img li main ol p pre section table tbody td tfoot th thead tr ul'.split(
    ' ',
  ),
);
/**
 * An inline tag around a block counts as a block too: in <a><img></a> the link is one. Inline
 * therefore never meets a block among its descendants.
 */
const isBlock = ({ name, children }: HtmlNode): boolean => BLOCKS.has(name) || children.some(isBlock);

/** Rows have lines between them, columns only distance. */
const cell: ViewStyle = {
  flex: 1,
  justifyContent: 'center',
  paddingVertical: 10,
  paddingHorizontal: 8,
  borderBottomWidth: 1,
  borderColor: palette.lightGray,
};

/**
 * Box and text styles may be mixed in one entry, because stylesOf separates them. A tag without an
 * entry adds nothing here.
 */
const usual: Partial<Record<string, TextStyle & ViewStyle>> = {
  p: { marginBottom: 8 },
  ul: { marginBottom: 8 },
  ol: { marginBottom: 8 },
  li: { marginBottom: 4 },
  h1: { fontSize: 22, marginBottom: 8 },
  h2: { fontSize: 20, marginBottom: 8 },
  h3: { fontSize: 18, marginBottom: 6 },
  h4: { fontSize: 16, marginBottom: 4 },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  del: { textDecorationLine: 'line-through' },
  a: { textDecorationLine: 'underline' },
  small: { fontSize: 12 },
  tr: { flexDirection: 'row' },
  td: cell,
  th: cell,
  blockquote: { paddingStart: 12 },
};
const BOLD = new Set(['b', 'strong', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'th']);
/** The app ships no italic font: phones would take another font family for it. */
const STRESSED = new Set(['i', 'em']);

/** A tag's style, divided into that of its box and that of its text. */
function stylesOf({ name }: HtmlNode) {
  const { place, frame, text } = splitStyle([
    BOLD.has(name) && theme.font.fontStyle.bold,
    STRESSED.has(name) && theme.font.fontStyle.medium,
    usual[name],
  ]);
  return { box: [place, frame], letters: text };
}

/** Blanks and line ends of the source count as one blank. */
const collapseBlanks = (text: string): string => text.replace(/[ \t\r\n\f]+/g, ' ');

/**
 * A picture whose address pictureIn refuses counts as invisible, so a paragraph with nothing else
 * in it disappears along with its margin.
 */
const isVisible = (node: HtmlNode): boolean =>
  node.type === 'text'
    ? /[^ \t\r\n\f]/.test(node.data)
    : node.name === 'br' || pictureIn(node) !== undefined || node.children.some(isVisible);

/**
 * Uses only the text part of a tag's style, since nested texts have no box of their own.
 */
function Inline({ node, kit }: { node: HtmlNode; kit: Kit }): ReactNode {
  if (node.type === 'text') return collapseBlanks(node.data);
  if (node.name === 'br') return '\n';
  const inner = node.children.map((child, at) => <Inline key={at} node={child} kit={kit} />);
  const { letters } = stylesOf(node);
  const address = linkIn(node);
  // A refused link keeps its underline and its text, but can't be pressed.
  if (!address) return <Text style={letters}>{inner}</Text>;
  return (
    <LinkText style={letters} onPress={() => kit.onLinkPress(address)}>
      {inner}
    </LinkText>
  );
}

/** Drawn even when empty: without its empty cells, a row's other cells would move to wrong columns. */
const KEPT_EMPTY = new Set(['hr', 'td', 'th']);

/** Groups neighbouring inline nodes into one text. Every block has its own. */
function runsOf(nodes: HtmlNode[]): HtmlNode[][] {
  const runs: HtmlNode[][] = [];
  for (const node of nodes) {
    const last = runs.at(-1);
    // Looking at the first node of the run is enough: a block always stays alone in its run. Text,
    // <b>, <p>, text gives [text, b], [p], [text].
    if (last && !isBlock(node) && !isBlock(last[0])) last.push(node);
    else runs.push([node]);
  }
  // Also drops the runs made of the blanks between two blocks, such as those between </td> and
  // <td>.
  return runs
    .filter((run) => run.some((node) => isVisible(node) || KEPT_EMPTY.has(node.name)))
    .map(trimEdges);
}

/** Blanks at the edges of a block are not drawn. */
function trimEdges(run: HtmlNode[]): HtmlNode[] {
  // Texts are copied, not changed, because HtmlText keeps the parsed tree between renders. Only
  // texts directly in the run are trimmed: ' a', <br>, ' b ' becomes 'a', <br>, 'b'.
  return run.map((node, at) => {
    if (node.type !== 'text') return node;
    const isAfterBreak = at === 0 || run[at - 1].name === 'br';
    const data = isAfterBreak ? node.data.trimStart() : node.data;
    return { ...node, data: at === run.length - 1 ? data.trimEnd() : data };
  });
}

function markerOf(node: HtmlNode): string | undefined {
  if (node.name !== 'li') return undefined;
  if (node.parent?.name !== 'ol') return '•';
  // Counts only the li siblings, so blanks between them don't shift the numbers: the second li
  // gets '2.'. indexOf compares by identity, which works because trimEdges copies texts only.
  return `${node.parent.children.filter(({ name }) => name === 'li').indexOf(node) + 1}.`;
}

function renderContent({ node, text, kit }: Props): ReactNode {
  return runsOf(node.children).map((run, at) => {
    const [first] = run;
    if (!isBlock(first)) {
      return (
        <Text key={at} style={text}>
          {run.map((inline, index) => (
            <Inline key={index} node={inline} kit={kit} />
          ))}
        </Text>
      );
    }
    const block = { node: first, text, kit };
    // The callback draws the block's children with the text style from outside; the block's own
    // box and letters are left to the custom element. Null leads to the default as well as
    // undefined does.
    const custom = kit.renderBlock?.(first, () => renderContent(block));
    return <Fragment key={at}>{custom ?? <HtmlBlock {...block} />}</Fragment>;
  });
}

export function HtmlBlock({ node, text, kit }: Props): ReactNode {
  const { box, letters } = stylesOf(node);
  // Both tags are drawn without children, so they return before any content is built.
  if (node.name === 'hr') return <View style={[styles.rule, box]} />;
  if (node.name === 'img') return <HtmlPicture node={node} />;

  // The tag's own letters come last and so win over the inherited ones.
  const inherited = [text, letters];
  const content = renderContent({ node, text: inherited, kit });
  const address = linkIn(node);
  // Reached only by links with a block inside, such as a picture; Inline draws the others.
  if (address) return <Touchable onPress={() => kit.onLinkPress(address)}>{content}</Touchable>;
  const marker = markerOf(node);
  if (!marker) return <View style={box}>{content}</View>;
  return (
    <View style={[styles.item, box]}>
      <Text style={inherited}>{marker}</Text>
      <View style={styles.itemContent}>{content}</View>
    </View>
  );
}

/**
 * The content takes the width that the marker leaves, so long items wrap beside the marker and not
 * below it.
 */
const styles = StyleSheet.create({
  rule: { height: StyleSheet.hairlineWidth, backgroundColor: '#B5B5B5', marginVertical: 8 },
  item: { flexDirection: 'row', gap: 8 },
  itemContent: { flex: 1 },
});
