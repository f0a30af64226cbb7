import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { useTokenDesign } from '../base/useTokenDesign';
import { Text } from '../text/Text';
import TokenText from '../text/TokenText';
import { tokenTitle } from '../text/tokenTitle';

interface Props {
  text?: string;
  testId?: string;
}

export function EmptyStateView({ text, testId }: Props) {
  const isTokenDesign = useTokenDesign();
  const Words = isTokenDesign ? TokenText : Text;
  return (
    <View style={styles.middle}>
      <Words style={[isTokenDesign && tokenTitle('m'), styles.text]} testID={testId}>
        {text}
      </Words>
    </View>
  );
}

const styles = createStyles(() => ({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { textAlign: 'center' },
}));
