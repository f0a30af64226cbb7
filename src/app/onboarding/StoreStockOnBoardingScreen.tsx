import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { FactRow } from './FactRow';
import { OnBoardingPage } from './OnBoardingPage';
import { useFinish } from './useFinish';

/** Tells shoppers that the app shows the stores' stock. */
export function StoreStockOnBoardingScreen() {
  const { t } = useTranslation();
  const { isBusy, finish } = useFinish('storeStockOnBoardingScreen');
  return (
    <OnBoardingPage
      picture={<Picture source={Images.inStoreEmpty} resizeMode="contain" style={styles.picture} />}
      title={t('onBoarding:storeStockTitle')}
      text={t('onBoarding:storeStockText')}
      action={t('onBoarding:gotIt')}
      onAction={() => finish()}
      isBusy={isBusy}
    >
      <View style={styles.facts}>
        <FactRow icon={Images.storeLocation} text={t('onBoarding:storeStockNear')} />
        <FactRow icon={Images.clickAndCollect} text={t('onBoarding:storeStockCollect')} />
        <FactRow icon={Images.scannerIcon} text={t('onBoarding:storeStockScan')} />
      </View>
    </OnBoardingPage>
  );
}

const styles = createStyles(() => ({
  picture: { width: 220, height: 220, alignSelf: 'center' },
  facts: { marginTop: 24 },
}));
