import { View } from 'react-native';
import { useTokenDesign } from '@/components/base/useTokenDesign';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import type { StoreStock } from '@/features/product/models/StoreStock';
import { useTranslation } from '@/i18n/useTranslation';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import type { Finding } from '../findInStoreCore';
import { stockColor } from '../stockColor';
import { AddressLabel } from './AddressLabel';
import { BackButton } from './PanelHeader';
import { StoreNotFoundView } from './StoreNotFoundView';

interface Props {
  card: NonNullable<Finding['card']>;
  label?: string;
  onBackPress: () => void;
  onRetry: () => void;
  onDirectionsPress: (store: StoreStock) => void;
}

/** A store with its stock, opening hours and directions. */
export function StoreCard({ card, label, onBackPress, onRetry, onDirectionsPress }: Props) {
  const { t } = useTranslation();
  const isTokenDesign = useTokenDesign();
  const { store, isFirst, hasFailed } = card;
  return (
    <ScrollView contentContainerStyle={styles.card} testID="storeCard">
      <BackButton onPress={onBackPress} />
      {hasFailed ? (
        <StoreNotFoundView
          title={t('discovery:storesNotFound')}
          subTitle={t('discovery:UnableFindStores')}
          onRetry={onRetry}
        />
      ) : (
        <>
          <View>
            <AddressLabel text={isFirst ? label : undefined} testID="addressTypeTestId" />
            <Text type="large" textType="bold" role="heading" testID="storeNameTestId">
              {store.name}
            </Text>
            {store.distance !== '' && (
              <Text type="small" isQuiet testID="distanceTestId">
                {store.distance}
              </Text>
            )}
          </View>
          <View style={styles.part}>
            <Text textType="medium">{t('discovery:availability')}</Text>
            <Text style={{ color: stockColor(store.statusCode, isTokenDesign) }} testID="availabilityTestId">
              {store.status}
            </Text>
          </View>
          <View style={styles.part}>
            <Text textType="medium">{t('checkOut:workingHours')}</Text>
            <Text testID="workingHoursTestId">{store.hours}</Text>
          </View>
          <Button
            textType="bold"
            title={t('checkOut:getDirections')}
            onPress={() => onDirectionsPress(store)}
            testIdButton="btnDirections"
          />
        </>
      )}
    </ScrollView>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  card: { gap: 12, paddingHorizontal: layout.screenPadding, paddingBottom: 24 },
  part: { gap: 4, paddingTop: 12, borderTopWidth: 1, borderColor: colors.silver },
}));
