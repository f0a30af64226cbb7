import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

interface Props {
  title: string;
  text?: string;
  children: ReactNode;
}

/** A step that the shopper can take on a page of the programme. */
export const TitledCard = ({ title, text, children }: Props) => (
  <View style={styles.card}>
    <Text role="heading" type="medium" textType="bold">
      {title}
    </Text>
    {text && <Text isQuiet>{text}</Text>}
    {children}
  </View>
);

const styles = createStyles(({ card }) => ({
  card: { ...card, gap: 12 },
}));
