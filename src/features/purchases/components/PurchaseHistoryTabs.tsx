import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  isOnline: boolean;
  onChange: (isOnline: boolean) => void;
}

/** Purchases with the app, and those in stores. */
export function PurchaseHistoryTabs({ isOnline, onChange }: Props) {
  const { t } = useTranslation();
  const tab = (title: string, isSelected: boolean, value: boolean, testID: string) => (
    <Touchable
      role="tab"
      aria-selected={isSelected}
      onPress={() => onChange(value)}
      style={[styles.tab, isSelected && styles.selected]}
      testID={testID}
    >
      <Text textType={isSelected ? 'bold' : 'medium'} style={!isSelected && styles.quiet}>
        {title}
      </Text>
    </Touchable>
  );
  return (
    <View role="tablist" style={styles.tabs}>
      {tab(t('myAccount:online'), isOnline, true, 'onlineTab')}
      {tab(t('myAccount:instore'), !isOnline, false, 'inStoreTab')}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  tabs: { flexDirection: 'row', backgroundColor: colors.white },
  tab: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 12,
    borderBottomWidth: 2,
    borderColor: colors.veryLightGray,
  },
  selected: { borderColor: colors.jaguar },
  quiet: { color: colors.gray },
}));
