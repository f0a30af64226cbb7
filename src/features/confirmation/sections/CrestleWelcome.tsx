import { useEffect } from 'react';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { isCrestleMember } from '@/features/account/isCrestleMember';
import { isMembership } from '@/features/cart/models/entrySections';
import { AuthService } from '@/features/session/services/AuthService';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { rememberShopperNow } from '@/store/shopperNow';
import { untilDone } from '@/store/untilDone';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import type { Confirmation } from '../Confirmation';

export const hasCrestle = ({ order }: Confirmation): boolean => order.entries.some(isMembership);

/** Confirms the paid membership, with its advantages for later orders. */
export function CrestleWelcome() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Otherwise the shopper would be invited to buy it again.
  useEffect(() => {
    const hasShopperChanged = rememberShopperNow();
    const load = async () => {
      const profile = await AuthService.reloadProfile();
      if (!isCrestleMember(profile?.crestleEndDate)) throw new Error('The profile lacks it');
    };
    untilDone('Reading the paid membership', load, () => !hasShopperChanged());
  }, []);
  return (
    <Card
      title={t('checkOut:crestleThanks')}
      action={<Picture source={Images.crestleLogo} resizeMode="contain" style={styles.logo} />}
      testID="crestleDelivery"
    >
      <Text>{t('checkOut:crestleDeliveryMsg')}</Text>
      <Button
        type="link"
        title={`${t('checkOut:crestleKnowMore')} ${t('checkOut:crestleHere')}`}
        containerStyle={styles.link}
        onPress={() => navigation.navigate('crestleLanding')}
        testIdButton="btnAboutCrestle"
      />
    </Card>
  );
}

const styles = createStyles(() => ({
  logo: { width: 84, height: 24 },
  link: { alignSelf: 'flex-start', marginStart: -4 },
}));
