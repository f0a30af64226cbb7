import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { OnwardSign } from '@/components/list/OnwardSign';
import { Text } from '@/components/text/Text';
import { roomFor } from '@/components/text/textDesign';
import { createStyles } from '@/theme/createStyles';

interface Props {
  title: string;
  balance: string;
  note?: string;
  /** Content in front of the arrow. */
  children?: ReactNode;
  onPress: () => void;
  testID: string;
}

/** Balance on the account page; opens its details. */
export const BalanceCard = ({ title, balance, note, children, onPress, testID }: Props) => (
  <Touchable onPress={onPress} style={styles.card} testID={testID}>
    <View style={styles.fill}>
      <Text type="small" isQuiet>
        {title}
      </Text>
      <Text type="large" textType="bold" testID="txtBalance">
        {balance}
      </Text>
      {note && (
        <Text type="small" isQuiet>
          {note}
        </Text>
      )}
    </View>
    {children}
    <OnwardSign />
  </Touchable>
);

const styles = createStyles(({ card, layout }) => ({
  card: {
    ...card,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: layout.screenPadding,
  },
  // With large letters the amount has a line of its own.
  fill: { flex: 1, minWidth: roomFor(120), gap: 2 },
}));
