import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Checkbox } from '@/components/form/Checkbox';
import { LinearGradient } from '@/components/image/LinearGradient';
import { AttributedLabel } from '@/components/text/AttributedLabel';
import { ErrorText } from '@/components/text/ErrorText';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  onCtaPress: () => void;
  toggleCheckBox: () => void;
  onTermsAndCondClick: () => void;
  isCheckBoxClicked: boolean;
  showErrorMessage: boolean;
  /** The shopper becomes a member with the card, and has to agree to it. */
  needsConsent: boolean;
}

/** The button to apply for the card. */
export function CbccApplyNowSection({
  onCtaPress,
  toggleCheckBox,
  onTermsAndCondClick,
  isCheckBoxClicked,
  showErrorMessage,
  needsConsent,
}: Props) {
  const { t } = useTranslation();
  const { goldenYellow1, paleAmber, jaguar } = theme.colors;
  const terms = t('checkOut:termsAndConditions');
  return (
    <View style={styles.place}>
      <Touchable onPress={onCtaPress} testID="btnApplyNow">
        <LinearGradient colors={[goldenYellow1, paleAmber]} towards="bottomEnd" style={styles.button}>
          <Text textType="bold" style={{ color: jaguar }}>
            {t('myAccount:applyNow')}
          </Text>
        </LinearGradient>
      </Touchable>
      {needsConsent && (
        <View>
          <Checkbox
            selected={isCheckBoxClicked}
            onPress={toggleCheckBox}
            error={showErrorMessage}
            checkboxColor={goldenYellow1}
            labelView={
              <AttributedLabel
                type="small"
                style={styles.text}
                attributedString={`${t('myAccount:proceedingText')} ${terms}`}
                activeString={terms}
                onPressActiveString={onTermsAndCondClick}
              />
            }
            testID="chkCardTerms"
          />
          <ErrorText type="small" style={styles.error} testID="errCardTerms">
            {showErrorMessage ? t('myAccount:cbccCheckTerms') : undefined}
          </ErrorText>
        </View>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  place: { gap: 12, alignSelf: 'stretch' },
  button: { minHeight: 48, padding: 8, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  text: { flex: 1, color: colors.white },
  error: { color: colors.goldenYellow1 },
}));
