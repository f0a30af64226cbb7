import { type PropsWithChildren, type ReactNode, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { CollapsingLabel } from '@/components/motion/CollapsingLabel';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import type { FabData } from '../models/Department';
import { getMediaUrl } from '../transform/contentImage';
import type { HomeScroll } from './homeScroll';

const SIZE = 52;
const EDGE = 16;
/** Height at the page's lower edge that the button covers. */
export const BUTTON_ROOM = SIZE + 2 * EDGE;

interface Props {
  fabData: FabData | undefined;
  scroll: HomeScroll;
  onPress: (link: string) => void;
  /** Shown when the department has no button of its own. */
  otherwise?: ReactNode;
}

/** The words beside the sign. They disappear while the page scrolls, without redrawing the button. */
function Words({ scroll, children }: PropsWithChildren<Pick<Props, 'scroll'>>) {
  const isButtonSmall = useSyncExternalStore(scroll.subscribe, () => scroll.get().isButtonSmall);
  return <CollapsingLabel isCollapsed={isButtonSmall}>{children}</CollapsingLabel>;
}

/** A department's own button over its page. While the shopper scrolls, only its sign stays. */
export function FloatingButton({ fabData, scroll, onPress, otherwise }: Props) {
  const { link, backgroundImage, smallIcon } = fabData ?? {};
  const [ground, sign] = [backgroundImage, smallIcon].map((image) => getMediaUrl(image));
  const url = link?.url;
  if (!ConfigHelper.isFloatingButtonEnabled() || !url || !ground || !sign) return otherwise;
  return (
    <View style={styles.place}>
      <Touchable
        activeOpacity={0.9}
        onPress={() => onPress(url)}
        aria-label={link.linkName}
        style={styles.button}
        testID="floatingButton"
      >
        <Picture source={ground} style={styles.ground} />
        <View style={styles.row}>
          <Picture source={sign} style={styles.sign} />
          {Boolean(link.linkName) && (
            <Words scroll={scroll}>
              <Text textType="bold" numberOfLines={1} style={styles.words}>
                {link.linkName}
              </Text>
            </Words>
          )}
        </View>
      </Touchable>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  place: {
    position: 'absolute',
    end: EDGE,
    bottom: EDGE,
    height: SIZE,
    borderRadius: SIZE / 2,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.25,
    shadowRadius: 8,
    elevation: 6,
  },
  // The words are white, and the picture behind them may be late.
  button: { flex: 1, borderRadius: SIZE / 2, overflow: 'hidden', backgroundColor: colors.jaguar },
  row: { flexDirection: 'row', alignItems: 'center', height: SIZE, padding: 6 },
  ground: { position: 'absolute', top: 0, start: 0, width: '100%', height: '100%' },
  sign: { flexShrink: 0, width: SIZE - 12, height: SIZE - 12, borderRadius: SIZE / 2, overflow: 'hidden' },
  words: { color: colors.white, paddingHorizontal: 10 },
}));
