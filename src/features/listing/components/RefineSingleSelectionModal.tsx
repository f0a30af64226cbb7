import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { testProps } from '@/components/AutomationUtils';
import { Button } from '@/components/button/Button';
import { Touchable } from '@/components/button/Touchable';
import { Checkbox } from '@/components/form/Checkbox';
import { RadioButton } from '@/components/form/RadioButton';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import type { Filter } from '@/features/search/models/Filter';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { getColorCode } from '@/features/search/services/colourSwatches';
import { useTranslation } from '@/i18n/useTranslation';
import { type ActiveFacet, FilterKeys, FilterType } from '@/models/FilterKeys';
import { SortOrder } from '@/models/SortOrder';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** The facet to choose from; closed without one. */
  filter?: Filter;
  onCloseModal: () => void;
  /** The order: each press is a choice. */
  onRefineFacetOptionSelect: (facet: ActiveFacet, isActive: boolean) => void;
  /** Any other facet: what is chosen when the shopper is done. */
  onApply: (chosen: ActiveFacet[], key: string) => void;
}

interface ContentProps extends Omit<Props, 'filter'> {
  filter: Filter;
}

function activeKeys({ key: facet, options }: Filter): string[] {
  const keys = options.filter(({ isActive }) => isActive).map(({ key }) => String(key));
  return keys.length === 0 && facet === FilterKeys.Sort ? [SortOrder.Relevance] : keys;
}

function Content({ filter, onCloseModal, onRefineFacetOptionSelect, onApply }: ContentProps) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState(() => activeKeys(filter));
  const isSort = filter.key === FilterKeys.Sort;
  const isColour = filter.key.startsWith(FilterKeys.Color);

  const press = ({ key }: FilterOption) => {
    const value = String(key);
    const isActive = chosen.includes(value);
    if (isSort) {
      onRefineFacetOptionSelect({ key: filter.key, value }, isActive);
      onCloseModal();
    } else if (isActive) setChosen(chosen.filter((other) => other !== value));
    else setChosen(filter.type === FilterType.Multiple ? [...chosen, value] : [value]);
  };
  const facets = (values: string[]) => values.map((value) => ({ key: filter.key, value }));

  return (
    <>
      <View style={styles.toolbar}>
        <Text type="large" textType="bold" role="heading" testID="txtSortBy">
          {filter.title}
        </Text>
        {!isSort && chosen.length > 0 && (
          <Button
            type="link"
            title={t('common:clear')}
            onPress={() => onApply([], filter.key)}
            testIdButton="btnClear"
          />
        )}
      </View>
      <ScrollView style={styles.options}>
        <ChoiceGroup role={isSort ? 'radiogroup' : 'group'} aria-label={filter.title}>
          {filter.options.map((option, at) => {
            const isActive = chosen.includes(String(option.key));
            return (
              <Touchable
                key={option.key}
                onPress={() => press(option)}
                accessibilityRole={isSort ? 'radio' : 'checkbox'}
                aria-checked={isActive}
                style={styles.option}
                {...testProps(`radiobtnSort_${at}`)}
              >
                <View pointerEvents="none">
                  {isSort ? <RadioButton selected={isActive} hideLabel /> : <Checkbox selected={isActive} />}
                </View>
                {isColour && (
                  <View
                    style={[
                      styles.swatch,
                      { backgroundColor: getColorCode(option.displayTitle) || undefined },
                    ]}
                  />
                )}
                <Text textType={isActive ? 'bold' : 'normal'} style={styles.title}>
                  {option.displayTitle}
                </Text>
                {!isSort && option.count > 0 && (
                  <Text type="small" style={styles.count}>
                    {option.count}
                  </Text>
                )}
              </Touchable>
            );
          })}
        </ChoiceGroup>
      </ScrollView>
      {!isSort && (
        <Button
          title={t('discovery:showProducts')}
          viewClassName="checkout:ctaButton"
          onPress={() => onApply(facets(chosen), filter.key)}
          containerStyle={styles.apply}
          testIdButton="btnShowTotalProductsButton"
          testIdTitle="ttlShowTotalProductsButton"
        />
      )}
    </>
  );
}

/** The options of one facet, in a sheet. */
export function RefineSingleSelectionModal({ filter, ...handlers }: Props) {
  // The sheet keeps its content while it slides away.
  const [shown, setShown] = useState(filter);
  if (filter && filter !== shown) setShown(filter);
  return (
    <BottomSheetModal
      isModalVisible={filter !== undefined}
      onCloseModal={handlers.onCloseModal}
      testID="refineSheet"
      content={shown && <Content key={`${shown.key}/${filter !== undefined}`} filter={shown} {...handlers} />}
    />
  );
}

const styles = createStyles(({ colors, layout }) => ({
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: layout.screenPadding,
  },
  options: { maxHeight: 420 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: layout.screenPadding,
  },
  swatch: { width: 20, height: 20, borderRadius: 10, borderWidth: 1, borderColor: colors.lightGray },
  title: { flex: 1 },
  count: { color: colors.gray },
  apply: { marginHorizontal: layout.screenPadding, marginVertical: 12 },
}));
