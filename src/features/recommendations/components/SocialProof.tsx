/*
 * Draws one line with a sign and the text that socialProofText makes of a product's proof. That
 * function decides whether there is anything to say; an empty result draws nothing, so callers can
 * pass a missing proof.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { socialProofText } from '@/features/experiments/models/SocialProofingData';
import type { ProductProof } from '@/features/experiments/state/RailActions';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** Number of other shoppers who want a product; nothing where it is too small. */
export function SocialProof({ proof }: { proof?: ProductProof }) {
  // The text is made first, so that a sign never stands alone.
  const text = socialProofText(proof);
  if (!text) return null;
  return (
    <View style={styles.line}>
      <Picture source={Images.nonLegacy_social} resizeMode="contain" style={styles.sign} />
      <Text type="small" textType="medium" style={styles.text} testID="txtSocialProof">
        {text}
      </Text>
    </View>
  );
}

/**
 * The text may shrink, so long words wrap beside the sign and don't run out of the tile.
 */
const styles = createStyles(({ colors }) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  sign: { width: 16, height: 16 },
  text: { flexShrink: 1, color: colors.gray },
}));
