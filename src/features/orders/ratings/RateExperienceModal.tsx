/*
 * Shows a bottom sheet with the parcel's pictures and a scale of scores, and passes the chosen
 * score on to the rating page. It sends nothing itself and has no state: the owner opens it by
 * giving a delivery.
 */
import { View } from 'react-native';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { Thumbnails } from '../components/Thumbnails';
import type { DeliveryToRate } from './RatingTypes';
import { ScoreScale } from './ScoreScale';

/**
 * The sheet is open as long as delivery is defined.
 */
interface Props {
  /** The parcel to rate. */
  delivery?: DeliveryToRate;
  /**
   * Has to clear delivery, or the sheet stays open over the rating page.
   */
  onClose: () => void;
}

/** Asks for a score. Then opens the page that asks for reasons. */
export function RateExperienceModal({ delivery, onClose }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  function openRatingPage(selectedRating: number): void {
    onClose();
    // Still the delivery of this render, even though onClose has just asked the owner to clear it.
    const { order, parcel } = delivery ?? {};
    navigation.push('deliveryNPSScreen', { selectedRating, order, parcel });
  }
  return (
    <BottomSheetModal
      isModalVisible={delivery !== undefined}
      onCloseModal={onClose}
      testID="rateSheet"
      content={
        <View style={styles.sheet}>
          <Thumbnails pictures={delivery?.pictures ?? []} limit={4} />
          <Text role="heading" type="medium" textType="bold">
            {t('myAccount:rateExperince')}
          </Text>
          <ScoreScale onPress={openRatingPage} />
        </View>
      }
    />
  );
}

const styles = createStyles(({ layout }) => ({
  sheet: { gap: 16, paddingVertical: 12, paddingHorizontal: layout.screenPadding },
}));
