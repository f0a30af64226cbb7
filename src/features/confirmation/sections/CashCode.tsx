import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { ConfirmMobileNumberView } from '@/features/signIn/components/ConfirmMobileNumberView';
import { MobileNumberViewMode } from '@/features/signIn/components/MobileNumberViewMode';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { theme } from '@/theme/theme';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { Confirmation } from '../Confirmation';

/** An order that is paid on delivery is prepared once its shopper has sent back a code. */
export function CashCode({ order, guestToken, isConfirmed, onConfirmed }: Confirmation) {
  const { t } = useTranslation();
  const { code, emailId, deliveryAddress, isHaveGdmsProduct, isVerifyingPayemnt } = order;
  if (isConfirmed) {
    return (
      <Card testID="cashCode">
        <FontIcon name="tick" size={24} color={theme.colors.emerald} />
        <Text textType="bold">{t('myAccount:codOrderConfirmed')}</Text>
        <Text>{t('checkOut:codGenericDeliveryInfoMessageAfterConfirmation')}</Text>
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
        otpDeliveryConfirmationInfo={t('checkOut:codGenericDeliveryInfoMessageBeforeConfirmation')}
        dismissScreen={onConfirmed}
      />
    </Card>
  );
}
