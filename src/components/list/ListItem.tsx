/*
 * Draws a pressable row: an optional picture, the title with a line below it, then a flag, a value
 * and an arrow as asked for. The title takes all the free width, which pushes the rest to the end.
 * Row keeps no state, and other modules get it wrapped in withLatestHandlers.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { withLatestHandlers } from '../base/withLatestHandlers';
import { Touchable } from '../button/Touchable';
import { Image } from '../image/Image';
import { NewFlag } from '../text/NewFlag';
import { Text } from '../text/Text';
import type { TextWeight } from '../text/textLook';
import { OnwardSign } from './OnwardSign';

interface Props {
  title: string;
  /**
   * Cut to one line. An empty text is turned into false first, since React Native wants strings
   * inside a text component.
   */
  subTitle?: string;
  textType?: TextWeight;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Fitted whole into 24 by 24, so a wide picture leaves space above and below.
   */
  picture?: PictureSource;
  /** Stands at the end of the row. */
  value?: string;
  /** Shows the arrow of rows that open another page. */
  isOnward?: boolean;
  isNewFlag?: boolean;
  onPress?: () => void;
  testID?: string;
}

function Row({
  title,
  subTitle,
  textType,
  titleStyle,
  picture,
  value,
  isOnward = false,
  isNewFlag = false,
  onPress,
  testID,
}: Props) {
  return (
    <Touchable testID={testID} onPress={onPress} style={styles.row}>
      {picture && (
        <Image source={picture} resizeMode="contain" width={24} height={24} style={styles.picture} />
      )}
      <View style={styles.title}>
        <Text textType={textType} style={titleStyle}>
          {title}
        </Text>
        {Boolean(subTitle) && (
          <Text type="small" numberOfLines={1} isQuiet>
            {subTitle}
          </Text>
        )}
      </View>
      {isNewFlag && <NewFlag />}
      {value && <Text isQuiet>{value}</Text>}
      {isOnward && <OnwardSign size={16} color={theme.colors.gray} />}
    </Touchable>
  );
}

/** A row of a list: a title with something before and after it. */
export const ListItem = withLatestHandlers(Row);

/**
 * A minimum, not a fixed height, lets long titles wrap: with 10 of padding above and below,
 * content up to 28 high leaves the row at 48.
 */
const styles = createStyles(({ layout }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 10,
    paddingHorizontal: layout.screenPadding,
  },
  picture: { marginHorizontal: 4 },
  title: { flex: 1 },
}));
