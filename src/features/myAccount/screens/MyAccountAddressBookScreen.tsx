import { useEffect, useState } from 'react';
import { Tabs } from '@/components/list/Tabs';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useParams } from '@/navigation/useAppNavigation';
import { DefaultStoresTab } from '../addressBook/DefaultStoresTab';
import { SavedAddresses } from '../addressBook/SavedAddresses';

/** Delivery addresses and pickup stores. */
export function MyAccountAddressBookScreen() {
  const { t } = useTranslation();
  const { isCollecting = false } = useParams<'myAccountAddressBook'>();
  const [openTab, setOpenTab] = useState<'addresses' | 'stores'>('addresses');
  useEffect(() => setOpenTab(isCollecting ? 'stores' : 'addresses'), [isCollecting]);
  useEffect(() => {
    AnalyticsServiceHelper.trackScreenName({
      ga: 'My Address Book',
      screen_class: 'MyAccountAddressBookScreen',
    });
  }, []);
  return (
    <ToolbarPage title={t('myAccount:addresses')} isGrey>
      <Tabs
        tabs={[
          { name: 'addresses', title: t('myAccount:addressBook') },
          { name: 'stores', title: t('checkOut:clickAndCollect') },
        ]}
        selected={openTab}
        onChange={setOpenTab}
      />
      {openTab === 'addresses' ? <SavedAddresses /> : <DefaultStoresTab />}
    </ToolbarPage>
  );
}
