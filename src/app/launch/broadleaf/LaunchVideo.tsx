/*
 * Plays the film over the whole screen and tells the caller when the launch may go on. The
 * player's end, its failure, the timer and the skip button all lead to `onEnd`. They don't exclude
 * each other, so the caller has to put up with repeated calls.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInsets } from '@/components/base/useInsets';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { HostLaunch } from '@/platform/HostLaunch';
import { Picture } from '@/platform/Picture';
import { Video } from '@/platform/Video';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import type { LaunchFilm } from './loadSplashVideoData';

interface Props {
  film: LaunchFilm;
  /**
   * Can be called more than once, for instance by the skip button and then by the timer. It should
   * keep its identity, since a new function restarts the timer.
   */
  onEnd: () => void;
}

/** The concept's film. It stops at its end, after a failure or `timeout`, or when the shopper skips it. */
export function LaunchVideo({ film: { path, timeout, canSkip }, onEnd }: Props) {
  const { t } = useTranslation();
  const { top } = useInsets();
  // Hides the host's picture, which would cover the film until the start is finished.
  useEffect(() => HostLaunch.hideImage(), []);
  // The time counts from mounting, not from the first picture of the film, so slow loading uses it
  // up as well. The cleanup keeps the timer from firing after the film has been removed.
  useEffect(() => {
    const timer = setTimeout(onEnd, timeout);
    return () => clearTimeout(timer);
  }, [timeout, onEnd]);

  // The button sits 16 below the top inset: an inset of 44 puts it at 60. `end` follows the
  // reading direction, and so does the choice of the arrow.
  return (
    <View style={StyleSheet.absoluteFill}>
      <Video uri={path} onEnd={onEnd} onError={onEnd} style={styles.film} />
      {canSkip && (
        <Touchable
          activeOpacity={0.8}
          onPress={onEnd}
          style={[styles.skip, { top: top + 16 }]}
          testID="skipVideoButton"
        >
          <Text type="small" style={styles.word}>
            {t('common:skip')}
          </Text>
          <Picture
            source={I18nService.select({ ltr: Images.doubleArrow, rtl: Images.doubleArrowAr })}
            tintColor="#FFFFFF"
            style={styles.arrow}
          />
        </Touchable>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  film: { width: '100%', height: '100%' },
  skip: {
    position: 'absolute',
    end: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderRadius: 18,
    paddingHorizontal: 14,
    paddingVertical: 8,
    backgroundColor: colors.blackShadeWithOpacity,
  },
  word: { color: colors.white },
  arrow: { width: 14, height: 14 },
}));
