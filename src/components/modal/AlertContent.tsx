import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenLook } from '../base/useTokenLook';
import { Button } from '../button/Button';
import { Text } from '../text/Text';

export interface AlertProps {
  visible: boolean;
  title?: string;
  description?: string;
  cancelText?: string;
  onCancelPress?: () => void;
  /** Title of the second button; left out, there is only one. */
  confirmText?: string;
  onConfirmPress?: () => void;
  /** Lines between texts and buttons, and between the buttons. */
  requireLineDivider?: boolean;
  requireButtonDivider?: boolean;
  /** Draws the alert from right to left, for Arabic questions in an English layout. */
  forceRtl?: boolean;
  /** The question before filters are cleared. Its confirming button stands out. */
  isfilterRemoveRevamp?: boolean;
  isTokenizedUIRevampEnabled?: boolean;
  modalContentStyle?: StyleProp<ViewStyle>;
  buttonContainerStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
  descriptionStyles?: StyleProp<TextStyle>;
  cancelTextStyle?: StyleProp<TextStyle>;
  confirmTextStyle?: StyleProp<TextStyle>;
  testId?: string;
}

/** Title, text and the one or two answers of an alert. */
export function AlertContent({
  title,
  description,
  cancelText,
  onCancelPress,
  confirmText,
  onConfirmPress,
  requireLineDivider = false,
  requireButtonDivider = false,
  isfilterRemoveRevamp = false,
  isTokenizedUIRevampEnabled,
  buttonContainerStyles,
  titleStyles,
  descriptionStyles,
  cancelTextStyle,
  confirmTextStyle,
}: AlertProps) {
  const isTokenLook = useTokenLook(isTokenizedUIRevampEnabled);
  const answers = { isTokenizedUIRevampEnabled, containerStyle: styles.answer };
  return (
    <>
      <View style={styles.words}>
        {Boolean(title) && (
          <Text
            role="heading"
            type="large"
            textType="bold"
            style={[styles.centred, isTokenLook && styles.tokenTitle, titleStyles]}
          >
            {title}
          </Text>
        )}
        {Boolean(description) && (
          <Text
            style={[styles.centred, styles.description, isTokenLook && styles.tokenText, descriptionStyles]}
          >
            {description}
          </Text>
        )}
      </View>
      <View style={[styles.buttons, requireLineDivider && styles.lineAbove, buttonContainerStyles]}>
        {Boolean(cancelText) && (
          <Button
            {...answers}
            type={confirmText ? 'ghost' : 'filled'}
            title={cancelText}
            titleStyle={cancelTextStyle}
            onPress={onCancelPress}
            testIdButton="btnCancelAlert"
            testIdTitle="txtCancelAlert"
          />
        )}
        {Boolean(confirmText) && requireButtonDivider && <View style={styles.between} />}
        {Boolean(confirmText) && (
          <Button
            {...answers}
            type={isfilterRemoveRevamp ? 'Secondary' : 'filled'}
            title={confirmText}
            titleStyle={confirmTextStyle}
            onPress={onConfirmPress}
            testIdButton="btnConfirmAlert"
            testIdTitle="txtConfirmAlert"
          />
        )}
      </View>
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  words: { paddingHorizontal: 20, paddingTop: 24, paddingBottom: 20, gap: 8 },
  centred: { textAlign: 'center' },
  tokenTitle: { fontFamily: designTokenUtils.getFontFamily('bold') },
  tokenText: { fontFamily: designTokenUtils.getFontFamily('regular') },
  description: { color: colors.gray },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 20, paddingBottom: 20 },
  lineAbove: { borderTopWidth: 1, borderColor: colors.lightGray, paddingTop: 16 },
  between: { width: 1, backgroundColor: colors.lightGray },
  answer: { flex: 1 },
}));
