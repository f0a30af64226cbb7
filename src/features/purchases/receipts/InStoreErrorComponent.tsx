import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import type { Picture as PictureFile } from '@/theme/images/Picture';

interface Props {
  titleText?: string;
  image?: PictureFile;
  subTextLine1: string;
  subTextLine2: string;
  action?: { title: string; onPress: () => void };
  testID?: string;
}

/** Why there is nothing to show of the stores. */
export const InStoreErrorComponent = ({
  titleText,
  image,
  subTextLine1,
  subTextLine2,
  action,
  testID,
}: Props) => (
  <View style={styles.middle} testID={testID}>
    {titleText && (
      <Text role="heading" type="medium" textType="bold" style={styles.text}>
        {titleText}
      </Text>
    )}
    <Picture source={image} resizeMode="contain" style={styles.picture} />
    <Text style={styles.text}>{`${subTextLine1}\n${subTextLine2}`}</Text>
    {action && (
      <Button
        title={action.title}
        textType="bold"
        viewClassName="checkout:ctaButton"
        onPress={action.onPress}
        containerStyle={styles.button}
        testIdButton="btnInStoreAction"
      />
    )}
  </View>
);

const styles = createStyles(() => ({
  middle: { flex: 1, alignItems: 'center', gap: 20, paddingVertical: 32, paddingHorizontal: 32 },
  picture: { width: 180, height: 180 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
}));
