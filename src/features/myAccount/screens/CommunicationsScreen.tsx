import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { useBusyPress } from '@/components/button/useBusyPress';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { Text } from '@/components/text/Text';
import { newsletters } from '@/features/account/services/newsletters';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { messageOf } from '@/store/request';
import { rememberShopperNow } from '@/store/shopperNow';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';
import { AccountPage } from '../components/AccountPage';
import { SubscribeButton } from '../components/SubscribeButton';

/** Permissions for each of the group's shops to write to the shopper. */
export function CommunicationsScreen() {
  const { t } = useTranslation();
  // The Broadleaf services identify newsletter readers by it.
  const email = useSelector(UserSelector.getLoginResponse)?.email_address ?? '';
  const { data = [], reload, progress, setData } = usePageData(newsletters.load, email);
  /** The shopper's choices by shop, until they are saved. */
  const [chosenShops, setChosenShops] = useState<Partial<Record<string, boolean>>>({});
  const shops = data.map((shop) => ({ ...shop, isSelected: chosenShops[shop.code] ?? shop.isSelected }));

  const { isBusy: isSaving, onPress: save } = useBusyPress(async () => {
    const hasShopperChanged = rememberShopperNow();
    try {
      await newsletters.save(shops, email);
      setData(shops);
      if (!hasShopperChanged()) AlertHelper.success({ message: t('myAccount:communicationsSaved') });
    } catch (failure) {
      if (!hasShopperChanged()) AlertHelper.error({ message: messageOf(failure) });
      // Shows what is stored.
      await reload();
    }
    setChosenShops({});
  });

  return (
    <AccountPage title={t('myAccount:communications')}>
      <StateAwareComponent
        {...progress}
        renderComponent={
          <View style={styles.page}>
            <Text role="heading" type="large" textType="bold">
              {t('myAccount:communicationsTitle')}
            </Text>
            <Text isQuiet>{t('myAccount:communicationsText')}</Text>
            <View style={styles.shops}>
              {shops.map((shop) => (
                <SubscribeButton
                  key={shop.code}
                  shop={shop}
                  // Nothing can be changed while a choice is being saved.
                  onPress={() =>
                    isSaving || setChosenShops({ ...chosenShops, [shop.code]: !shop.isSelected })
                  }
                />
              ))}
            </View>
            <Button
              title={t('myAccount:updateProfile')}
              textType="bold"
              isBusy={isSaving}
              onPress={save}
              testIdButton="btnSaveCommunications"
            />
          </View>
        }
      />
    </AccountPage>
  );
}

const styles = createStyles(({ layout }) => ({
  page: { marginHorizontal: layout.screenPadding, gap: 12 },
  shops: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginVertical: 8 },
}));
