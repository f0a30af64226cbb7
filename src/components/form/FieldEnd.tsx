import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { I18nService } from '@/i18n/I18nService';
import { theme } from '@/theme/theme';
import { Button } from '../button/Button';
import { Touchable } from '../button/Touchable';
import { FontIcon } from '../text/FontIcon';

/** Open while the password can be read. */
const EyeIcon = ({ isOpen, color }: { isOpen: boolean; color: string }) => (
  <Svg
    width={20}
    height={20}
    viewBox="0 0 24 24"
    fill="none"
    stroke={color}
    strokeWidth={1.6}
    strokeLinecap="round"
  >
    <Path d="M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12Z" />
    <Circle cx={12} cy={12} r={3} />
    {!isOpen && <Path d="M4 20 20 4" />}
  </Svg>
);

const { t } = I18nService;

export interface FieldEndProps {
  isReadable: boolean;
  onRevealPress?: () => void;
  rightButtonTitle?: string;
  onRightButtonPress?: () => void;
  onTooltipPress?: () => void;
}

/** The button or sign at the end of a text field. */
export function FieldEnd({
  isReadable,
  onRevealPress,
  rightButtonTitle,
  onRightButtonPress,
  onTooltipPress,
}: FieldEndProps) {
  return (
    <View style={styles.row}>
      {onRevealPress && (
        <Touchable
          onPress={onRevealPress}
          aria-label={t(isReadable ? 'common:hidePassword' : 'common:showPassword')}
          style={styles.icon}
        >
          <EyeIcon isOpen={isReadable} color={theme.colors.gray} />
        </Touchable>
      )}
      {rightButtonTitle && (
        <Button
          type="link"
          size="small"
          title={rightButtonTitle}
          onPress={onRightButtonPress}
          containerStyle={styles.button}
        />
      )}
      {onTooltipPress && (
        <Touchable onPress={onTooltipPress} aria-label={t('common:moreInformation')} style={styles.icon}>
          <FontIcon name="Info-circle" size={18} color={theme.colors.gray} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  button: { marginEnd: 8, minHeight: 44 },
});
