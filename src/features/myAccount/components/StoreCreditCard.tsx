import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { OvantiPaySelector } from '@/features/ovantiPay/state/OvantiPaySelector';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { RouteNames } from '@/navigation/RouteNames';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { credit } from '../services/credit';
import { useOwnData } from '../useOwnData';

/** What the shop owes a shopper who has no wallet for it. */
export function StoreCreditCard() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const hasWallet = useSelector(OvantiPaySelector.getOvantiPayBalance)?.isOvantiPay === true;
  const { data: balance, reload } = useOwnData(credit.balance);
  useEffect(() => navigation.addListener('focus', reload), [navigation, reload]);
  if (hasWallet || !balance) return null;
  return (
    <Touchable
      role="button"
      onPress={() => navigation.navigate(RouteNames.myCredit)}
      style={styles.card}
      testID="btnStoreCredit"
    >
      <Text style={styles.fill}>{t('myAccount:myCredit')}</Text>
      <Text type="large" textType="bold">
        {balance}
      </Text>
      <FontIcon
        name={I18nService.select({ ltr: 'keyboard-arrow-right', rtl: 'keyboard-arrow-left' })}
        size={18}
      />
    </Touchable>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: layout.screenPadding,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  fill: { flex: 1 },
}));
