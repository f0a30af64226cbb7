import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { LinearGradient } from '@/components/image/LinearGradient';
import { OnwardSign } from '@/components/list/OnwardSign';
import { Skeleton } from '@/components/state/Skeleton';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { priceText } from '@/utils/priceText';
import type { OvantiPayBalance } from '../models/OvantiPayBalance';
import type { Explained } from './WalletSheet';

interface Props {
  /** Null until the balance has loaded. */
  balance: OvantiPayBalance | null;
  pending: number;
  /** Where the shop restricts cashback, the balance stands alone, without expiring credit and vouchers. */
  isRestricted: boolean;
  onExpiringPress: () => void;
  onPendingPress: () => void;
  onAddVoucherPress: () => void;
  onExplain: (what: Explained) => void;
}

const InfoButton = ({ label, ...button }: { label: string; onPress: () => void; testID: string }) => (
  <Touchable aria-label={label} hitSlop={15} {...button}>
    <FontIcon name="Info-circle" size={14} color={theme.colors.white} />
  </Touchable>
);

const WAITING = [{ x: 0, y: 0, width: 140, height: 30, radius: 6 }];

/** The wallet's balance, with pending and expiring amounts. */
export function BalanceHeader({ balance, pending, isRestricted, ...presses }: Props) {
  const { t } = useTranslation();
  const expiring = balance?.totalExpiryAmount.value ?? 0;
  return (
    <View style={styles.place}>
      <LinearGradient colors={theme.colors.platinumTierGradient} towards="end" style={styles.card}>
        <Picture source={Images.ovantiIconNew} resizeMode="contain" style={styles.logo} />
        <View style={styles.line}>
          <Text type="small" style={styles.ink}>
            {t('ovantiPayWallet:balance')}
          </Text>
          <InfoButton
            label={t('ovantiPayWallet:totalWalletBalanceTitle')}
            onPress={() => presses.onExplain('balance')}
            testID="btnBalanceInfo"
          />
        </View>
        {balance ? (
          <Text type="extraLarge" textType="bold" style={styles.ink} testID="txtBalance">
            {priceText(balance.walletBalance)}
          </Text>
        ) : (
          <Skeleton blocks={WAITING} width={140} height={30} />
        )}
        {expiring > 0 && !isRestricted && (
          <View style={styles.line}>
            <Touchable hitSlop={13} onPress={presses.onExpiringPress} style={styles.row} testID="btnExpiring">
              <Text type="small" style={styles.ink}>
                {t('ovantiPayWallet:expiringSoon', { amount: priceText(expiring) })}
              </Text>
              <OnwardSign size={14} color={theme.colors.white} />
            </Touchable>
            <InfoButton
              label={t('ovantiPayWallet:balanceExpiryTitle')}
              onPress={() => presses.onExplain('expiry')}
              testID="btnExpiryInfo"
            />
          </View>
        )}
      </LinearGradient>
      {!isRestricted && (
        <Button
          type="ghost"
          title={t('ovantiPayWallet:addVoucher')}
          onPress={presses.onAddVoucherPress}
          testIdButton="btnAddVoucher"
        />
      )}
      {pending > 0 && (
        <Touchable onPress={presses.onPendingPress} style={styles.pending} testID="btnPending">
          <Picture source={Images.cashabckPendingWalletGreenIcon} resizeMode="contain" style={styles.icon} />
          <View style={styles.fill}>
            <Text textType="bold">{priceText(pending)}</Text>
            <Text type="small" isQuiet>
              {t('ovantiPayWallet:creditOnTheWay')}
            </Text>
          </View>
          <OnwardSign />
        </Touchable>
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  place: { gap: 12, padding: layout.screenPadding, paddingBottom: 4 },
  card: { gap: 4, padding: 20, borderRadius: 16 },
  logo: { width: 36, height: 36, marginBottom: 12 },
  ink: { flexShrink: 1, color: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  pending: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  icon: { width: 32, height: 32 },
  fill: { flex: 1 },
}));
