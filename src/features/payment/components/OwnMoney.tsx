import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ToggleSwitch } from '@/components/form/ToggleSwitch';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { roundAmount } from '@/utils/money';
import { priceText } from '@/utils/priceText';
import type { Checkout } from '../Checkout';
import { paymentEvents } from '../paymentEvents';
import { till } from '../till';
import { PointsSheet } from './PointsSheet';

interface RowProps {
  icon: PictureSource;
  title: string;
  line: string;
  isOn: boolean;
  isDisabled: boolean;
  onToggle: (isOn: boolean) => void;
  testID: string;
}

const Row = ({ icon, title, line, isOn, isDisabled, onToggle, testID }: RowProps) => (
  <View style={styles.row}>
    <Picture source={icon} resizeMode="contain" style={styles.icon} />
    <View style={styles.words}>
      <Text textType="medium">{title}</Text>
      <Text type="small" style={[styles.quiet, isOn && styles.good]}>
        {line}
      </Text>
    </View>
    <ToggleSwitch value={isOn} disabled={isDisabled} onToggle={onToggle} aria-label={title} testID={testID} />
  </View>
);

interface Props {
  checkout: Checkout;
  isChanging: boolean;
  during: (change: Promise<void>) => Promise<string>;
}

/** Wallet, credit and points: money that the shopper has here already. */
export function OwnMoney({ checkout: { purse, points, total }, isChanging, during }: Props) {
  const { t } = useTranslation();
  const run = async (change: Promise<void>) => {
    const failure = await during(change);
    if (failure) AlertHelper.error({ message: failure });
  };
  const covered = (used: number) =>
    total <= 0
      ? t('checkOut:coversWholeOrder', { cartTotal: priceText(used) })
      : t('checkOut:coversSomeAmount', { amount: priceText(used), remainingAmount: priceText(total) });
  const canPayMore = total > 0 && !isChanging;
  const [isChoosing, setChoosing] = useState(false);

  return (
    <>
      {purse && (
        <Row
          icon={Images.myCredit}
          title={t(purse.kind === 'wallet' ? 'ovantiPayWallet:ovantiPay' : 'checkOut:checkoutCredit')}
          line={
            purse.used > 0
              ? covered(purse.used)
              : t('checkOut:walletBalance', { amount: priceText(purse.balance) })
          }
          isOn={purse.used > 0}
          isDisabled={isChanging || (purse.used === 0 && !canPayMore)}
          onToggle={(isOn) => {
            paymentEvents.walletSwitched(isOn);
            run(till.payWithCredit(isOn));
          }}
          testID="tglWallet"
        />
      )}
      {points && (points.most > 0 || points.used > 0) && (
        <Row
          icon={Images.ovantiIcon}
          title={t('checkOut:usePoints')}
          line={
            points.used > 0
              ? covered(points.used)
              : t('checkOut:usePointsText', {
                  points: points.most,
                  amount: priceText(roundAmount(points.most * points.worth)),
                })
          }
          isOn={points.used > 0}
          isDisabled={isChanging || (points.used === 0 && !canPayMore)}
          onToggle={(isOn) => run(till.payWithPoints(isOn ? points.most : 0))}
          testID="tglPoints"
        />
      )}
      {points && points.most > 0 && (points.used > 0 || canPayMore) && (
        <Button
          type="link"
          title={t('checkOut:choosePoints')}
          disabled={isChanging}
          onPress={() => setChoosing(true)}
          containerStyle={styles.choose}
          testIdButton="btnChoosePoints"
        />
      )}
      {points && isChoosing && (
        <PointsSheet
          points={points}
          onClose={() => setChoosing(false)}
          onApply={(chosen) => {
            setChoosing(false);
            run(till.payWithPoints(chosen));
          }}
        />
      )}
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  icon: { width: 32, height: 32 },
  words: { flex: 1, gap: 2 },
  choose: { alignSelf: 'flex-start', marginStart: 40 },
  quiet: { color: colors.gray },
  good: { color: colors.green },
}));
