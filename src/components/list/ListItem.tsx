import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { testProps } from '../AutomationUtils';
import { useTokenLook } from '../base/useTokenLook';
import { withLatestHandlers } from '../base/withLatestHandlers';
import { Touchable } from '../button/Touchable';
import { NewFlag } from '../text/NewFlag';
import { Text } from '../text/Text';
import type { TextSize, TextWeight } from '../text/textLook';
import { RowPart, type RowPartProps } from './RowPart';

interface RowTitle {
  text?: string;
  style?: StyleProp<TextStyle>;
  textType?: TextWeight;
  fontSizeType?: TextSize;
  subTitle?: string;
  subTitleStyle?: StyleProp<TextStyle>;
  subTitleTextType?: TextWeight;
  shouldTruncateSubtitle?: boolean;
  /** Shows a dot beside a title with active choices. */
  showDot?: boolean;
  dotStyles?: StyleProp<ViewStyle>;
  /** Title and choices in one line. */
  isRefineRevamp?: boolean;
  titleWithLabelStyles?: StyleProp<ViewStyle>;
  /** Draws the title instead. */
  renderCustomTitle?: () => ReactNode;
}

export interface ListItemProps {
  title: RowTitle;
  leftContainer?: RowPartProps;
  imageContainer?: RowPartProps;
  rightContainer?: RowPartProps;
  isNewFlag?: boolean;
  isSelected?: boolean;
  onPress?: () => void;
  /** Makes the end of the row a button of its own. */
  onRightContainerPress?: () => void;
  /** Text of that button for screen readers. */
  rightContainerLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
  rightContainerStyle?: StyleProp<ViewStyle>;
  testPropString?: string;
  testPropIndex?: number | string;
}

function TitleOf({ title }: { title: RowTitle }) {
  const isTokenLook = useTokenLook();
  const { text, subTitle, showDot, isRefineRevamp } = title;
  if (title.renderCustomTitle) return title.renderCustomTitle();
  return (
    <View style={[isRefineRevamp && styles.oneLine, title.titleWithLabelStyles]}>
      <View style={styles.titleLine}>
        <Text type={title.fontSizeType} textType={title.textType} style={title.style}>
          {text}
        </Text>
        {showDot && <View style={[styles.dot, isTokenLook && styles.tokenDot, title.dotStyles]} />}
      </View>
      {Boolean(subTitle) && (
        <Text
          type="small"
          textType={title.subTitleTextType}
          numberOfLines={title.shouldTruncateSubtitle ? 1 : undefined}
          style={[styles.subTitle, title.subTitleStyle]}
        >
          {subTitle}
        </Text>
      )}
    </View>
  );
}

function Row({
  title,
  leftContainer,
  imageContainer,
  rightContainer,
  isNewFlag = false,
  isSelected,
  onPress,
  onRightContainerPress,
  rightContainerLabel,
  containerStyle,
  rightContainerStyle,
  testPropString,
  testPropIndex = '',
}: ListItemProps) {
  const marks = testPropString ? testProps(`${testPropString}${testPropIndex}`) : undefined;
  const row = {
    ...marks,
    ...(isSelected !== undefined && ({ role: 'radio', 'aria-checked': isSelected } as const)),
    onPress,
  };
  const main = (
    <>
      {leftContainer && <RowPart {...leftContainer} />}
      {imageContainer && <RowPart {...imageContainer} />}
      <View style={styles.title}>
        <TitleOf title={title} />
      </View>
      {isNewFlag && <NewFlag />}
    </>
  );
  const end = rightContainer && (
    <Touchable
      onPress={onRightContainerPress}
      aria-label={onRightContainerPress && rightContainerLabel}
      hitSlop={8}
      style={[styles.end, rightContainerStyle]}
    >
      <RowPart {...rightContainer} />
    </Touchable>
  );

  // Buttons can't contain other buttons.
  if (onPress && onRightContainerPress) {
    return (
      <View style={[styles.row, containerStyle]}>
        <Touchable {...row} style={styles.main}>
          {main}
        </Touchable>
        {end}
      </View>
    );
  }
  return (
    <Touchable {...row} style={[styles.row, containerStyle]}>
      {main}
      {end}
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
  main: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  oneLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  subTitle: { color: colors.gray },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.brandColor },
  tokenDot: { backgroundColor: designTokenUtils.getBackgroundVariant('brand') },
  end: { flexShrink: 1, alignItems: 'flex-end', maxWidth: '50%' },
}));
