import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

const TITLES = {
  signIn: { facebook: 'myAccount:signInWithFacebook', apple: 'myAccount:signInWithApple' },
  signUp: { facebook: 'myAccount:signUpWithFacebook', apple: 'myAccount:signUpWithApple' },
} as const satisfies Record<string, Record<string, TextKey>>;

interface Props {
  entry: keyof typeof TITLES;
  onFacebookPress: () => void;
  onApplePress: () => void;
}

/** Sign-in with Facebook and Apple. Apple's is only for iOS, and at Broadleaf only for signing in. */
export function SocialButtons({ entry, onFacebookPress, onApplePress }: Props) {
  const { t } = useTranslation();
  const { facebook, apple } = TITLES[entry];
  const hasApple = PlatformUtils.isIOS() && (isHybris || entry === 'signIn');
  // Plain, so that the shop's own button stands out.
  const buttonProps = { type: 'ghost', titleStyle: styles.title, containerStyle: styles.button } as const;
  return (
    <View style={styles.buttons}>
      <Button
        {...buttonProps}
        title={t(facebook)}
        image={Images.facebookLogo}
        onPress={onFacebookPress}
        testIdButton="btnFacebook"
      />
      {hasApple && (
        <Button
          {...buttonProps}
          title={t(apple)}
          image={Images.appleLogo}
          onPress={onApplePress}
          testIdButton="btnApple"
        />
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  buttons: { gap: 12 },
  button: { borderColor: colors.coolGray },
  title: { color: colors.jaguar },
}));
