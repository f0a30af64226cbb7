import { useState } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { LinkText } from '../text/LinkText';
import { Text } from '../text/Text';

interface Props {
  stripContent: string;
  linkInfo?: string;
  linkUrl?: string;
  onLinkPress?: (url: string) => void;
  fontColor?: string;
  linkColor?: string;
  backgroundColorString?: string;
}

/** A message of the content service where a page has nothing else to show. */
export function EmptySlot({ stripContent, linkInfo, linkUrl = '', onLinkPress, ...colours }: Props) {
  const { white, blue } = theme.colors;
  // The strip keeps the colours that it came with.
  const [{ fontColor = white, linkColor = blue, backgroundColorString = white }] = useState(colours);
  return (
    <View style={[styles.strip, { backgroundColor: backgroundColorString }]}>
      <Text textType="bold" style={[styles.text, { color: fontColor }]}>
        {`${stripContent}  `}
        {Boolean(linkInfo) && (
          <LinkText style={[styles.link, { color: linkColor }]} onPress={() => onLinkPress?.(linkUrl)}>
            {linkInfo}
          </LinkText>
        )}
      </Text>
    </View>
  );
}

const styles = createStyles(({ viewport }) => ({
  strip: { alignItems: 'center', justifyContent: 'center' },
  text: {
    fontSize: 13,
    lineHeight: 20,
    marginVertical: 8,
    maxWidth: viewport.width - 40,
    textAlign: 'center',
  },
  link: { textDecorationLine: 'underline' },
}));
