/*
 * Lets a shopper pick options of one facet and hands over the choice only on the button below or
 * through the clear action. The options in force when it mounts seed a local selection, which each
 * press edits without telling the parent. That selection and the starting one go to the hit count
 * hook, whose answer becomes the button's title. On applying, the selected keys turn back into
 * facet values and leave through `onApply`, together with the facet's key.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Button } from '@/components/button/Button';
import type { Filter } from '@/features/search/models/Filter';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { getColorCode } from '@/features/search/services/colourSwatches';
import { useTranslation } from '@/i18n/useTranslation';
import { type ActiveFacet, FilterKeys, FilterType } from '@/models/FilterKeys';
import { ChoiceGroup } from '@/platform/ChoiceGroup';
import { createStyles } from '@/theme/createStyles';
import { useHitCount } from '../hooks/useHitCount';
import { OptionRow } from './OptionRow';
import { SheetHead } from './SheetHead';
import { SizeGrid } from './SizeGrid';

interface Props {
  /**
   * Used here only to ask for the hit count.
   */
  stack: string;
  filter: Filter;
  /** Products that the listing holds now. */
  totalHits: number;
  /**
   * The key comes separately because `chosen` may be empty, and an empty list alone would not say
   * which facet to clear.
   */
  onApply: (chosen: ActiveFacet[], key: string) => void;
}

/**
 * Turns keys into strings, since selection is compared as text: 12 and '12' count as the same
 * option.
 */
const keysOf = ({ options }: Filter): string[] =>
  options.filter(({ isActive }) => isActive).map(({ key }) => String(key));

/** The options of a facet. What is chosen counts when the shopper is done, and is told beforehand what it leaves. */
export function FacetChoice({ stack, filter, totalHits, onApply }: Props) {
  const { t } = useTranslation();
  // Without a setter, this stays as it was at mount, even if `filter` arrives later with other
  // active options. The hit count gets it as the point to compare the selection with.
  const [inForce] = useState(() => keysOf(filter));
  // Starts equal to `inForce`, so options that already apply show as chosen and a press on one
  // takes it away.
  const [chosen, setChosen] = useState(inForce);
  // May be undefined, in which case the button has a title without a number.
  const count = useHitCount({ stack, key: filter.key, values: chosen, inForce, totalHits });
  // Tested by prefix, so longer keys that begin the same way get swatches too.
  const isColour = filter.key.startsWith(FilterKeys.Color);

  // With a and b chosen, pressing b leaves a. Pressing c gives a, b, c in a facet of type
  // Multiple, and c alone in other types.
  const press = ({ key }: FilterOption) => {
    const value = String(key);
    if (chosen.includes(value)) setChosen(chosen.filter((other) => other !== value));
    else setChosen(filter.type === FilterType.Multiple ? [...chosen, value] : [value]);
  };

  return (
    <>
      <SheetHead
        title={filter.title}
        onClear={chosen.length > 0 ? () => onApply([], filter.key) : undefined}
      />
      <ScrollView style={styles.options}>
        <ChoiceGroup role="group" aria-label={filter.title}>
          {filter.key.startsWith(FilterKeys.Size) ? (
            <SizeGrid options={filter.options} chosen={chosen} onPress={press} />
          ) : (
            filter.options.map((option, index) => (
              <OptionRow
                key={option.key}
                option={option}
                index={index}
                isActive={chosen.includes(String(option.key))}
                colour={isColour ? getColorCode(option.displayTitle) : undefined}
                onPress={() => press(option)}
              />
            ))
          )}
        </ChoiceGroup>
      </ScrollView>
      <Button
        title={count === undefined ? t('discovery:showProducts') : t('discovery:showTotalProduct', { count })}
        viewClassName="checkout:ctaButton"
        onPress={() =>
          onApply(
            chosen.map((value) => ({ key: filter.key, value })),
            filter.key,
          )
        }
        containerStyle={styles.apply}
        testIdButton="btnShowTotalProductsButton"
        testIdTitle="ttlShowTotalProductsButton"
      />
    </>
  );
}

/**
 * The options scroll within 420, so a long facet doesn't push the apply button down without limit.
 */
const styles = createStyles(({ layout }) => ({
  options: { maxHeight: 420 },
  apply: { marginHorizontal: layout.screenPadding, marginVertical: 12 },
}));
