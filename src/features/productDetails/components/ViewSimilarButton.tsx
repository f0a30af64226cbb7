import { TouchableWrapper } from '@/components/button/TouchableWrapper';
import { Text } from '@/components/text/Text';
import { MAX_SCALE_IN_FRAME } from '@/components/text/textLook';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** Leads to products like this one. */
export function ViewSimilarButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <TouchableWrapper onPress={onPress} hitSlop={8} style={styles.chip} testID="btnViewSimilar">
      <Picture source={Images.viewSimilar} resizeMode="contain" style={styles.icon} />
      <Text type="increasedRegular" maxFontSizeMultiplier={MAX_SCALE_IN_FRAME}>
        {t('discovery:viewSimilar')}
      </Text>
    </TouchableWrapper>
  );
}

const styles = createStyles(({ colors }) => ({
  chip: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: colors.white,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.08,
    shadowRadius: 10,
    elevation: 4,
  },
  icon: { width: 16, height: 16 },
}));
