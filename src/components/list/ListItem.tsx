import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { withLatestHandlers } from '../base/withLatestHandlers';
import { Touchable } from '../button/Touchable';
import { NewFlag } from '../text/NewFlag';
import { Text } from '../text/Text';
import type { TextWeight } from '../text/textLook';
import { RowPart, type RowPartProps } from './RowPart';

interface Props {
  title: { text?: string; subTitle?: string; textType?: TextWeight; style?: StyleProp<TextStyle> };
  leftContainer?: RowPartProps;
  rightContainer?: RowPartProps;
  isNewFlag?: boolean;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  testPropString?: string;
  testPropIndex?: number | string;
}

function Row({
  title,
  leftContainer,
  rightContainer,
  isNewFlag = false,
  onPress,
  containerStyle,
  testPropString,
  testPropIndex = '',
}: Props) {
  return (
    <Touchable
      testID={testPropString && `${testPropString}${testPropIndex}`}
      onPress={onPress}
      style={[styles.row, containerStyle]}
    >
      {leftContainer && <RowPart {...leftContainer} />}
      <View style={styles.title}>
        <Text textType={title.textType} style={title.style}>
          {title.text}
        </Text>
        {Boolean(title.subTitle) && (
          <Text type="small" numberOfLines={1} style={styles.subTitle}>
            {title.subTitle}
          </Text>
        )}
      </View>
      {isNewFlag && <NewFlag />}
      {rightContainer && (
        <View style={styles.end}>
          <RowPart {...rightContainer} />
        </View>
      )}
    </Touchable>
  );
}

/** A row of a list: a title with something before and after it. */
export const ListItem = withLatestHandlers(Row);

const styles = createStyles(({ colors, layout }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 10,
    paddingHorizontal: layout.screenPadding,
  },
  title: { flex: 1 },
  subTitle: { color: colors.gray },
  end: { flexShrink: 1, alignItems: 'flex-end', maxWidth: '50%' },
}));
