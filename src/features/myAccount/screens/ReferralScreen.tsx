import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ReferralActions } from '@/features/account/state/ReferralActions';
import { ReferralSelector } from '@/features/account/state/ReferralSelector';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Share } from '@/platform/Share';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { AccountPage } from '../components/AccountPage';
import { type Referral, ReferralHistory } from '../components/ReferralHistory';

interface Record {
  referralLink?: string;
  totalIncentiveAmount?: string;
  referralTransactions?: { referralTransactionsDetail?: Referral[] };
}

/** What friends get who come by the shopper's link, and what that has brought. */
export function ReferralScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const offer = useSelector(ReferralSelector.getReferralDiscount);
  const isLoading = useSelector(ReferralSelector.getReferralDiscountLoading);
  const error = useSelector(ReferralSelector.getReferralDiscountError);
  const record = useSelector(UserSelector.getUserReferrals) as Record | null;
  const isOffered = offer?.referralEnabled ?? false;
  const load = useCallback(() => {
    dispatch(ReferralActions.fetchReferralDiscount());
  }, [dispatch]);
  useEffect(load, [load]);
  useEffect(() => {
    if (isOffered) dispatch(UserActions.fetchUserReferral({ pageId: '0' }));
  }, [isOffered, dispatch]);

  const discount = offer?.getDiscountPercentage;
  const share = async (url: string) => {
    const title = offer?.socialMediaMessage || t('myAccount:referralMessage', { discount });
    if ((await Share.open({ title, url })) === 'copied') {
      AlertHelper.success({ message: t('myAccount:linkCopied') });
    }
  };
  return (
    <AccountPage title={t('myAccount:my_referrals')} onBackPress={navigation.goBack}>
      <StateAwareComponent
        error={offer ? '' : error}
        onErrorPress={load}
        loading={isLoading && !offer}
        renderComponent={
          <>
            <View style={styles.card}>
              <FontIcon name="referrals" size={56} color={theme.colors.brandColor} />
              <Text role="heading" type="large" textType="bold" style={styles.centred}>
                {isOffered ? t('myAccount:referralTitle', { discount }) : t('myAccount:referralClosed')}
              </Text>
              {isOffered && <Text style={styles.text}>{t('myAccount:referralText')}</Text>}
              {isOffered && record?.referralLink && (
                <Button
                  title={t('checkOut:share')}
                  textType="bold"
                  viewClassName="checkout:ctaButton"
                  onPress={() => share(record.referralLink!)}
                  containerStyle={styles.button}
                  testIdButton="btnShareReferral"
                />
              )}
            </View>
            <ReferralHistory
              referrals={record?.referralTransactions?.referralTransactionsDetail ?? []}
              total={record?.totalIncentiveAmount ?? ''}
            />
          </>
        }
      />
    </AccountPage>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  card: {
    marginHorizontal: layout.screenPadding,
    padding: 24,
    gap: 12,
    alignItems: 'center',
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  centred: { textAlign: 'center' },
  text: { textAlign: 'center', color: colors.gray },
  button: { alignSelf: 'stretch', marginTop: 8 },
}));
