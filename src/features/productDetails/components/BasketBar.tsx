import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useInsets } from '@/components/base/useInsets';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';

interface Props {
  price: number;
  /** Something that the press needs is on its way, or the press itself. */
  isBusy: boolean;
  /** What cannot be had. */
  isSoldOut?: boolean;
  onAddPress: () => void;
  title?: string;
  /** Above the row: a prompt, a countdown. */
  children?: ReactNode;
}

/** Stays at the foot of the page: the price, and the way into the basket. */
export function BasketBar({ price, isBusy, isSoldOut = false, onAddPress, title, children }: Props) {
  const { t } = useTranslation();
  const { bottom } = useInsets();
  return (
    <View style={[styles.bar, { paddingBottom: 10 + bottom }]} testID="basketBar">
      {children}
      <View style={styles.row}>
        {price > 0 && (
          <Text type="large" textType="bold" numberOfLines={1} testID="txtFooterPrice">
            {priceText(price)}
          </Text>
        )}
        <Button
          title={isSoldOut ? t('discovery:soldOut') : (title ?? t('discovery:addToBasket'))}
          viewClassName="checkout:ctaButton"
          disabled={isSoldOut}
          isBusy={isBusy}
          onPress={onAddPress}
          containerStyle={styles.button}
          testIdButton="btnAddToBasketButton"
          testIdTitle="ttlAddToBasketButton"
        />
      </View>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  bar: {
    gap: 8,
    paddingTop: 10,
    paddingHorizontal: layout.screenPadding,
    borderTopWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  button: { flex: 1, height: 48 },
}));
