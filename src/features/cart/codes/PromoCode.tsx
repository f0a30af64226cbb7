import { useEffect, useEffectEvent, useState } from 'react';
import { AccessibilityInfo, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { useBusyPress } from '@/components/button/useBusyPress';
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
  appliedCodes: readonly Tender[];
  awaitChange: (change: Promise<void>) => Promise<string>;
  onFieldFocus?: () => void;
}

/** The field for discount codes, with those in use. */
export function PromoCode({ codes, appliedCodes, awaitChange, onFieldFocus }: Props) {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  const [errorText, setErrorText] = useState('');
  const [removedCode, setRemovedCode] = useState('');

  // Another code was accepted meanwhile, so the refused one disappears.
  const clearRefusedCode = useEffectEvent(() => {
    if (errorText !== '') setCode('');
    setErrorText('');
  });
  const appliedIds = appliedCodes.map(({ id }) => id).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each change of the codes in use
  useEffect(() => clearRefusedCode(), [appliedIds]);

  const { isBusy, onPress: apply } = useBusyPress(async () => {
    if (!code.trim()) return;
    const failure = await awaitChange(codes.addCode(code.trim()));
    setErrorText(failure);
    if (failure) return;
    setCode('');
    AccessibilityInfo.announceForAccessibility(t('checkOut:codeApplied', { code }));
  });
  async function remove(id: string): Promise<void> {
    setRemovedCode(id);
    const failure = await awaitChange(codes.removeCode(id));
    setRemovedCode('');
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
              setErrorText('');
            }}
            onFocus={onFieldFocus}
            onSubmitEditing={apply}
            autoCapitalize="characters"
            autoCorrect={false}
            isWrong={errorText !== ''}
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
        {errorText}
      </ErrorText>
      {appliedCodes.map(({ id = '', amount }) => (
        <View key={id} style={styles.row} testID={`code_${id}`}>
          <Text textType="medium" style={styles.field} testID="txtCode">
            {id}
          </Text>
          {amount > 0 && <Text style={styles.good}>{lessText(amount)}</Text>}
          <Button
            type="link"
            title={t('common:remove')}
            aria-label={`${t('common:remove')}, ${id}`}
            isBusy={removedCode === id}
            disabled={removedCode !== '' && removedCode !== id}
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
