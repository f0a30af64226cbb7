import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { addressLines } from '@/features/address/book/addressText';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';
import { loadBillingAddress } from '../checkout/broadleaf/billingAddress';

/** Billing address of the shopper's cards. The delivery address, unless another one was given. */
export function BillingAddressIfNeeded() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const { data: address } = usePageData(loadBillingAddress);
  if (!isSignedIn) return null;
  const separateAddress = address && !address.isDefaultShippingAddress ? address : undefined;
  return (
    <View style={styles.row} testID="billingAddress">
      <View style={styles.words}>
        <Text type="small" textType="bold" testID="ttlAddBillingAddress">
          {t('common:billingAddress')}
        </Text>
        {address && (
          <Text type="small" isQuiet testID="lblBillingAddress">
            {wordList(addressLines(address))}
          </Text>
        )}
      </View>
      <Button
        type="link"
        size="small"
        title={t(address ? 'checkOut:change' : 'common:addNewBillingAddress')}
        onPress={() => navigate('addBillingAddressScreen', { address: separateAddress })}
        testIdButton="btnAddBillingAddress"
      />
    </View>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
  words: { flex: 1, gap: 2 },
}));
