import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { addressLines } from '@/features/address/addressText';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';

/** Billing address of the shopper's cards. The delivery address, unless another one was given. */
export function BillingAddress() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const dispatch = useDispatch();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const [address] = useSelector(UserSelector.getBillingAddresses);
  useEffect(() => {
    if (isSignedIn) dispatch(UserActions.getBillingAddresses({ addressType: 'billing' }));
  }, [isSignedIn, dispatch]);
  if (!isSignedIn) return null;
  const own = address && !address.isDefaultShippingAddress ? address : undefined;
  return (
    <View style={styles.row} testID="billingAddress">
      <View style={styles.words}>
        <Text type="small" textType="bold" testID="ttlAddBillingAddress">
          {t('common:billingAddress')}
        </Text>
        {address && (
          <Text type="small" style={styles.quiet} testID="lblBillingAddress">
            {wordList(addressLines(address))}
          </Text>
        )}
      </View>
      <Button
        type="link"
        size="small"
        title={t(address ? 'checkOut:change' : 'common:addNewBillingAddress')}
        onPress={() => navigate('addBillingAddressScreen', { address: own })}
        testIdButton="btnAddBillingAddress"
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
  words: { flex: 1, gap: 2 },
  quiet: { color: colors.gray },
}));
