import { type ReactNode, useMemo } from 'react';
import { Linking, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Logger } from '@/utils/Logger';
import { HtmlBlock } from './HtmlBlock';
import { type HtmlNode, parseHtml } from './parseHtml';

/** Renders a paragraph, list item or table row differently; undefined means the default. */
export type RenderBlock = (node: HtmlNode, renderChildren: () => ReactNode) => ReactNode | undefined;

interface Props {
  /** A piece of HTML from a product, a page or a back end. */
  value: string;
  style?: StyleProp<ViewStyle>;
  /** Style of all texts. */
  textStyle?: StyleProp<TextStyle>;
  renderBlock?: RenderBlock;
  /** Gets the address of a pressed link; by default the phone opens it. */
  onLinkPress?: (address: string) => void;
  testID?: string;
}

function openOutside(address: string): void {
  if (!/^[a-z]+:/i.test(address)) return;
  Linking.openURL(address).catch((error) => Logger.info('A link could not be opened', error));
}

/** Markup as the phone's own texts. Scripts, styles and frames in it are left out. */
export function HtmlText({ value, style, textStyle, renderBlock, onLinkPress = openOutside, testID }: Props) {
  const root = useMemo(() => parseHtml(value ?? ''), [value]);
  return (
    <View testID={testID} style={style}>
      <HtmlBlock node={root} text={textStyle} kit={{ renderBlock, onLinkPress }} />
    </View>
  );
}
