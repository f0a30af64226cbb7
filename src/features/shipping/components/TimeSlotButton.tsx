import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

interface Props {
  time: string;
  isSelected: boolean;
  onPress: () => void;
  testID?: string;
}

export const TimeSlotButton = ({ time, isSelected, onPress, testID }: Props) => (
  <Touchable
    role="radio"
    aria-checked={isSelected}
    onPress={onPress}
    style={[styles.button, isSelected && styles.chosen]}
    testID={testID}
  >
    <Text textType={isSelected ? 'bold' : 'normal'} style={isSelected && styles.chosenTime}>
      {`\u2066${time}\u2069`}
    </Text>
  </Touchable>
);

const styles = createStyles(({ colors, form }) => ({
  button: {
    ...form.choice,
    width: '48.5%',
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: form.chosen,
  chosenTime: { color: colors.aquaTwo },
}));
