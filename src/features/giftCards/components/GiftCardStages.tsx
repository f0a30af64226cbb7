/*
 * Shows how far the purchase has come as a bar of translated stage names. The current stage is
 * passed by key and becomes its position in the list, so 'details' gives 1.
 */
import { View } from 'react-native';
import { Stages } from '@/components/progress/Stages';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/**
 * The order here is the order on screen, and each entry needs a text under giftCard.
 */
const STAGES = ['card', 'details', 'payment'] as const;

/** Progress of the purchase. */
export function GiftCardStages({ at }: { at: (typeof STAGES)[number] }) {
  const { t } = useTranslation();
  return (
    <View style={styles.bar}>
      <Stages labels={STAGES.map((stage) => t(`giftCard:${stage}`))} at={STAGES.indexOf(at)} />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  bar: { paddingVertical: 12, backgroundColor: colors.white },
}));
