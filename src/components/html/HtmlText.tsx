import { type ReactNode, useMemo } from 'react';
import { Linking, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Logger } from '@/utils/Logger';
import { HtmlBlock } from './HtmlBlock';
import { type HtmlNode, parseHtml } from './parseHtml';

/** Renders a node differently; undefined means the default. */
export type RenderNode = (
  node: HtmlNode,
  index: number,
  siblings: HtmlNode[],
  parent: HtmlNode | undefined,
  renderChildren: (nodes: HtmlNode[], parent?: HtmlNode) => ReactNode,
) => ReactNode | undefined;

interface Props {
  /** A piece of HTML from a product, a page or a back end. */
  value: string;
  style?: StyleProp<ViewStyle>;
  /** Style of all texts. */
  textStyle?: StyleProp<TextStyle>;
  renderNode?: RenderNode;
  /** Gets the address of a pressed link; by default the phone opens it. */
  onLinkPress?: (address: string) => void;
  testID?: string;
}

function openOutside(address: string): void {
  if (!/^[a-z]+:/i.test(address)) return;
  Linking.openURL(address).catch((error) => Logger.info('A link could not be opened', error));
}

/** Markup as the phone's own texts. Scripts, styles and frames in it are left out. */
export function HtmlText({ value, style, textStyle, renderNode, onLinkPress = openOutside, testID }: Props) {
  const root = useMemo(() => parseHtml(value ?? ''), [value]);
  return (
    <View testID={testID} style={style}>
      <HtmlBlock node={root} text={textStyle} kit={{ renderNode, onLinkPress }} />
    </View>
  );
}
