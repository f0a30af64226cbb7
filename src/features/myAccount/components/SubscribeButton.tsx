import { Touchable } from '@/components/button/Touchable';
import { AnyConceptLogo } from '@/components/image/AnyConceptLogo';
import { Text } from '@/components/text/Text';
import type { Newsletter } from '@/features/account/services/NewslettersTypes';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { ConceptUtils } from '@/utils/ConceptUtils';

interface Props {
  shop: Newsletter;
  onPress: () => void;
}

/** A shop with a switch for its newsletter. */
export const SubscribeButton = ({ shop: { code, name, imageUrl, isSelected }, onPress }: Props) => (
  <Touchable
    role="checkbox"
    aria-checked={isSelected}
    aria-label={name}
    onPress={onPress}
    style={[styles.tile, isSelected && styles.selected]}
    testID={`shop_${code}`}
  >
    <AnyConceptLogo code={code} address={imageUrl} style={styles.logo} testID="imgConceptLogo" />
    <Text type="small" textType="bold" numberOfLines={1} testID="txtConceptName">
      {ConceptUtils.getConceptName(name || code)}
    </Text>
    {isSelected && (
      <Picture
        source={Images.subscribeCheckMark}
        tintColor={theme.form.chosen.borderColor as string}
        style={styles.mark}
        testID="imgSubscribeCheckMark"
      />
    )}
  </Touchable>
);

const styles = createStyles(({ colors, viewport, layout, form }) => ({
  tile: {
    width: (Math.min(viewport.width, 480) - 2 * layout.screenPadding - 24) / 3 - 0.1,
    alignItems: 'center',
    gap: 8,
    paddingVertical: 16,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  selected: form.chosen,
  logo: { width: 64, height: 24, marginTop: 6 },
  mark: { position: 'absolute', top: 6, end: 6, width: 20, height: 20 },
}));
