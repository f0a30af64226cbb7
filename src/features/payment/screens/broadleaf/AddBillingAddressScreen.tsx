import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { AddressForm } from '@/features/address/form/AddressForm';
import { useTranslation } from '@/i18n/useTranslation';
import type { Address } from '@/models/Address';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { AboveKeyboard, FieldsPage } from '@/platform/AboveKeyboard';
import { messageOf } from '@/store/request';
import { createStyles } from '@/theme/createStyles';
import { saveDefaultBillingAddress } from '../../checkout/broadleaf/billingAddress';

export interface BillingAddressParams {
  /** An existing billing address that is changed. */
  address?: Address;
}

/** Billing address, in any country. */
export function AddBillingAddressScreen() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { address } = useParams<'addBillingAddressScreen'>();
  return (
    <ToolbarPage title={t('common:billingAddress')}>
      <AboveKeyboard>
        <FieldsPage contentContainerStyle={styles.content}>
          <Text style={styles.note}>{t('common:billingAddressNote')}</Text>
          <AddressForm
            existingAddress={address}
            isForBilling
            submitTitle={t('common:saveAddress')}
            onSubmitSuccess={async (newAddress) => {
              await saveDefaultBillingAddress(newAddress);
              goBack();
            }}
            onSubmitError={(error) => AlertHelper.error({ message: messageOf(error) })}
          />
        </FieldsPage>
      </AboveKeyboard>
    </ToolbarPage>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  content: { padding: layout.screenPadding, paddingBottom: 48 },
  note: { marginBottom: 20, color: colors.gray },
}));
