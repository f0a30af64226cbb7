import { StyleSheet } from 'react-native';
import { Button } from '@/components/button/Button';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { Touchable } from '../../button/Touchable';

interface Props {
  isEmpty: boolean;
  isTokenDesign: boolean;
  onPress: () => void;
}

/** The microphone, or the button that clears the text once there is one. */
export function EndButton({ isEmpty, isTokenDesign, onPress }: Props) {
  const clearing = isHybris && PlatformUtils.isAndroid() ? 'clear' : 'cancel';
  const glyph = isEmpty ? 'mic' : clearing;
  const press = {
    onPress,
    'aria-label': I18nService.t(isEmpty ? 'common:voiceSearch' : 'common:clear'),
  };

  if (isTokenDesign) {
    const image = isEmpty ? Images.primarySearchMicIcon : Images.primarySearchCloseIcon;
    return (
      <Touchable {...press} hitSlop={8} style={styles.button} testID={`ico${glyph}`}>
        <Picture source={image} style={styles.picture} />
      </Touchable>
    );
  }
  const { black, black2, gray } = theme.colors;
  return (
    <Button
      type="ghost"
      icon={glyph}
      iconSize={16}
      iconColor={isHybris ? (isEmpty ? black : gray) : black2}
      {...press}
      containerStyle={styles.button}
      testIdButton={`ico${glyph}`}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 16,
    minHeight: 24,
    paddingHorizontal: 0,
    marginHorizontal: 12,
    justifyContent: 'center',
  },
  picture: { width: 20, height: 20 },
});
