import { memo } from 'react';
import { Text as PlainText, View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenDesign } from '../base/useTokenDesign';
import { Text } from '../text/Text';
import { inFrame } from '../text/textDesign';

interface Props {
  time: string;
  /** Abbreviation of the unit. */
  timerText: string;
  isOfferStrip?: boolean;
  isOnBanner?: boolean;
}

/** A unit of a countdown, memoised because mostly only the seconds change. */
export const CountdownUnit = memo(function CountdownUnit({
  time,
  timerText,
  isOfferStrip = false,
  isOnBanner = false,
}: Props) {
  const isTokenDesign = useTokenDesign();
  if (isOnBanner) {
    return (
      <View style={styles.bannerBox}>
        <PlainText style={styles.bannerTime}>{time}</PlainText>
        <PlainText style={styles.bannerUnit}>{timerText}</PlainText>
      </View>
    );
  }

  const offset = isOfferStrip
    ? { left: I18nService.isRTL ? 7 : 2 }
    : I18nService.isRTL
      ? { left: 2 }
      : { right: 2 };
  const colour = isOfferStrip && styles.light;
  return (
    <View style={isOfferStrip ? styles.stripBox : [styles.box, isTokenDesign && styles.tokenBox]}>
      <Text {...inFrame} textType="bold" style={[offset, colour]}>
        {` ${time}`}
        {!isOfferStrip && timerText}
      </Text>
      {isOfferStrip && (
        <Text {...inFrame} textType="bold" type="smaller" style={[offset, colour]}>
          {timerText}
        </Text>
      )}
    </View>
  );
});

const styles = createStyles(({ colors }) => ({
  box: {
    minWidth: 40,
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 4,
    alignItems: 'center',
    backgroundColor: colors.whiteSmoke,
  },
  bannerBox: { minWidth: 30, alignItems: 'center', borderRadius: 4, padding: 5, backgroundColor: 'black' },
  bannerTime: { fontSize: 13, lineHeight: 15, color: 'white', textAlign: 'center' },
  bannerUnit: { fontSize: 9, lineHeight: 11, color: 'white' },
  // Makes up for the wider shift of Arabic texts.
  stripBox: { alignItems: 'center', minWidth: 28, paddingStart: I18nService.isRTL ? 10 : 0 },
  light: { color: colors.white },
  tokenBox: {
    borderRadius: designTokenUtils.getCoreToken('radius', '1x'),
    backgroundColor: designTokenUtils.getBackgroundColor('sunken'),
  },
}));
