import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { FontIcon } from '../text/FontIcon';

/** Marks a colour or size with fast delivery. */
export function FastMark() {
  const { t } = useTranslation();
  return (
    <View aria-label={t('discovery:fastDelivery')} style={styles.mark} testID="fastMark">
      <FontIcon name="delivery" size={11} color={theme.colors.white} />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  mark: {
    position: 'absolute',
    top: -6,
    end: -6,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: colors.green,
  },
}));
