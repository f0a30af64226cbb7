import { View } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import { Touchable } from '../button/Touchable';
import { RadioButton } from '../form/RadioButton';
import { Text } from '../text/Text';

/** A bank's plan for paying a price in monthly parts. */
export interface EmiPlan {
  code: string;
  months: number;
  monthly: number;
  /** Monthly rate in per cent. */
  rate: number;
  fee: number;
}

/** "6 payments of AED 50" */
export const planText = ({ months, monthly }: EmiPlan): string =>
  I18nService.t('checkOut:planMonths', { count: months, amount: priceText(monthly) });

interface Props {
  plans: readonly EmiPlan[];
  /** Code of a plan; empty for payment in full. */
  chosen: string;
  onChoose: (code: string) => void;
}

/** The instalment plans of a card's bank, below the choice to pay in full. */
export function EmiPlansView({ plans, chosen, onChoose }: Props) {
  const { t } = useTranslation();
  const lineOf = ({ rate, fee }: EmiPlan): string =>
    [
      rate > 0 ? t('checkOut:planInterest', { rate }) : t('checkOut:planWithoutInterest'),
      fee > 0 && t('checkOut:planFee', { amount: priceText(fee) }),
    ]
      .filter(Boolean)
      .join(' · ');
  const choices = [
    { code: '', title: t('checkOut:payInFull'), line: '' },
    ...plans.map((plan) => ({
      code: plan.code,
      title: planText(plan),
      line: lineOf(plan),
    })),
  ];
  return (
    <View
      role="radiogroup"
      aria-label={t('checkOut:payInEasyInstallments')}
      style={styles.plans}
      testID="emiPlans"
    >
      <Text textType="medium">{t('checkOut:payInEasyInstallments')}</Text>
      {choices.map(({ code, title, line }) => (
        <Touchable
          key={code}
          role="radio"
          aria-checked={code === chosen}
          aria-label={[title, line].filter(Boolean).join(', ')}
          onPress={() => onChoose(code)}
          style={[styles.plan, code === chosen && styles.chosen]}
          testID={`plan_${code}`}
        >
          <RadioButton selected={code === chosen} isPaymentTile />
          <View style={styles.words}>
            <Text>{title}</Text>
            {line !== '' && (
              <Text type="small" isQuiet>
                {line}
              </Text>
            )}
          </View>
        </Touchable>
      ))}
    </View>
  );
}

const styles = createStyles(({ form }) => ({
  plans: { gap: 8, paddingHorizontal: 14, paddingBottom: 14 },
  plan: {
    ...form.choice,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    padding: 10,
  },
  chosen: form.chosen,
  words: { flex: 1, gap: 2 },
}));
