import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { TextField } from '@/components/form/TextField';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ErrorText } from '@/components/text/ErrorText';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { westernDigits } from '@/utils/digits';
import { lessText } from '@/utils/priceText';
import type { Tender } from '../models/Tender';
import type { Codes } from './Codes';

interface Props {
  codes: Codes;
  /** Codes in use. */
  applied: readonly Tender[];
  during: (change: Promise<void>) => Promise<string>;
}

/** The field for discount codes, with those in use. */
export function PromoCode({ codes, applied, during }: Props) {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  const [problem, setProblem] = useState('');
  const [isBusy, setBusy] = useState(false);
  const [leaving, setLeaving] = useState('');

  // Another code was accepted meanwhile, so the refused one disappears.
  const forgetRefused = useEffectEvent(() => {
    if (problem !== '') setCode('');
    setProblem('');
  });
  const inUse = applied.map(({ id }) => id).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each change of the codes in use
  useEffect(() => forgetRefused(), [inUse]);

  async function apply(): Promise<void> {
    if (!code.trim() || isBusy) return;
    setBusy(true);
    const failure = await during(codes.addCode(code.trim()));
    setBusy(false);
    setProblem(failure);
    if (!failure) setCode('');
  }
  async function remove(id: string): Promise<void> {
    setLeaving(id);
    const failure = await during(codes.removeCode(id));
    setLeaving('');
    if (failure) AlertHelper.error({ message: failure });
  }

  return (
    <View style={styles.area}>
      <View style={styles.row} testID="viwPromoForm">
        <View style={styles.field}>
          <TextField
            label={t('checkOut:promoCode')}
            value={code}
            onValueChange={(text) => {
              setCode(westernDigits(text));
              setProblem('');
            }}
            onSubmitEditing={apply}
            autoCapitalize="characters"
            autoCorrect={false}
            isWrong={problem !== ''}
            testID="txtPromoCode"
          />
        </View>
        <Button
          type="ghost"
          title={t('common:apply')}
          isBusy={isBusy}
          disabled={!code.trim()}
          onPress={apply}
          testIdButton="btnSubmit"
          testIdTitle="ttlApply"
        />
      </View>
      <ErrorText type="small" style={styles.wrong} testID="txtErrorMsg">
        {problem}
      </ErrorText>
      {applied.map(({ id = '', amount }) => (
        <View key={id} style={styles.row} testID={`code_${id}`}>
          <Text textType="medium" style={styles.field} testID="txtCode">
            {id}
          </Text>
          {amount > 0 && <Text style={styles.good}>{lessText(amount)}</Text>}
          <Button
            type="link"
            title={t('common:remove')}
            aria-label={`${t('common:remove')}, ${id}`}
            isBusy={leaving === id}
            disabled={leaving !== '' && leaving !== id}
            onPress={() => remove(id)}
            testIdButton="btnRemove"
            testIdTitle="ttlRemove"
          />
        </View>
      ))}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  area: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  field: { flex: 1 },
  wrong: { color: colors.errorRed },
  good: { color: colors.green },
}));
