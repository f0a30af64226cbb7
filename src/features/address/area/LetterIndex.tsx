import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import type { LetterSection } from './letterSections';

interface Props {
  sectionData: LetterSection<unknown>[];
  onPressLetter: (index: number) => void;
}

export const LetterIndex = ({ sectionData, onPressLetter }: Props) => (
  <View style={styles.column} pointerEvents="box-none">
    {sectionData.map(({ title, index }) => (
      <Touchable key={title} onPress={() => onPressLetter(index)} hitSlop={{ left: 10, right: 4 }}>
        <Text style={styles.letter}>{title}</Text>
      </Touchable>
    ))}
  </View>
);

const styles = createStyles(({ colors }) => ({
  column: {
    position: 'absolute',
    end: 0,
    top: 0,
    bottom: 0,
    width: 20,
    justifyContent: 'center',
    gap: 3,
  },
  letter: { textAlign: 'center', color: colors.gray, fontSize: PlatformUtils.isAndroid() ? 12 : 14 },
}));
