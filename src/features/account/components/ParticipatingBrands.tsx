import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** The shops that one account and one membership serve. */
export function ParticipatingBrands() {
  const { t } = useTranslation();
  return (
    <View style={styles.strip} testID="viwParticipatingBrands">
      <Text type="small" style={styles.text} testID="txtParticipatingBrands">
        {t('myAccount:participatingBrands')}
      </Text>
      <Picture
        source={I18nService.select({ ltr: Images.participatingBrandsEN, rtl: Images.participatingBrandsAR })}
        resizeMode="contain"
        testID="imgParticipatingBrands"
        style={styles.picture}
      />
    </View>
  );
}

const styles = createStyles(({ viewport }) => ({
  strip: { alignItems: 'center', gap: 12, paddingVertical: 16 },
  text: { maxWidth: 300, textAlign: 'center' },
  picture: { width: viewport.width - 68, height: Images.participatingBrandsEN.height },
}));
