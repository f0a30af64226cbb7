import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

const backColor = (): string =>
  ConfigHelper.isConceptDovrin() ? theme.colors.purple : theme.colors.primaryColor;

/** Leads back to the view before. */
export function BackButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const color = backColor();
  return (
    <Touchable onPress={onPress} style={styles.back} testID="btnPanelBack">
      <FontIcon name="chevron-back" size={16} color={color} />
      <Text textType="bold" style={{ color }}>
        {t('fodel:back')}
      </Text>
    </Touchable>
  );
}

interface Props {
  title: string;
  onBackPress?: () => void;
  /** The button at the end, such as for choosing a region. */
  action?: { title: string; onPress: () => void };
}

/** Title of the panel, between its buttons. */
export function PanelHeader({ title, onBackPress, action }: Props) {
  return (
    <View style={styles.bar}>
      {onBackPress && <BackButton onPress={onBackPress} />}
      <Text type="large" textType="bold" role="heading" style={styles.title} testID="storeHeader">
        {title}
      </Text>
      {action && (
        <Touchable onPress={action.onPress} style={styles.back} testID="btnOtherRegion">
          <Text textType="bold" style={{ color: backColor() }}>
            {action.title}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = createStyles(({ layout }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: layout.screenPadding,
  },
  back: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  title: { flex: 1 },
}));
