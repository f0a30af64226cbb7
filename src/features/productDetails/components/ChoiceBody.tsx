import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';

interface Props {
  pictures: readonly string[];
  name: string;
  price: ReactNode;
  /** What is to be settled. */
  children: ReactNode;
  action: { title: string; isBusy: boolean; onPress: () => void; testID: string; testIdTitle?: string };
}

/** A product in a sheet of its own: how it looks, what there is to choose, and the way on. */
export const ChoiceBody = ({ pictures, name, price, children, action }: Props) => (
  <View style={styles.content}>
    <ScrollView style={styles.middle} contentContainerStyle={styles.choices}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.pictures}
      >
        {pictures.map((url) => (
          <Picture key={url} source={url} resizeMode="cover" style={styles.picture} testID="imgProduct" />
        ))}
      </ScrollView>
      <View style={styles.texts}>
        <Text numberOfLines={2}>{name}</Text>
        {price}
      </View>
      {children}
    </ScrollView>
    <Button
      title={action.title}
      viewClassName="checkout:ctaButton"
      isBusy={action.isBusy}
      onPress={action.onPress}
      testIdButton={action.testID}
      testIdTitle={action.testIdTitle}
    />
  </View>
);

const styles = createStyles(({ colors, layout, viewport }) => ({
  content: { flexShrink: 1, paddingHorizontal: layout.screenPadding, paddingVertical: 12, gap: 16 },
  // On a low screen the button stays in reach.
  middle: { flexGrow: 0, flexShrink: 1, marginHorizontal: -layout.screenPadding },
  choices: { gap: 20, paddingHorizontal: layout.screenPadding },
  // From edge to edge of the sheet, two side by side.
  strip: { flexGrow: 0, marginHorizontal: -layout.screenPadding },
  pictures: { gap: 8, paddingHorizontal: layout.screenPadding },
  picture: {
    width: viewport.width * 0.36,
    height: viewport.width * 0.48,
    borderRadius: 6,
    backgroundColor: colors.whiteSmoke,
  },
  texts: { gap: 4 },
}));
