import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { LinearGradient } from '@/components/image/LinearGradient';
import { EmptyState } from '@/components/state/EmptyState';
import { PictureNote } from '@/components/text/PictureNote';
import { Text } from '@/components/text/Text';
import { roomFor } from '@/components/text/textDesign';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { type ImageName, Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { priceText } from '@/utils/priceText';
import { OvantiPayWalletActivateModal } from '../activation/OvantiPayWalletActivateModal';
import { OvantiPaySelector } from '../state/OvantiPaySelector';

const ICONS: ImageName[] = [
  'ovantiRefundIcon',
  'ovantiCalendarIcon',
  'ovantiShoppingBagIcon',
  'ovantiCartIcon',
  'ovantiBlackIcon',
];

/** Advantages of the wallet, with the button to open one. */
export function OvantiPayWalletBenefitsScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const params = useParams<'ovantiPayWalletBenefits'>();
  const [isActivating, setActivating] = useState(false);
  const openWallet = () => navigation.navigate('ovantiPayWalletScreen');
  const wallet = useSelector(OvantiPaySelector.getOvantiPayBalance);
  const isOvantiPay = wallet?.isOvantiPay ?? params.isOvantiPay;
  const pendingAmount = wallet?.walletBalance ?? 0;
  const { loyalty } = useMembership();
  const phone = ConfigHelper.iPhoneFullImgLink();
  return (
    <ToolbarPage title={t('ovantiPayWallet:ovantiPay')} isGrey>
      {loyalty?.isAccountCreationInProgress ? (
        <EmptyState
          title={t('ovantiPayWallet:creationTitle')}
          text={t('ovantiPayWallet:delayText')}
          action={{
            title: t('myAccount:goBackToMyAccount'),
            onPress: () => navigation.navigate('myAccountStack', { screen: 'myAccount' }),
            testID: 'btnBackToAccount',
          }}
          testID="walletInCreation"
        />
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <LinearGradient colors={theme.colors.platinumTierGradient} towards="end" style={styles.head}>
              <View style={styles.words}>
                <Picture source={Images.ovantiIconNew} resizeMode="contain" style={styles.logo} />
                <Text type="medium" textType="bold" style={styles.ink}>
                  {t('ovantiPayWallet:benefitsDesc')}
                </Text>
                {pendingAmount > 0 && (
                  <Text style={styles.ink} testID="txtWaitingBalance">
                    {t('ovantiPayWallet:balanceWaits', { amount: priceText(pendingAmount) })}
                  </Text>
                )}
              </View>
              {phone !== '' && <Picture source={phone} style={styles.phone} />}
            </LinearGradient>
            <Text role="heading" type="medium" textType="bold">
              {t('ovantiPayWallet:whyLoveIt')}
            </Text>
            {ConfigHelper.getOvantiBenefitsDetail().map(({ title, description }, at) => (
              <PictureNote
                key={title}
                picture={Images[ICONS[at % ICONS.length]]}
                size={32}
                title={title}
                message={description}
                style={styles.benefit}
              />
            ))}
            <Button
              type="link"
              title={t('ovantiPayWallet:about')}
              onPress={() => navigation.navigate('ovantiPayLearn')}
              testIdButton="btnLearnWallet"
            />
          </ScrollView>
          <View style={styles.foot}>
            <Button
              title={t(isOvantiPay ? 'ovantiPayWallet:viewWallet' : 'ovantiPayWallet:activateCTA')}
              onPress={() => (isOvantiPay ? openWallet() : setActivating(true))}
              testIdButton="btnPromotionButton"
              testIdTitle="txtPromotionButton"
            />
          </View>
        </>
      )}
      {/* Stays open while the page beneath it changes with the new membership. */}
      <OvantiPayWalletActivateModal isVisible={isActivating} onDismiss={() => setActivating(false)} />
    </ToolbarPage>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  content: { gap: 16, padding: layout.screenPadding },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 20,
    borderRadius: 16,
  },
  // Large letters put the picture below.
  words: { flex: 1, minWidth: roomFor(100), gap: 20 },
  phone: { width: 132, height: 168, borderRadius: 12, overflow: 'hidden' },
  logo: { width: 36, height: 36 },
  ink: { color: colors.white },
  benefit: { padding: 14, borderRadius: 12, backgroundColor: colors.white },
  foot: { padding: layout.screenPadding, backgroundColor: colors.white },
}));
