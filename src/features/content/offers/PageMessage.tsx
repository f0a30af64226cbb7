import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { HomeSelector } from '../state/HomeSelector';

/** The kinds of page that can have a message, and whether theirs is switched on. */
const isShownOn = {
  plp: () => ConfigHelper.shouldShowEmptySlotPLPPage(),
  pdp: () => ConfigHelper.shouldShowEmptySlotPDPPage(),
  preBasket: () => ConfigHelper.shouldShowEmptySlotPreBasketPage(),
};
type Page = keyof typeof isShownOn;

interface Message {
  text: string;
  linkname?: string;
  url?: string;
  color?: string;
  linkColor?: string;
  backgroundColor?: string;
}

export const pageMessageOf = (state: RootState, page: Page): Message | undefined =>
  isShownOn[page]()
    ? (HomeSelector.emptySlotMessages(state)[page.toLowerCase()] as Message | undefined)
    : undefined;

/** The shop's message on all pages of a kind. */
export function PageMessage({ page, onLinkPress }: { page: Page; onLinkPress: (address: string) => void }) {
  const message = useSelector((state: RootState) => pageMessageOf(state, page));
  if (!message) return null;
  const { white, blue } = theme.colors;
  const { text, linkname, url = '', color = white, linkColor = blue, backgroundColor = white } = message;
  return (
    <View style={[styles.strip, { backgroundColor }]}>
      <Text textType="bold" style={[styles.text, { color }]}>
        {`${text}  `}
        {Boolean(linkname) && (
          <LinkText style={[styles.link, { color: linkColor }]} onPress={() => onLinkPress(url)}>
            {linkname}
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
