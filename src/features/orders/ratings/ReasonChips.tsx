/*
 * Draws a heading and a wrapping row of pills, one for each reason. It keeps no state: a press
 * hands the reason to the caller, who passes the choice back in as `selected`.
 */
import { View } from 'react-native';
import { Pill } from '@/components/button/Pill';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import type { RatingReason } from './RatingRange';

interface Props {
  title: string;
  reasons: readonly RatingReason[];
  /**
   * Compared by identity, so it must be one of the objects in `reasons`, not an equal copy.
   */
  selected?: RatingReason;
  onPress: (reason: RatingReason) => void;
}

export const ReasonChips = ({ title, reasons, selected, onPress }: Props) => (
  <View style={styles.group}>
    <Text role="heading" type="medium" textType="bold">
      {title}
    </Text>
    <View style={styles.chips}>
      {reasons.map((reason) => (
        <Pill
          key={`${reason.id}/${reason.code}`}
          title={reason.name}
          isActive={reason === selected}
          onPress={() => onPress(reason)}
          testID={`reason_${reason.code}`}
        />
      ))}
    </View>
  </View>
);

const styles = createStyles(() => ({
  group: { gap: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
}));
