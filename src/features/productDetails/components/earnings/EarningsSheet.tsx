import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { glide } from '@/components/motion/motion';
import { Text } from '@/components/text/Text';
import { OvantiUserTierUtils } from '@/features/loyalty/tierDesign';
import type { TierEarnings } from '@/features/product/models/TierEarnings';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { displayAmount } from '@/utils/money';
import { TierIcon } from './TierIcon';
import { TierPill } from './TierPill';
import { findTier, indexOfTier, TIERS } from './tiers';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  earnings: TierEarnings;
  /** The shopper's tier; missing for guests. */
  userTier?: string;
}

const FADE_OUT_MS = 120;
const FADE_IN_MS = 240;

/** Points for the product in each tier, the shopper's own tier first. */
export function EarningsSheet({ isVisible, onClose, earnings, userTier }: Props) {
  const { t } = useTranslation();
  const ownTier = indexOfTier(userTier);
  const [selectedTier, setSelectedTier] = useState(ownTier);
  /** The tier whose icon is drawn. It changes once the previous icon has faded out. */
  const [iconTier, setIconTier] = useState(ownTier);
  const [fadeIn] = useState(() => new Animated.Value(1));
  const [fadeOut] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isVisible) setSelectedTier(ownTier);
  }, [isVisible, ownTier]);
  useEffect(() => {
    if (selectedTier === iconTier) {
      fadeIn.setValue(0);
      glide(fadeIn, { toValue: 1, duration: FADE_IN_MS }).start();
      return;
    }
    fadeOut.setValue(0);
    const animation = glide(fadeOut, { toValue: 1, duration: FADE_OUT_MS });
    animation.start(({ finished }) => finished && setIconTier(selectedTier));
    return () => animation.stop();
  }, [selectedTier, iconTier, fadeIn, fadeOut]);

  const { code } = TIERS[selectedTier];
  const tier = t(OvantiUserTierUtils.getUserTierDisplayTextKey(code));
  const { points = 0, basePoints = 0, bonusPoints = 0, bonusPercent = 0 } = findTier(earnings, code) ?? {};
  return (
    <BottomSheetModal
      isModalVisible={isVisible}
      onCloseModal={onClose}
      testID="earningsSheet"
      content={
        <View style={styles.sheet}>
          <View style={styles.programme}>
            <Text role="heading" type="large" textType="bold" style={styles.centred}>
              {t('discovery:earnWithOvanti')}
            </Text>
            <TierIcon
              tier={iconTier}
              isFadingIn={selectedTier === iconTier}
              animation={selectedTier === iconTier ? fadeIn : fadeOut}
            />
            <View role="radiogroup" aria-label={t('discovery:earnWithOvanti')} style={styles.pills}>
              {TIERS.map((each, index) => (
                <TierPill
                  key={each.code}
                  tier={index}
                  isSelected={index === selectedTier}
                  points={findTier(earnings, each.code)?.points}
                  onPress={setSelectedTier}
                  fadeIn={fadeIn}
                />
              ))}
            </View>
          </View>
          <View role="status" style={styles.words}>
            <Text textType="bold" type="medium" style={styles.centred} testID="txtTierPoints">
              {t('discovery:tierEarns', { tier, count: points, points: displayAmount(points) })}
            </Text>
            <Text isQuiet style={styles.centred}>
              {Math.min(basePoints, bonusPoints, bonusPercent) > 0
                ? t('discovery:tierBonus', {
                    base: displayAmount(basePoints),
                    bonus: displayAmount(bonusPoints),
                    percent: bonusPercent,
                  })
                : t('discovery:tierWithoutBonus')}
            </Text>
            {earnings.cardPoints > 0 && (
              <Text style={styles.centred}>
                {t('discovery:cardEarns', {
                  count: earnings.cardPoints,
                  points: displayAmount(earnings.cardPoints),
                })}
              </Text>
            )}
          </View>
        </View>
      }
    />
  );
}

const styles = createStyles(({ layout }) => ({
  sheet: { gap: 20, paddingTop: 12, paddingBottom: 20 },
  programme: { gap: 16, paddingHorizontal: layout.screenPadding },
  pills: { flexDirection: 'row' },
  words: { gap: 6, paddingHorizontal: layout.screenPadding },
  centred: { textAlign: 'center' },
}));
