import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import type { LookItem } from './LookList';

interface Props {
  colours: LookItem['colours'];
  isBusy: boolean;
  onPress: (code: string) => void;
}

/** Other colours of a piece. */
export function PieceColours({ colours, isBusy, onPress }: Props) {
  if (colours.length === 0) return null;
  return (
    <View style={styles.colours}>
      {colours.map(({ code, name, picture }) => (
        <Touchable
          key={code}
          hitSlop={4}
          aria-label={name}
          disabled={isBusy}
          onPress={() => onPress(code)}
          testID={`pieceColour_${code}`}
        >
          <Picture source={picture} style={styles.colour} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  colours: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginVertical: 6 },
  colour: { width: 28, height: 28, borderRadius: 14, backgroundColor: colors.whiteSmoke },
}));
