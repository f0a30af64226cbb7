import { useState } from 'react';
import { View } from 'react-native';
import { addScheme, pictureScheme } from '@/config/addScheme';
import { Picture } from '@/platform/Picture';
import type { HtmlNode } from './parseHtml';

/** The address of a picture in foreign content, unless the way to it isn't safe. */
export function pictureIn({ name, attribs }: HtmlNode): string | undefined {
  const address = name === 'img' ? addScheme(attribs.src?.trim()) : '';
  return ['https:', pictureScheme()].some((scheme) => address.startsWith(scheme)) ? address : undefined;
}

/** A picture in its own size, or as wide as the text if it is larger. */
export function HtmlPicture({ node }: { node: HtmlNode }) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  return (
    <View style={{ maxWidth: Number(node.attribs.width) || size?.width }}>
      <Picture
        source={pictureIn(node)}
        resizeMode="contain"
        onLoad={setSize}
        // A broken picture leaves no gap.
        onError={() => setSize({ width: 1000, height: 1 })}
        aria-label={node.attribs.alt}
        style={{ width: '100%', aspectRatio: size ? size.width / size.height : 16 / 9 }}
      />
    </View>
  );
}
