import { ScrollView, View } from 'react-native';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { RatingForm } from '../ratings/RatingForm';
import { useDeliveryRating } from '../ratings/useDeliveryRating';

interface Params {
  selectedRating: number;
  order: string;
  parcel: string;
}

/** Asks for the shopper's opinion about a delivery. */
export function DeliveryNPSScreen() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { selectedRating, order = '', parcel } = useParams<Params>();
  const rating = useDeliveryRating({ order, parcel }, parcel && 'ORDER_DELIVERY', selectedRating);
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar
        title={t(parcel ? 'myAccount:rateDelivery' : 'checkOut:rateOrder')}
        displayBackArrow
        onBackPress={goBack}
      />
      <ScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        <RatingForm rating={rating} onDone={goBack} />
      </ScrollView>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({ screen: { flex: 1, backgroundColor: colors.white } }));
