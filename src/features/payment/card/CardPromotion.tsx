import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { HtmlText } from '@/components/html/HtmlText';
import { ModalView } from '@/components/modal/ModalView';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { openPageLink } from '@/navigation/openLink';
import { useOptionalData } from '@/store/useOptionalData';
import { createStyles } from '@/theme/createStyles';
import { CheckoutService } from '../checkout/CheckoutService';

/** Banks' discounts, shown before a card is chosen, with a link to their terms. */
export function CardPromotion() {
  const { t } = useTranslation();
  const promos =
    useOptionalData(CheckoutService.loadCardPromos, ConfigHelper.isBinPromoEnabled() ? 'all' : '') ?? [];
  const [isOpen, setOpen] = useState(false);
  const [first] = promos;
  if (!first) return null;
  return (
    <View style={styles.row} testID="cardPromotion">
      <FontIcon name="saved-cards-menu" size={20} />
      <Text style={styles.title}>{first.description}</Text>
      <Button
        type="link"
        title={t('checkOut:binPromoMore')}
        onPress={() => setOpen(true)}
        testIdButton="btnCardPromotion"
      />
      <ModalView visible={isOpen} onClose={() => setOpen(false)} aria-label={first.description}>
        <View style={styles.box} testID="cardPromotionTerms">
          {promos.map(({ description, tooltipDescription }) => (
            <View key={description} style={styles.promo}>
              <Text textType="bold">{description}</Text>
              <HtmlText
                value={tooltipDescription}
                onLinkPress={(url) => {
                  setOpen(false);
                  openPageLink(url);
                }}
              />
            </View>
          ))}
          <Button title={t('common:close')} type="ghost" onPress={() => setOpen(false)} />
        </View>
      </ModalView>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
  box: {
    maxWidth: 320,
    marginHorizontal: 16,
    gap: 16,
    padding: 20,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  promo: { gap: 4 },
}));
