import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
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
  buttonStyle?: StyleProp<ViewStyle>;
}

/** How long it says that sharing earns something. */
const TOLD = 5000;

/** The way to the phone's share sheet, drawn as each system's shoppers know it. */
export function ShareButton({ handleShare, buttonStyle }: Props) {
  const { t } = useTranslation();
  const bubble = I18nService.isRTL ? Images.shareAndEarnAr : Images.shareAndEarnEn;
  const hasBubble = isHybris && Boolean(bubble) && ConfigHelper.enableShareAndEarnTooltip();
  const [isTold, setTold] = useState(hasBubble);
  useEffect(() => {
    if (!hasBubble) return;
    const timer = setTimeout(() => setTold(false), TOLD);
    return () => clearTimeout(timer);
  }, [hasBubble]);
  const isIOS = PlatformUtils.isIOS();
  return (
    <Touchable
      onPress={handleShare}
      aria-label={t('common:share')}
      style={[styles.button, buttonStyle]}
      testID="toShareIcon"
    >
      {hasBubble && <AnimatedTooltip visible={isTold} imageSource={bubble} />}
      <FontIcon
        name={isIOS ? 'share' : 'refer'}
        size={isIOS ? 24 : 20}
        color={theme.colors.jaguar}
        testID={`iShareIcon_${isIOS ? 'ios' : 'android'}`}
      />
    </Touchable>
  );
}

const styles = createStyles(() => ({
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
}));
