/*
 * Draws a pressable row for lists and menus, with signs before the title and a picture, a text and
 * a chevron after it. The words in the middle take the free width and push the rest to the end.
 * One hook decides on the design, which sets both the component of the title and its extra style.
 * Row keeps no state, and other modules use it through withLatestHandlers.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenDesign } from '../base/useTokenDesign';
import { withLatestHandlers } from '../base/withLatestHandlers';
import { Touchable } from '../button/Touchable';
import { FontIcon, type GlyphName } from '../text/FontIcon';
import { NewFlag } from '../text/NewFlag';
import { Text } from '../text/Text';
import TokenText from '../text/TokenText';
import type { TextWeight } from '../text/textDesign';
import { Divider } from './Divider';
import { OnwardSign } from './OnwardSign';

interface Props {
  title: string;
  onPress?: () => void;
  /** Before the title: a glyph of the icon font, or a picture. */
  iconLeftName?: GlyphName;
  /**
   * Does not replace the glyph: given both, the row shows the glyph first and then the picture.
   */
  picture?: PictureSource;
  isNewFlag?: boolean;
  /** A quiet line below the title. */
  description?: string;
  /** Text before the chevron, and a picture before it. */
  rightText?: string;
  imageSource?: PictureSource;
  /** False for rows that open no other page, which have no chevron. */
  isOnward?: boolean;
  /**
   * The line lies below the pressable part, so touching it does not press the row.
   */
  isShowDivider?: boolean;
  textType?: TextWeight;
  /**
   * Applied last, so it wins over the token style too.
   */
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Styles the pressable part only, so the divider keeps its own look.
   */
  containerButtonStyle?: StyleProp<ViewStyle>;
  /**
   * Used only in the default test id: 3 gives '3btnNavigationRow', while a given testID ignores
   * it.
   */
  prefixTestId?: string | number;
  testID?: string;
  testIdTitle?: string;
}

/**
 * prefixTestId has to stand before testID, because a default value can read only what was set
 * before it.
 */
function Row({
  title,
  onPress,
  iconLeftName,
  picture,
  isNewFlag = false,
  description,
  rightText,
  imageSource,
  isOnward = true,
  isShowDivider = false,
  textType = 'regular',
  titleStyle,
  containerButtonStyle,
  prefixTestId = '',
  testID = `${prefixTestId}btnNavigationRow`,
  testIdTitle,
}: Props) {
  const isTokenDesign = useTokenDesign();
  // The capital letter matters: JSX takes lower-case names for built-in elements.
  const Title = isTokenDesign ? TokenText : Text;
  return (
    <View>
      <Touchable testID={testID} onPress={onPress} style={[styles.row, containerButtonStyle]}>
        {iconLeftName && <FontIcon name={iconLeftName} size={25} color={theme.colors.gray} />}
        {picture && <Picture source={picture} resizeMode="contain" style={styles.icon} />}
        <View style={styles.words}>
          <View style={styles.title}>
            <Title
              textType={textType}
              style={[styles.name, isTokenDesign && styles.token, titleStyle]}
              testID={testIdTitle}
            >
              {title}
            </Title>
            {isNewFlag && <NewFlag />}
          </View>
          {description && (
            <Text type="small" style={styles.quiet}>
              {description}
            </Text>
          )}
        </View>
        {imageSource && <Picture source={imageSource} resizeMode="contain" style={styles.picture} />}
        {rightText && <Text style={[styles.quiet, styles.end]}>{rightText}</Text>}
        {isOnward && <OnwardSign />}
      </Touchable>
      {isShowDivider && <Divider />}
    </View>
  );
}

/** A row of a list or menu. Most lead to another screen. */
export const NavigationRow = withLatestHandlers(Row);

const styles = createStyles(({ colors, layout }) => {
  // Taken off their object, these functions are called without it, so they must not rely on
  // 'this'.
  const { getFontFamily, getFontSize, getLineHeight, getTextColor } = designTokenUtils;
  // The end text is held to 45 percent so that a long one leaves room for the title. A long title
  // shrinks and wraps, and the flag moves to the next line when it no longer fits beside it.
  return {
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: 54,
      paddingVertical: 8,
      paddingHorizontal: layout.screenPadding,
    },
    words: { flex: 1, gap: 2 },
    title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
    name: { flexShrink: 1 },
    quiet: { color: colors.gray },
    end: { maxWidth: '45%' },
    icon: { width: 25, height: 25 },
    picture: { width: 28, height: 20 },
    token: {
      color: getTextColor('default'),
      fontFamily: getFontFamily('regular'),
      fontSize: getFontSize('s'),
      lineHeight: getLineHeight('s'),
    },
  };
});
