import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { Text } from '@/components/text/Text';
import { SubscriptionActions } from '@/features/account/state/SubscriptionActions';
import { SubscriptionSelector } from '@/features/account/state/SubscriptionSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { visitNow } from '@/store/visit';
import { createStyles } from '@/theme/createStyles';
import { AccountPage } from '../components/AccountPage';
import { SubscribeButton } from '../components/SubscribeButton';

/** Permissions for each of the group's shops to write to the shopper. */
export function CommunicationsScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const subscription = useSelector(SubscriptionSelector.getSubscription);
  const isLoading = useSelector(SubscriptionSelector.getSubscriptionLoading);
  const failure = useSelector(SubscriptionSelector.getSubscriptionError);
  const [isSaving, setSaving] = useState(false);
  const shops = subscription?.conceptSubscriptions ?? [];

  const load = useCallback(() => {
    dispatch(SubscriptionActions.fetchSubscriptions());
  }, [dispatch]);
  useEffect(load, [load]);

  const save = () => {
    setSaving(true);
    const communications = shops.map(({ subscriptionPayload }) => subscriptionPayload);
    const isOver = visitNow();
    const onCallback = ({ status, message }: { status: boolean; message: string }) => {
      setSaving(false);
      if (isOver()) return;
      if (status) {
        AlertHelper.success({ message: t('myAccount:communicationsSaved') });
        return;
      }
      AlertHelper.error({ message: message || t('common:genericError') });
      // Shows the stored values again after a refusal.
      load();
    };
    dispatch(SubscriptionActions.updateSubscriptions({ communications, onCallback }));
  };

  return (
    <AccountPage title={t('myAccount:communications')} onBackPress={navigation.goBack}>
      <StateAwareComponent
        error={subscription ? '' : failure}
        onErrorPress={load}
        // A choice made meanwhile would be undone by the answer.
        loading={isLoading}
        renderComponent={
          <View style={styles.page}>
            <Text role="heading" type="large" textType="bold">
              {t('myAccount:communicationsTitle')}
            </Text>
            <Text style={styles.quiet}>{t('myAccount:communicationsText')}</Text>
            <View style={styles.shops}>
              {shops.map(({ conceptCode, isSelected, concept }) => (
                <SubscribeButton
                  key={conceptCode}
                  code={conceptCode}
                  name={concept?.name ?? ''}
                  isSelected={isSelected}
                  // Nothing can be changed while a choice is being saved.
                  onPress={() =>
                    isSaving ||
                    dispatch(SubscriptionActions.toggleConceptSubscription({ conceptCode, isSelected }))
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

const styles = createStyles(({ colors, layout }) => ({
  page: { marginHorizontal: layout.screenPadding, gap: 12 },
  quiet: { color: colors.gray },
  shops: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginVertical: 8 },
}));
