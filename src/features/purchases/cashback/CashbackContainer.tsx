/*
 * Draws an order's cashback as a row of icon, title and amount, a line of explanation and at most
 * one link. The cashback's status code picks the state and its texts, while the membership status
 * alone picks the link. The two meet only where a wallet still to be activated changes the
 * explanation. No state is kept here, and a tap goes straight to one of the parent's callbacks.
 */
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import {
  type CashbackData,
  type CashbackState,
  cashbackState,
} from '@/features/orders/cashback/readCashback';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { priceText } from '@/utils/priceText';
import { isMembershipClosed } from '../returns/walletRules';

interface Props {
  cashbackData: CashbackData;
  /** State of the shopper's membership. */
  ovantiStatus: string;
  onViewWalletTap: () => void;
  onActivateWalletTap: () => void;
  onContactUsTap: () => void;
}

const TEXTS: Record<CashbackState, [title: TextKey, text: TextKey]> = {
  pending: ['orderReturnRefund:cashbackPending', 'orderReturnRefund:cashbackPendingText'],
  credited: ['orderReturnRefund:cashbackCredited', 'orderReturnRefund:cashbackCreditedText'],
  failed: ['orderReturnRefund:cashbackFailed', 'orderReturnRefund:cashbackFailedText'],
};

/**
 * Statuses with a wallet to view. One that is missing here and not caught earlier in action()
 * leads to activation.
 */
const LINKED: readonly string[] = [Status.Linked, Status.JustLinked];

/** State of an order's cashback, with the shopper's next step. */
export function CashbackContainer({ cashbackData, ovantiStatus, ...on }: Props) {
  const { t } = useTranslation();
  const state = cashbackState(cashbackData.statusCode);
  // A status code without a state leaves an empty view, so TEXTS is read only with one of its
  // keys.
  if (!state) return <View testID="CashbackContainer" />;
  const [title, text] = TEXTS[state];

  // The order of the checks matters. An account still being created is not in LINKED, so without
  // the first check it would be offered activation. A closed membership leads to contact before
  // the wallet is considered.
  const action = (): [TextKey, () => void] | undefined => {
    if (ovantiStatus === Status.AccountCreationInProgress) return undefined;
    if (isMembershipClosed(ovantiStatus)) return ['myAccount:contactUs', on.onContactUsTap];
    if (!LINKED.includes(ovantiStatus)) return ['ovantiPayWallet:activateCTA', on.onActivateWalletTap];
    return ['ovantiPayWallet:viewWallet', on.onViewWalletTap];
  };
  // The empty array leaves both undefined when there is no action, and the link is then left out.
  const [name, press] = action() ?? [];
  const isFailed = state === 'failed';
  // A credited cashback with a wallet still to be activated shows cashbackForWallet instead of
  // cashbackCreditedText. A failed one keeps cashbackFailedText, though its link still offers
  // activation.
  const hasNoWallet = name === 'ovantiPayWallet:activateCTA' && !isFailed;
  return (
    <View style={styles.block} testID="CashbackContainer">
      <View style={styles.row}>
        <FontIcon
          name={isFailed ? 'cross' : 'tick'}
          size={18}
          color={isFailed ? theme.colors.errorRed : theme.colors.emerald}
        />
        <Text textType="bold" style={styles.words}>
          {t(title)}
        </Text>
        <Text textType="bold">{priceText(cashbackData.amount)}</Text>
      </View>
      <Text type="small" style={styles.quiet}>
        {t(hasNoWallet ? 'orderReturnRefund:cashbackForWallet' : text)}
      </Text>
      {name && press && (
        <Button
          type="link"
          size="small"
          title={t(name)}
          containerStyle={styles.link}
          onPress={press}
          testIdButton="btnCashback"
        />
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1 },
  quiet: { color: colors.gray },
  link: { alignSelf: 'flex-start', paddingHorizontal: 0 },
}));
