import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Tabs } from '@/components/list/Tabs';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { GA } from '@/utils/AppConstants';
import { DefaultStoresTab } from '../addressBook/DefaultStoresTab';
import { SavedAddresses } from '../addressBook/SavedAddresses';

/** Delivery addresses and pickup stores. */
export function MyAccountAddressBookScreen() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { isCollecting = false } = useParams<{ isCollecting: boolean }>();
  const [shown, setShown] = useState<'addresses' | 'stores'>('addresses');
  useEffect(() => setShown(isCollecting ? 'stores' : 'addresses'), [isCollecting]);
  useEffect(() => {
    AnalyticsServiceHelper.trackScreenName({
      ga: GA.myAddressBook,
      screen_class: 'MyAccountAddressBookScreen',
    });
  }, []);
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar title={t('myAccount:addresses')} displayBackArrow onBackPress={goBack} />
      <Tabs
        tabs={[
          { name: 'addresses', title: t('myAccount:addressBook') },
          { name: 'stores', title: t('checkOut:clickAndCollect') },
        ]}
        selected={shown}
        onChange={setShown}
      />
      {shown === 'addresses' ? <SavedAddresses /> : <DefaultStoresTab />}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.screenBackgroundColor },
}));
