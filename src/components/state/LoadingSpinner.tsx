import { memo } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Cover } from '@/platform/Cover';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { useTokenLook } from '../base/useTokenLook';
import { Text } from '../text/Text';
import { ReadAsOne } from '../wrappers/ReadAsOne';

interface Props {
  visible?: boolean;
  size?: 'small' | 'large';
  text?: string;
  /** Leaves the box without its indicator. */
  hideLoader?: boolean;
  /** Shown while a product is being added to the basket. */
  isAddToBasket?: boolean;
  isTokenizedUIRevampEnabled?: boolean;
}

function groundOf(isAddToBasket: boolean, isTokenLook: boolean): string | undefined {
  const { fading, snow } = theme.colors;
  if (isHybris) return isAddToBasket ? fading : snow;
  if (isTokenLook) return designTokenUtils.getBackgroundColor('sunken');
  return isAddToBasket ? undefined : snow;
}

/** Covers its parent, so that nothing below can be pressed while something is under way. */
function Spinner({
  visible = false,
  size = 'small',
  text,
  hideLoader = false,
  isAddToBasket = false,
  isTokenizedUIRevampEnabled,
}: Props) {
  const isTokenLook = useTokenLook(isTokenizedUIRevampEnabled);
  if (!visible) return null;
  const { white, black } = theme.colors;
  const wait = I18nService.t('common:pleaseWait');
  const showsWait = PlatformUtils.isAndroid() && !isAddToBasket;
  return (
    <Cover style={styles.cover} testID="loadingSpinner">
      <ReadAsOne
        role="progressbar"
        aria-busy
        aria-label={text || wait}
        style={[styles.box, { backgroundColor: groundOf(isAddToBasket, isTokenLook) }]}
      >
        {!hideLoader && <ActivityIndicator aria-hidden size={size} color={isAddToBasket ? white : black} />}
        {text && !(showsWait && text === wait) && <Text>{text}</Text>}
        {showsWait && <Text type="small" style={styles.wait}>{`${wait}..`}</Text>}
      </ReadAsOne>
    </Cover>
  );
}

const looksAsBefore = (before: Props, now: Props): boolean =>
  before.visible === now.visible &&
  before.hideLoader === now.hideLoader &&
  before.isAddToBasket === now.isAddToBasket;

export const LoadingSpinner = memo(Spinner, isHybris ? undefined : looksAsBefore);

const styles = createStyles(({ colors }) => ({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', zIndex: 10 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 20,
    gap: 8,
    borderRadius: PlatformUtils.isIOS() ? 10 : 0,
  },
  wait: { color: colors.black, marginHorizontal: 12 },
}));
