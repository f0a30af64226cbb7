/*
 * Draws a round icon button over the bottom corner of a page while useLiveChat returns an opener,
 * and nothing when it returns undefined. A press calls that opener.
 */
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import { theme } from '@/theme/theme';
import { useLiveChat } from './useLiveChat';

/** A floating button that opens a chat with customer care. */
export function LiveChatButton() {
  const { t } = useTranslation();
  const open = useLiveChat();
  // This return stands after both hooks, because React needs the same hooks in the same order at
  // each render.
  if (!open) return null;
  return (
    <Touchable
      aria-label={t('myAccount:chatWithUs')}
      onPress={open}
      style={styles.button}
      testID="btnLiveChat"
    >
      <FontIcon name="communication" size={32} color={theme.colors.white} />
    </Touchable>
  );
}

/**
 * A radius of 28 is half of 56, which makes the square a circle. The end edge follows the reading
 * direction.
 */
const styles = createStyles(({ colors }) => ({
  button: {
    position: 'absolute',
    end: 12,
    bottom: 12,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: legible(colors.brandColor),
  },
}));
