import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { PickUpTime } from '@/features/storeLocator/components/PickUpRows';
import { useTranslation } from '@/i18n/useTranslation';
import { openDirections } from '@/navigation/openDirections';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { isPlace } from '@/utils/distance';
import type { Order } from '../models/Order';
import { pickUpTimeText } from '../models/shipmentsOfOrder';

/** The pickup store with directions, and the chosen time. */
export function PickUpPlaceView({ order }: { order: Order }) {
  const { t } = useTranslation();
  const { pickUpPlace } = order;
  if (!pickUpPlace) return null;
  const { name, formattedAddress, workingHours, pickupDirections } = pickUpPlace;
  return (
    <View style={styles.list} testID="pickUpPlace">
      <View style={styles.place}>
        <FontIcon name="marker-selected" size={22} color={theme.colors.gray} />
        <View style={styles.words}>
          <Text textType="bold">{name}</Text>
          <Text type="small" isQuiet>
            {formattedAddress}
          </Text>
          {workingHours && (
            <Text type="small" isQuiet>
              {workingHours}
            </Text>
          )}
          {isPlace(pickUpPlace) && (
            <Button
              type="link"
              title={t('checkOut:getDirections')}
              containerStyle={styles.link}
              onPress={() => openDirections(pickUpPlace)}
              testIdButton="btnDirections"
            />
          )}
        </View>
      </View>
      <PickUpTime text={pickUpTimeText(order)} directions={pickupDirections} />
    </View>
  );
}

const styles = createStyles(() => ({
  list: { gap: 12 },
  place: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 3 },
  link: { alignSelf: 'flex-start', marginTop: 4, paddingHorizontal: 0 },
}));
