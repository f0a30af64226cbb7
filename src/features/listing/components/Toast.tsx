import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useInsets } from '@/components/base/useInsets';
import { glide } from '@/components/motion/motion';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { getAtcThemeImage } from '@/theme/images/themeImages';
import { ThemeService } from '@/theme/ThemeService';

const HEIGHT = 60;
const SLIDE = 300;
const STAY = 1700;

interface Props {
  isVisible: boolean;
  onCloseToastModal?: () => void;
  isShowCloseButton?: boolean;
}

/** Says that a product has gone into the basket, and goes again by itself. */
export function Toast({ isVisible, onCloseToastModal, isShowCloseButton = false }: Props) {
  const { t } = useTranslation();
  const { bottom } = useInsets();
  const [place] = useState(() => new Animated.Value(HEIGHT));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of visibility starts it anew
  useEffect(() => {
    glide(place, { toValue: 0, duration: SLIDE }).start();
    const timer = setTimeout(() => glide(place, { toValue: HEIGHT, duration: SLIDE }).start(), SLIDE + STAY);
    return () => clearTimeout(timer);
  }, [isVisible, place]);

  if (!isVisible) return null;
  const { componentStyle } = ThemeService.getAllStyle;
  return (
    <Animated.View
      role="status"
      testID="addToBasketToast"
      style={[
        styles.strip,
        { bottom, transform: [{ translateY: place }] },
        componentStyle('successToastMsg'),
      ]}
    >
      <Picture source={getAtcThemeImage('atc_success') ?? undefined} style={styles.icon} />
      <Text type="small" style={[styles.text, componentStyle('atc_Success_Text')]}>
        {t('discovery:addToBasketToastMsg')}
      </Text>
      {isShowCloseButton && (
        <FontIcon name="clear" size={16} aria-label={t('common:close')} onPress={onCloseToastModal} />
      )}
    </Animated.View>
  );
}

const styles = createStyles(({ viewport }) => ({
  strip: {
    position: 'absolute',
    width: viewport.width,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 14,
  },
  icon: { width: 16, height: 16 },
  text: { flex: 1 },
}));
