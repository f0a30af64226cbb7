import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Checkbox } from '@/components/form/Checkbox';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { type Choice, returnSelection } from '@/features/orders/returns/returnSelection';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { ConceptUtils } from '@/utils/ConceptUtils';
import type { ReturnFlow } from '../useReturnFlow';
import { ChoiceRow } from './ChoiceRow';
import { ExplainedNote } from './ExplainedNote';
import { ReasonFields } from './ReasonFields';

/** The articles that can be cancelled or returned. Ticked all at once, they share one reason. */
export function ItemChoice({ flow }: { flow: ReturnFlow }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { isReturn, lines, reasons, selection, setSelection, areAllTicked, setAllTicked, isChecked } = flow;
  const canSelectAll = useSelector(
    isReturn ? ExperimentSelector.isSelectAllReturn : ExperimentSelector.isSelectAllCancel,
  );
  useEffect(() => {
    dispatch(ExperimentActions.getExperienceForCancelReturnPage({}));
  }, [dispatch]);

  const shared: Choice | undefined = areAllTicked ? Object.values(selection)[0] : undefined;

  const toggleAll = () => {
    setAllTicked(!areAllTicked);
    setSelection(areAllTicked ? returnSelection.none : returnSelection.selectAll(lines));
  };
  return (
    <>
      <View style={styles.head}>
        <Text role="heading" type="medium" textType="bold">
          {t(isReturn ? 'myAccount:selectItemsForReturn' : 'myAccount:selectItemsForCancellation')}
        </Text>
        {isReturn && (
          <View style={styles.hint}>
            <FontIcon name="icon-info" size={18} color={theme.colors.gray} />
            <Text type="small" style={styles.quiet}>
              {t('common:returnGuidelineForCustomer')}
            </Text>
          </View>
        )}
        {isReturn && isHybris && ConfigHelper.getCountryCode() === 'kw' && (
          <ExplainedNote
            title={t('common:refundModeExplainedTitle')}
            explanation={t(
              ConfigHelper.isOvantiPayWallet()
                ? 'common:refundModeInfoOvantiPay'
                : 'common:refundModeInfoNonOvantiPay',
              { conceptName: ConceptUtils.getLocalizedConceptName() },
            )}
            style={styles.box}
            testID="refundModeInfo"
          />
        )}
        {canSelectAll && (
          <Checkbox
            label={t('myAccount:selectAll')}
            selected={areAllTicked}
            onPress={toggleAll}
            testID="toSelectAll"
          />
        )}
      </View>
      <View style={styles.list}>
        {lines.map((line) => (
          <ChoiceRow
            key={line.key}
            line={line}
            choice={selection[line.key]}
            reasons={shared ? undefined : reasons}
            isChecked={isChecked}
            onToggle={() => {
              setAllTicked(false);
              setSelection((now) => returnSelection.toggle(now, line));
            }}
            onChange={(part) => setSelection((now) => returnSelection.change(now, line.key, part))}
          />
        ))}
      </View>
      {shared && (
        <View style={styles.shared} testID="viwDropDown">
          <ReasonFields
            choice={shared}
            reasons={reasons}
            isChecked={isChecked}
            onChange={(part) => setSelection((now) => returnSelection.changeAll(now, part))}
          />
        </View>
      )}
    </>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  head: { gap: 12, padding: layout.screenPadding },
  hint: { flexDirection: 'row', gap: 8 },
  quiet: { flex: 1, color: colors.gray },
  box: { padding: 14, borderRadius: 10, backgroundColor: colors.white },
  list: { gap: 8 },
  shared: { marginTop: 8, padding: layout.screenPadding, backgroundColor: colors.white },
}));
