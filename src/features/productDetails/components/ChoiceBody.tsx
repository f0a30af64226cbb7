import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ErrorText } from '@/components/text/ErrorText';
import { Text } from '@/components/text/Text';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import type { GalleryPage } from './gallery/galleryPages';
import { SheetPictures } from './SheetPictures';

interface Props {
  pictures: readonly GalleryPage[];
  isSquare?: boolean;
  name: string;
  price: ReactNode;
  /** The choices. */
  children: ReactNode;
  error?: string;
  action: { title: string; isBusy: boolean; onPress: () => void; testID: string; testIdTitle?: string };
}

/** A product in a sheet: picture, choices and button. */
export const ChoiceBody = ({ pictures, isSquare, name, price, children, error, action }: Props) => (
  <View style={styles.content}>
    <ScrollView style={styles.middle} contentContainerStyle={styles.choices}>
      <SheetPictures pages={pictures} isSquare={isSquare} name={name} />
      <View style={styles.texts}>
        <Text numberOfLines={2}>{name}</Text>
        {price}
      </View>
      {children}
    </ScrollView>
    <ErrorText textType="bold" style={styles.error}>
      {error}
    </ErrorText>
    <Button
      title={action.title}
      isBusy={action.isBusy}
      onPress={action.onPress}
      testIdButton={action.testID}
      testIdTitle={action.testIdTitle}
    />
  </View>
);

const styles = createStyles(({ colors, layout }) => ({
  content: { flexShrink: 1, paddingHorizontal: layout.screenPadding, paddingVertical: 12, gap: 16 },
  // The middle shrinks on low screens, so that the button stays in reach.
  middle: { flexGrow: 0, flexShrink: 1, marginHorizontal: -layout.screenPadding },
  choices: { gap: 20, paddingHorizontal: layout.screenPadding },
  texts: { gap: 4 },
  error: { color: colors.errorRed },
}));
