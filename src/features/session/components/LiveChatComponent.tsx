/*
 * Draws the help picture as a button over a page, as long as useLiveChat returns an opener. The
 * page can shift or resize the button through containerStyle.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { useLiveChat } from './useLiveChat';

/**
 * These styles come after the button's own and win where both set a value: { bottom: 80 } replaces
 * the 12 below and leaves the 12 at the end edge.
 */
interface Props {
  containerStyle?: StyleProp<ViewStyle>;
}

/** Floats over a page, and opens a talk with customer care. */
export function LiveChatComponent({ containerStyle }: Props) {
  const { t } = useTranslation();
  const open = useLiveChat();
  if (!open) return null;
  return (
    <Touchable
      aria-label={t('myAccount:liveChat')}
      onPress={open}
      style={[styles.button, containerStyle]}
      testID="btnLiveChat"
    >
      <Picture source={Images.helpChat} resizeMode="contain" style={styles.picture} />
    </Touchable>
  );
}

const styles = createStyles(() => ({
  button: {
    position: 'absolute',
    end: 12,
    bottom: 12,
    width: 68,
    height: 68,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: 70, height: 70 },
}));
