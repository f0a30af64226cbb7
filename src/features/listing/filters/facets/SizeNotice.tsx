import { View } from 'react-native';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/** Says that sizes were chosen along with the pressed one. */
export function SizeNotice() {
  const { t } = useTranslation();
  return (
    <View style={styles.notice} role="status">
      <FontIcon name="icon-info" size={14} />
      <Text type="small" style={styles.text}>
        {t('discovery:unDoText')}
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  notice: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: layout.screenPadding,
    borderBottomWidth: 1,
    borderColor: colors.lightGray,
  },
  text: { flex: 1 },
}));
