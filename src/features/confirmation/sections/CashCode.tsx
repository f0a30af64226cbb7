import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { orderedCarts } from '@/features/cart/services/orderedCarts';
import type { Order } from '@/features/orders/models/Order';
import { ConfirmMobileNumberView } from '@/features/signIn/components/ConfirmMobileNumberView';
import { MobileNumberViewMode } from '@/features/signIn/components/MobileNumberViewMode';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { theme } from '@/theme/theme';
import { DateUtil } from '@/utils/DateUtil';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { Confirmation } from '../Confirmation';

/** Part of the text keys. The texts say "today" and "tomorrow", so they hold on the day of the order only. */
function speedOf({ created, isNextDay, isSameDay }: Order): 'NextDay' | 'SameDay' | 'Generic' {
  if (!DateUtil.isSameDateForGDMS(created, Date.now())) return 'Generic';
  if (isNextDay) return 'NextDay';
  return isSameDay ? 'SameDay' : 'Generic';
}

/** An order that is paid on delivery is prepared once its shopper has sent back a code. */
export function CashCode({ order, guestToken, isConfirmed, onConfirmed }: Confirmation) {
  const { t } = useTranslation();
  const speed = speedOf(order);
  const { code, emailId, deliveryAddress, isHaveGdmsProduct, isVerifyingPayemnt } = order;
  if (isConfirmed) {
    return (
      <Card testID="cashCode">
        <FontIcon name="tick" size={24} color={theme.colors.emerald} />
        <Text textType="bold">{t('myAccount:codOrderConfirmed')}</Text>
        <Text>{t(`checkOut:cod${speed}DeliveryInfoMessageAfterConfirmation`)}</Text>
      </Card>
    );
  }
  return (
    <Card testID="cashCode">
      <ConfirmMobileNumberView
        viewMode={MobileNumberViewMode.VERIFY_MOBILE}
        mobileNumber={PhoneNumberUtils.removeIsdCodeFrom(
          deliveryAddress.phoneNumber,
          LocaleService.current().isdCode,
        )}
        orderId={code}
        isGuestToken={guestToken}
        email={emailId}
        isMixed={isHaveGdmsProduct}
        isOrderOnValidation={isVerifyingPayemnt}
        otpDeliveryConfirmationInfo={t(`checkOut:cod${speed}DeliveryInfoMessageBeforeConfirmation`)}
        dismissScreen={() => {
          orderedCarts.forgetPlaced();
          onConfirmed();
        }}
      />
    </Card>
  );
}
