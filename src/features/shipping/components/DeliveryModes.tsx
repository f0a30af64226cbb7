import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { RadioButton } from '@/components/form/RadioButton';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { inFrame } from '@/components/text/textDesign';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { type DeliveryMode, MODE_TITLES } from '../models/deliveryChoice';

const TABS = {
  home: {
    message: 'checkOut:homeDeliveryMessage',
    icon: 'home',
    testID: 'btnTabHomeDelivery',
  },
  store: {
    message: 'checkOut:collectOrderMessage',
    icon: 'click-collect',
    testID: 'btnTabClickAndCollect',
  },
  point: {
    message: 'checkOut:pickUpOrderFromLocation',
    icon: 'marker',
    testID: 'btnTabFodel',
  },
} as const satisfies Record<DeliveryMode, { message: TextKey; icon: string; testID: string }>;

interface Props {
  modes: readonly DeliveryMode[];
  chosenMode: DeliveryMode;
  /** Price of each way, in a word or two. */
  notes?: Partial<Record<DeliveryMode, string>>;
  /** Draws the ways below each other, with more text. */
  asRows?: boolean;
  onChoose: (mode: DeliveryMode) => void;
}

export function DeliveryModes({ modes, chosenMode, notes = {}, asRows = false, onChoose }: Props) {
  const { t } = useTranslation();
  const colour = theme.colors.aquaTwo;
  return (
    <View
      style={asRows ? styles.rows : styles.cards}
      role="radiogroup"
      aria-label={t('checkOut:howToReceive')}
    >
      {modes.map((mode) => {
        const { message, icon, testID } = TABS[mode];
        const title = MODE_TITLES[mode];
        const isChosen = mode === chosenMode;
        const price = notes[mode];
        return (
          <Touchable
            key={mode}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(mode)}
            style={[asRows ? styles.row : styles.card, isChosen && styles.chosenMode]}
            testID={testID}
          >
            {asRows ? (
              <>
                <RadioButton selected={isChosen} />
                <View style={styles.words}>
                  <Text textType="bold">{t(title)}</Text>
                  <Text type="small" isQuiet>
                    {t(message)}
                  </Text>
                </View>
              </>
            ) : (
              <>
                <FontIcon name={icon} size={26} color={isChosen ? colour : theme.colors.gray} />
                <Text type="small" textType="bold" {...inFrame} style={styles.title}>
                  {t(title)}
                </Text>
              </>
            )}
            {price && (
              <Text type="smaller" {...inFrame} style={styles.note}>
                {price}
              </Text>
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = createStyles(({ colors, form }) => ({
  cards: { flexDirection: 'row', gap: 8 },
  rows: { gap: 8 },
  card: {
    ...form.choice,
    flex: 1,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 6,
  },
  row: {
    ...form.choice,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
  },
  chosenMode: form.chosen,
  words: { flex: 1, gap: 2 },
  title: { textAlign: 'center' },
  note: { textAlign: 'center', color: colors.emerald },
}));
