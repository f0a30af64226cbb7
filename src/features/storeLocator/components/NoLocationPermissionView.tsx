import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** Asks for the position where a screen has none to begin with. */
export function NoLocationPermissionView({ onAllowLocationPress }: { onAllowLocationPress: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.view}>
      <Picture
        source={Images.noLocationAccess}
        resizeMode="contain"
        style={styles.picture}
        testID="imgNoLocationAccess"
      />
      <Text role="heading" type="large" textType="bold" style={styles.centred}>
        {t('fodel:findPickupPointsNearYou')}
      </Text>
      <Text style={styles.centred}>{t('fodel:allowLocationPhone')}</Text>
      <Button
        title={t('fodel:allowLocationAccess')}
        onPress={onAllowLocationPress}
        containerStyle={styles.button}
        testIdTitle="txtAllowLocation"
        testIdButton="btnAllowLocation"
      />
    </View>
  );
}

const styles = createStyles(() => ({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 12 },
  picture: { width: 240, height: 240 },
  centred: { textAlign: 'center' },
  button: { marginTop: 12, alignSelf: 'stretch' },
}));
