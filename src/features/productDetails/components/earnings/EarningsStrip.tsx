import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { memberFacts } from '@/features/loyalty/memberFacts';
import { OvantiUserTierUtils } from '@/features/loyalty/tierDesign';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { displayAmount } from '@/utils/money';
import { useTierEarnings } from '../../hooks/useTierEarnings';
import { EarningsSheet } from './EarningsSheet';
import { findTier } from './tiers';

interface Props {
  /** Code or sku of the chosen article. */
  article: string;
}

/** Points for the chosen article. A press shows those of other tiers. */
export function EarningsStrip({ article }: Props) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const customerTier = useSelector((state: RootState) => memberFacts(state).customerTier);
  const earnings = useTierEarnings(article);
  // Keeps its space while loading, so that colours and sizes below don't move when they are pressed.
  if (!earnings) return <View style={styles.strip} />;
  const tierCode = OvantiUserTierUtils.normalizeTier(customerTier);
  const count = findTier(earnings, tierCode)?.points;
  if (!count) return null;
  return (
    <>
      <Touchable
        activeOpacity={0.5}
        onPress={() => setOpen(true)}
        hitSlop={10}
        style={styles.strip}
        testID="btnEarnings"
      >
        <Picture source={Images.ovantiCoin} resizeMode="contain" style={styles.coin} />
        <Text type="small" style={styles.points}>
          {t('discovery:earnPoints', { count, points: displayAmount(count) })}
        </Text>
        <FontIcon name="Info-circle" size={14} color={theme.colors.gray} />
      </Touchable>
      <EarningsSheet
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        earnings={earnings}
        userTier={customerTier}
      />
    </>
  );
}

const styles = createStyles(() => ({
  strip: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, minHeight: 24 },
  coin: { width: 18, height: 18 },
  points: { flexShrink: 1 },
}));
