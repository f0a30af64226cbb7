/*
 * A box that unfolds an explanation of how refunds work when it is pressed, and folds it away when
 * pressed again. It starts closed, and its state is lost when it unmounts.
 */
import { useState } from 'react';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { ConceptUtils } from '@/utils/ConceptUtils';

/** Explains refunds in a country where many pay in cash. */
export function RefundModeInfo() {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // Chooses a key only. The name of the shop is filled in by the translation further down, so both
  // texts receive it.
  const text = ConfigHelper.isOvantiPayWallet()
    ? 'common:refundModeInfoOvantiPay'
    : 'common:refundModeInfoNonOvantiPay';
  // The whole box is the button, so a press on the unfolded text closes it too. Screen readers
  // learn the state from aria-expanded.
  return (
    <Touchable
      onPress={() => setOpen(!isOpen)}
      aria-expanded={isOpen}
      style={styles.box}
      testID="refundModeInfo"
    >
      <Text textType="bold" style={styles.title}>
        {t('common:refundModeExplainedTitle')}
      </Text>
      <FontIcon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} color={theme.colors.gray} />
      {isOpen && (
        <Text type="small" style={styles.text}>
          {t(text, { conceptName: ConceptUtils.getLocalizedConceptName() })}
        </Text>
      )}
    </Touchable>
  );
}

/**
 * Wrapping and the full width of the text work together: title and arrow share the first line, and
 * the explanation is forced onto the next one.
 */
const styles = createStyles(({ colors }) => ({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    padding: 14,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  title: { flex: 1 },
  text: { width: '100%', color: colors.gray },
}));
