import { View } from 'react-native';
import { ToggleSwitch } from '@/components/form/ToggleSwitch';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  isToggled: boolean;
  onPress: () => void;
}

export function LeaveAtDoorStepView({ isToggled, onPress }: Props) {
  const { t } = useTranslation();
  const title = t('checkOut:leaveAtMyDoor');
  return (
    <View style={styles.row}>
      <Picture source={Images.leaveAtDoorstep} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <Text textType="bold">{title}</Text>
        <Text type="small" numberOfLines={2} isQuiet>
          {t('checkOut:leaveAtMyDoorDescription')}
        </Text>
      </View>
      <ToggleSwitch value={isToggled} onToggle={onPress} aria-label={title} testID="swtLeaveAtDoor" />
    </View>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 36, height: 36 },
  words: { flex: 1, gap: 2 },
}));
