import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { Text } from './Text';

/** Marks something new. */
export function NewFlag() {
  const { t } = useTranslation();
  return (
    <View style={styles.flag} testID="newFlag">
      <Text type="smaller" textType="bold" style={styles.text}>
        {t('common:new')}
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  flag: { borderRadius: 4, paddingHorizontal: 6, paddingVertical: 1, backgroundColor: colors.errorRed },
  text: { color: colors.white },
}));
