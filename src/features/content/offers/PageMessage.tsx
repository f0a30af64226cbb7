import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { createStyles } from '@/theme/createStyles';
import type { EmptyMessages } from '../models/EmptyMessagingPage';
import { HomeSelector } from '../state/HomeSelector';
import { inkOn } from '../widgets/inkOn';

/** The kinds of page that can have a message, and whether theirs is switched on. */
const isShownOn = {
  plp: () => ConfigHelper.shouldShowEmptySlotPLPPage(),
  pdp: () => ConfigHelper.shouldShowEmptySlotPDPPage(),
  preBasket: () => ConfigHelper.shouldShowEmptySlotPreBasketPage(),
};
type Page = keyof typeof isShownOn;

export const pageMessageOf = (state: RootState, page: Page): EmptyMessages | undefined =>
  isShownOn[page]()
    ? (HomeSelector.emptySlotMessages(state)[page.toLowerCase()] as EmptyMessages | undefined)
    : undefined;

/** The shop's message on all pages of a kind. */
export function PageMessage({ page, onLinkPress }: { page: Page; onLinkPress: (address: string) => void }) {
  const message = useSelector((state: RootState) => pageMessageOf(state, page));
  if (!message) return null;
  const { text, linkname, url, linkColor, backgroundColor } = message;
  const color = message.color || inkOn(backgroundColor);
  const inColour = (ink = '') => ink !== '' && { color: ink };
  return (
    <View style={[styles.strip, { backgroundColor }]}>
      <Text textType="bold" style={[styles.text, inColour(color)]}>
        {`${text}  `}
        {linkname !== '' && url !== '' && (
          <LinkText style={[styles.link, inColour(linkColor || color)]} onPress={() => onLinkPress(url)}>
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
