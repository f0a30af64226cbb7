import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { DeliveryMode } from '../models/deliveryChoice';

const LOOKS = {
  home: { title: 'checkOut:homeDelivery', icon: 'delivery' },
  store: { title: 'checkOut:clickAndCollect', icon: 'click-collect' },
  point: { title: 'checkOut:collectionPoint', icon: 'marker' },
} as const satisfies Record<DeliveryMode, { title: TextKey; icon: string }>;

interface Props {
  modes: readonly DeliveryMode[];
  chosen: DeliveryMode;
  /** What each costs, in a word or two. */
  notes?: Partial<Record<DeliveryMode, string>>;
  onChoose: (mode: DeliveryMode) => void;
}

/** The ways to receive an order, side by side. */
export function DeliveryModes({ modes, chosen, notes = {}, onChoose }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row} role="radiogroup" aria-label={t('checkOut:howToReceive')}>
      {modes.map((mode) => {
        const { title, icon } = LOOKS[mode];
        const isChosen = mode === chosen;
        return (
          <Touchable
            key={mode}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(mode)}
            style={[styles.card, isChosen && styles.chosen]}
            testID={`mode-${mode}`}
          >
            <FontIcon
              name={icon}
              size={26}
              color={isChosen ? theme.colors.primaryColor : theme.colors.gray}
            />
            <Text textType="bold" numberOfLines={2} style={styles.title}>
              {t(title)}
            </Text>
            {notes[mode] && (
              <Text type="small" numberOfLines={2} style={styles.note}>
                {notes[mode]}
              </Text>
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', gap: 8 },
  card: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.silver,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.primaryColor, borderWidth: 2, paddingVertical: 11, paddingHorizontal: 5 },
  title: { textAlign: 'center' },
  note: { textAlign: 'center', color: colors.emerald },
}));
