import { View } from 'react-native';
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
  /** Draws lines between texts and buttons, and between the buttons. */
  requireLineDivider?: boolean;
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
}: AlertProps) {
  const isTokenLook = useTokenLook();
  return (
    <>
      <View style={styles.words}>
        {Boolean(title) && (
          <Text
            role="heading"
            type="large"
            textType="bold"
            style={[styles.centred, isTokenLook && styles.tokenTitle]}
          >
            {title}
          </Text>
        )}
        {Boolean(description) && (
          <Text isQuiet style={[styles.centred, isTokenLook && styles.tokenText]}>
            {description}
          </Text>
        )}
      </View>
      <View style={[styles.buttons, requireLineDivider && styles.lineAbove]}>
        {Boolean(cancelText) && (
          <Button
            containerStyle={styles.answer}
            type={confirmText ? 'ghost' : 'filled'}
            title={cancelText}
            onPress={onCancelPress}
            testIdButton="btnCancelAlert"
            testIdTitle="txtCancelAlert"
          />
        )}
        {Boolean(confirmText) && requireLineDivider && <View style={styles.between} />}
        {Boolean(confirmText) && (
          <Button
            containerStyle={styles.answer}
            title={confirmText}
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
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 20, paddingBottom: 20 },
  lineAbove: { borderTopWidth: 1, borderColor: colors.lightGray, paddingTop: 16 },
  between: { width: 1, backgroundColor: colors.lightGray },
  answer: { flex: 1 },
}));
