/*
 * Draws the round share button and times the hint beside it. The timing is a hook of its own, so
 * the page that calls it owns the timer and passes the result down as `hasHint`; the button hands
 * it to `AnimatedTooltip`, which does the fading.
 */
import { useEffect, useState } from 'react';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { AnimatedTooltip } from './AnimatedTooltip';

interface Props {
  handleShare: () => void;
  /** Shows that sharing earns something; comes from `useShareHint`. */
  hasHint?: boolean;
}

/** Milliseconds for which the hint about rewards is shown. */
const HINT_MS = 5000;

const isRewardHintEnabled = (): boolean => isHybris && ConfigHelper.enableShareAndEarnTooltip();

/** True for a while after the page has opened. */
export function useShareHint(): boolean {
  // The function itself is passed, so React calls it for the first render only; a setting that
  // changes later has no effect on an open page.
  const [isShown, setShown] = useState(isRewardHintEnabled);
  useEffect(() => {
    // The empty dependencies let the time run once, from mounting. Without a hint the timer merely
    // sets false again, which changes nothing.
    const timer = setTimeout(() => setShown(false), HINT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isShown;
}

/** Opens the phone's share sheet, with the usual icon of each system. */
export function ShareButton({ handleShare, hasHint = false }: Props) {
  const { t } = useTranslation();
  // Every system other than iOS gets the `refer` icon and the `android` test id.
  const isIOS = PlatformUtils.isIOS();
  return (
    <Touchable
      onPress={handleShare}
      aria-label={t('common:share')}
      style={styles.button}
      testID="toShareIcon"
    >
      <AnimatedTooltip
        visible={hasHint}
        imageSource={I18nService.isRTL ? Images.shareAndEarnAr : Images.shareAndEarnEn}
      />
      <FontIcon
        name={isIOS ? 'share' : 'refer'}
        size={isIOS ? 24 : 20}
        color={theme.colors.jaguar}
        testID={`iShareIcon_${isIOS ? 'ios' : 'android'}`}
      />
    </Touchable>
  );
}

const styles = createStyles(({ colors }) => ({
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white90,
  },
}));
