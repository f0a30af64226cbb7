import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { testProps } from '../AutomationUtils';
import { Button } from '../button/Button';
import type { AlertProps } from '../modal/AlertContent';
import { AlertModal } from '../modal/AlertModal';
import { Text } from '../text/Text';
import type { TextSize } from '../text/textLook';

interface Props
  extends Pick<AlertProps, 'modalContentStyle' | 'descriptionStyles' | 'titleStyles' | 'forceRtl'> {
  /** The label; left out, only the alert is drawn. */
  labelMessage?: string;
  /** Called when the alert opens or closes. The owner holds that state. */
  onToggleModel?: () => void;
  isModelVisible?: boolean;
  modelTitle?: string;
  modelDescription?: string;
  modelCancelText?: string;
  /** Adds a second button. */
  isNegativeButtonRequired?: boolean;
  modelConfirmText?: string;
  onDiscardModel?: () => void;
  iconName?: string;
  iconSize?: number;
  /** The loyalty coin in place of the button. */
  isOvantiImage?: boolean;
  testId?: string;
  textSize?: TextSize;
  textColor?: string;
  componentStyle?: StyleProp<ViewStyle>;
  modelCancelTextStyle?: StyleProp<TextStyle>;
  modelConfirmTextStyle?: StyleProp<TextStyle>;
  isfilterRemoveRevamp?: boolean;
}

/** A label with a button that explains it; without a label, a mere alert. */
export function LabelWithAlert({
  labelMessage,
  onToggleModel,
  isModelVisible = false,
  modelTitle,
  modelDescription,
  modelCancelText = I18nService.t('cancel'),
  isNegativeButtonRequired = false,
  modelConfirmText = I18nService.t('confirm'),
  onDiscardModel,
  iconName = 'tooltip-delivery',
  iconSize = isHybris && ConfigHelper.getEnhancedSimplifiedPDP() ? 13 : 16,
  isOvantiImage = false,
  testId = 'LoyaltyPoint',
  textSize = 'regular',
  textColor = theme.colors.gray,
  componentStyle,
  titleStyles,
  modelCancelTextStyle,
  modelConfirmTextStyle,
  ...alert
}: Props) {
  const quiet = textColor === theme.colors.gray && { color: theme.colors.gray };
  return (
    <>
      {(labelMessage || isOvantiImage) && (
        <View style={[styles.row, componentStyle]}>
          {labelMessage && (
            <Text
              type={textSize}
              style={[styles.label, (!isHybris && titleStyles) || quiet]}
              {...testProps(`txtLabel${testId}`)}
            >
              {labelMessage}
            </Text>
          )}
          {isOvantiImage ? (
            <Picture source={Images.ovantiCoin} style={styles.coin} />
          ) : (
            <Button
              type="ghost"
              icon={iconName}
              iconSize={iconSize}
              iconColor={theme.colors.gray}
              onPress={onToggleModel}
              aria-label={I18nService.t('common:moreInformation')}
              containerStyle={styles.button}
              testIdButton={`btnContainer${testId}`}
              testIdIcon={`icn${testId}`}
            />
          )}
        </View>
      )}
      <AlertModal
        {...alert}
        visible={isModelVisible}
        title={modelTitle}
        description={modelDescription}
        cancelText={modelCancelText}
        onCancelPress={onToggleModel}
        confirmText={isNegativeButtonRequired ? modelConfirmText : undefined}
        onConfirmPress={isNegativeButtonRequired ? onDiscardModel : undefined}
        requireLineDivider={false}
        buttonContainerStyles={styles.answers}
        titleStyles={titleStyles}
        cancelTextStyle={modelCancelTextStyle}
        confirmTextStyle={modelConfirmTextStyle}
        testId={`amRewards${testId}`}
      />
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: isHybris ? 'center' : 'flex-start', gap: 4 },
  label: { flexShrink: 1 },
  button: { padding: 0, backgroundColor: colors.white },
  coin: { width: 16, height: 16, marginTop: 2 },
  answers: { marginTop: 0 },
}));
