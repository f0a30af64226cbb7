import { AttributedLabel } from '@/components/text/AttributedLabel';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { openProgrammeTerms } from '../services/openProgrammeTerms';

interface Props {
  /** Text in front of the link. */
  label?: TextKey;
  onOpen?: () => void;
}

/** Link to the programme's terms. */
export function ProgrammeTerms({ label = 'myAccount:createOvantiTnC', onOpen }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  if (!ConfigHelper.shouldEnableOvantiTnCSection()) return null;
  const terms = t('myAccount:ovantiTnC');
  const open = () => {
    onOpen?.();
    openProgrammeTerms(navigation);
  };
  return (
    <AttributedLabel
      type="small"
      style={styles.text}
      attributedString={`${t(label)} ${terms}`}
      activeString={terms}
      onPressActiveString={open}
      testID="lblTermsConditions"
      testIdActive="btnTermsConditions"
    />
  );
}

const styles = createStyles(({ colors }) => ({ text: { color: colors.gray, textAlign: 'center' } }));
