import { TouchableWrapper } from '@/components/button/TouchableWrapper';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  /** "View look - عرض الإطلالة": the English words first. */
  title: string;
  onPress: () => void;
}

const iconOf = (title: string) => {
  const isLook = title.includes(I18nService.t('discovery:viewLook'));
  const isCollection = title.includes(I18nService.t('discovery:viewCollection'));
  return isLook && !isCollection ? Images.viewLook : Images.viewCollection;
};

/** Over the pictures: the way to what completes the look. Only titles in both languages ask for it. */
export function LookButton({ title, onPress }: Props) {
  const [english, arabic] = title.split('-');
  if (!arabic) return null;
  return (
    <TouchableWrapper onPress={onPress} hitSlop={4} style={styles.pill} testID="btnViewLook">
      <Picture source={iconOf(title)} resizeMode="contain" style={styles.icon} />
      <Text>{(I18nService.isRTL ? arabic : english).trim()}</Text>
    </TouchableWrapper>
  );
}

const styles = createStyles(({ colors }) => ({
  pill: {
    position: 'absolute',
    bottom: 12,
    end: 8,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 30,
    backgroundColor: colors.white,
  },
  icon: { width: 24, height: 24 },
}));
