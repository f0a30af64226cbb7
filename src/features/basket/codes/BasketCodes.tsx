/*
 * Shows the discount codes entered on the cart in a basket card, and opens a sheet where they can
 * be changed. One list, derived from the cart and the login state on every render, feeds the
 * headline, the rows and the sheet, so the three agree. The only local state is whether the sheet
 * is open, and changes to the codes themselves come back through the cart prop.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { lazyPart } from '@/components/base/lazyPart';
import { Button } from '@/components/button/Button';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { getEnteredCodes } from '@/features/cart/codes/getEnteredCodes';
import type { Cart } from '@/features/cart/models/Cart';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { lessText } from '@/utils/priceText';

/**
 * The import sits inside the callback, so nothing here pulls in the sheet's module statically.
 */
const CodesSheet = lazyPart(async () => (await import('./CodesSheet')).CodesSheet);

export function BasketCodes({ cart }: { cart: Cart }) {
  const { t } = useTranslation();
  /** Undefined before the first press. */
  const [isOpen, setOpen] = useState<boolean>();
  const appliedCodes = getEnteredCodes(cart, useSelector(UserSelector.isUserLoggedIn));
  const { maxAllowedVouchers: maxCodes } = cart;
  // A limit of 0 or less never counts as full. With 2 codes of at most 2 the card is full, while 3
  // codes under a limit of 0 still leave the headline inviting another.
  const isFull = maxCodes > 0 && appliedCodes.length >= maxCodes;
  // It appears in one place at a time: as the headline when the card is full (2 of 2), or below
  // the rows while there is room (1 of 3).
  const usageText = t('checkOut:codesInUse', { used: appliedCodes.length, most: maxCodes });

  function open(): void {
    AnalyticsServiceHelper.trackCouponUseHere({ cart, from: 'basket' });
    // Closing sets false, not undefined, so after the first press the sheet stays mounted and only
    // its isOpen prop changes.
    setOpen(true);
  }
  return (
    <View style={styles.card} testID="basketCodes">
      <View style={styles.row}>
        <Text textType="medium" style={styles.fill} testID="txtGotPromoCode">
          {isFull
            ? usageText
            : t(appliedCodes.length > 0 ? 'checkOut:anotherPromoCode' : 'checkOut:gotPromoCode')}
        </Text>
        <Button
          type="link"
          title={t(isFull ? 'checkOut:change' : 'checkOut:useItHere')}
          onPress={open}
          testIdButton="btnApply"
          testIdTitle="ttlApply"
        />
      </View>
      {appliedCodes.map(({ id, name, amount }) => (
        <View key={id} style={styles.row} testID={`appliedCode_${id}`}>
          <FontIcon name="tick" size={18} color={theme.colors.green} />
          <Text style={styles.fill}>{name && name !== id ? `${id} · ${name}` : id}</Text>
          {amount > 0 && <Text style={styles.saving}>{lessText(amount)}</Text>}
        </View>
      ))}
      {appliedCodes.length > 0 && maxCodes > appliedCodes.length && (
        <Text type="small" isQuiet>
          {usageText}
        </Text>
      )}
      {isOpen !== undefined && (
        <CodesSheet isOpen={isOpen} appliedCodes={appliedCodes} onClose={() => setOpen(false)} />
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  card: { gap: 10, padding: layout.screenPadding, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  saving: { color: colors.green },
}));
