import { useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { OnwardSign } from '@/components/list/OnwardSign';
import { TitledSheet } from '@/components/modal/TitledSheet';
import { Text } from '@/components/text/Text';
import { paymentPicture } from '@/features/orders/waysToPay';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import type { PayingCard } from '../checkout/Checkout';

/** Expired cards, folded into one row. */
export function ExpiredCards({ cards }: { cards: readonly PayingCard[] }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  if (cards.length === 0) return null;
  const title = t('checkOut:expiredCardsCount', { count: cards.length });
  return (
    <>
      <Touchable aria-label={title} onPress={() => setOpen(true)} style={styles.row} testID="btnExpiredCards">
        <Text textType="bold" style={styles.words}>
          {title}
        </Text>
        <OnwardSign />
      </Touchable>
      <TitledSheet isVisible={isOpen} title={title} onClose={() => setOpen(false)} testID="expiredCards">
        {cards.map(({ id, number, network, month, year }) => (
          <View key={id} style={styles.row}>
            <Picture
              source={paymentPicture(network) ?? Images.cardCommon}
              resizeMode="contain"
              style={styles.icon}
            />
            <View style={styles.words}>
              <Text textType="medium">{t('checkOut:endingIn', { card: number.slice(-4) })}</Text>
              <Text type="small" isQuiet>
                {t('checkOut:expiredOn', { month: month.padStart(2, '0'), year: year.slice(-2) })}
              </Text>
            </View>
          </View>
        ))}
        <Text type="small" isQuiet>
          {t('checkOut:removeExpiredCards')}
        </Text>
      </TitledSheet>
    </>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  words: { flex: 1, gap: 2 },
  icon: { width: 46, height: 30 },
}));
