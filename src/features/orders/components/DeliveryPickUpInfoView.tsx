import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { openDirections } from '@/navigation/openDirections';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { PickUpPlace } from '../models/Order';

/** Where an order waits, and the way there. */
export function DeliveryPickUpInfoView({ place }: { place: PickUpPlace }) {
  const { t } = useTranslation();
  const { name, formattedAddress, workingHours, latitude, longitude } = place;
  return (
    <View style={styles.place} testID="pickUpPlace">
      <FontIcon name="marker-selected" size={22} color={theme.colors.gray} />
      <View style={styles.words}>
        <Text textType="bold">{name}</Text>
        <Text type="small" style={styles.quiet}>
          {formattedAddress}
        </Text>
        {workingHours && (
          <Text type="small" style={styles.quiet}>
            {workingHours}
          </Text>
        )}
        {latitude !== undefined && longitude !== undefined && (
          <Button
            type="link"
            title={t('checkOut:getDirections')}
            textClassName="checkout:ctaText"
            containerStyle={styles.link}
            onPress={() => openDirections({ latitude, longitude })}
            testIdButton="btnDirections"
          />
        )}
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  place: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 3 },
  quiet: { color: colors.gray },
  link: { alignSelf: 'flex-start', marginTop: 4 },
}));
