import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { RadioButton } from '@/components/form/RadioButton';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { ColorUtils } from '@/theme/ColorUtils';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import { theme } from '@/theme/theme';
import type { DeliveryMode } from '../models/deliveryChoice';

export interface DeliveryOption {
  mode: DeliveryMode;
  /** What it costs, in words. */
  price: string;
  isFree: boolean;
}

const LOOKS: Record<DeliveryMode, { icon: string; title: TextKey; message: TextKey }> = {
  home: { icon: 'home', title: 'checkOut:homeDelivery', message: 'checkOut:homeDeliveryMessage' },
  store: {
    icon: 'click-collect',
    title: 'checkOut:clickAndCollect',
    message: 'checkOut:collectOrderMessage',
  },
  point: { icon: 'marker', title: 'fodel:pickUpPoints', message: 'checkOut:pickUpOrderFromLocation' },
};

interface Props {
  options: readonly DeliveryOption[];
  mode: DeliveryMode;
  /** Cards beside each other, or rows with more words. */
  areCards: boolean;
  onPress: (mode: DeliveryMode) => void;
}

/** The ways in which an order can come. */
export function DeliveryOptions({ options, mode, areCards, onPress }: Props) {
  const { t } = useTranslation();
  const Option = areCards ? OptionCard : OptionRow;
  return (
    <View
      role="radiogroup"
      aria-label={t('checkOut:selectShippingMethod')}
      style={areCards ? styles.cards : styles.rows}
    >
      {options.map((option) => (
        <Option
          key={option.mode}
          option={option}
          isChosen={option.mode === mode}
          onPress={() => onPress(option.mode)}
        />
      ))}
    </View>
  );
}

interface OptionProps {
  option: DeliveryOption;
  isChosen: boolean;
  onPress: () => void;
}

const choiceOf = ({ option, isChosen, onPress }: OptionProps) => ({
  role: 'radio' as const,
  'aria-checked': isChosen,
  onPress,
  testID: `delivery-${option.mode}`,
});

function OptionCard(props: OptionProps) {
  const { t } = useTranslation();
  const { option, isChosen } = props;
  const { icon, title } = LOOKS[option.mode];
  const colour = isChosen ? legible(ColorUtils.getPrimaryColor()) : theme.colors.gray;
  return (
    <Touchable {...choiceOf(props)} style={[styles.card, isChosen && styles.chosenCard]}>
      <FontIcon name={icon} size={26} color={colour} />
      <Text type="small" textType="bold" style={styles.centred}>
        {t(title)}
      </Text>
      <Text type="smaller" style={[styles.centred, option.isFree ? styles.free : styles.quiet]}>
        {option.price}
      </Text>
    </Touchable>
  );
}

function OptionRow(props: OptionProps) {
  const { t } = useTranslation();
  const { option, isChosen } = props;
  const { title, message } = LOOKS[option.mode];
  return (
    <Touchable {...choiceOf(props)} style={[styles.row, isChosen && styles.chosenRow]}>
      <RadioButton
        selected={isChosen}
        viewClassName="checkout:radioButtonBorder"
        textClassName="checkout:radioButton"
      />
      <View style={styles.words}>
        <Text textType="bold">{t(title)}</Text>
        <Text type="small" style={styles.quiet}>
          {t(message)}
        </Text>
      </View>
      <Text type="small" textType="bold" style={option.isFree ? styles.free : undefined}>
        {option.price}
      </Text>
    </Touchable>
  );
}

const styles = createStyles(({ colors }) => ({
  cards: { flexDirection: 'row', gap: 8 },
  rows: { gap: 8 },
  card: {
    flex: 1,
    alignItems: 'center',
    gap: 6,
    paddingVertical: 14,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.silver,
    backgroundColor: colors.white,
  },
  chosenCard: { borderWidth: 2, borderColor: colors.primaryColor, paddingVertical: 13, paddingHorizontal: 5 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.silver,
    backgroundColor: colors.white,
  },
  chosenRow: { borderWidth: 2, borderColor: colors.primaryColor, padding: 13 },
  words: { flex: 1, gap: 2 },
  centred: { textAlign: 'center' },
  quiet: { color: colors.gray },
  free: { color: colors.emerald },
}));
