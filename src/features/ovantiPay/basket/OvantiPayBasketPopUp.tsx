import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { SheetPage } from '@/components/modal/SheetPage';
import { useTranslation } from '@/i18n/useTranslation';
import { priceText } from '@/utils/priceText';

interface Props {
  shouldShow: boolean;
  /** The wallet's part of the basket's price. */
  amount: number;
  onActivatePress: () => void;
  onCreateLaterPress: () => void;
}

/** Tells shoppers without a wallet that money is waiting for them. */
export function OvantiPayBasketPopUp({ shouldShow, amount, onActivatePress, onCreateLaterPress }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheetModal
      isModalVisible={shouldShow}
      onCloseModal={onCreateLaterPress}
      aria-label={t('ovantiPayWallet:activateOvantiPay')}
      testID="walletPopUp"
      content={
        <SheetPage
          title={t('ovantiPayWallet:moneyWaits', { amount: priceText(amount) })}
          text={t('ovantiPayWallet:moneyWaitsText')}
          onClose={onCreateLaterPress}
        >
          <Button
            title={t('ovantiPayWallet:activateCTA')}
            onPress={onActivatePress}
            testIdButton="btnActivateFromBasket"
          />
          <Button
            type="link"
            title={t('ovantiPayWallet:notNow')}
            onPress={onCreateLaterPress}
            testIdButton="btnActivateLater"
          />
        </SheetPage>
      }
    />
  );
}
