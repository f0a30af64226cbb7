/*
 * Shows one option of a filter as a small button and passes presses up to its owner. It keeps no
 * selection itself: the title comes from the option, and the position serves only the test id.
 */
import { Button } from '@/components/button/Button';
import type { Filter } from '@/features/search/models/Filter';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { createStyles } from '@/theme/createStyles';

interface Props {
  filterObject: FilterOption;
  filterOption: Filter;
  index: number;
  onPressIndex?: (option: FilterOption) => void;
  sendFilterOption?: (filter: Filter, option: FilterOption) => void;
}

/** An option of a filter section. */
export const FilterButton = ({
  filterObject,
  filterOption,
  index,
  onPressIndex,
  sendFilterOption,
}: Props) => (
  <Button
    title={filterObject.displayTitle}
    textType="medium"
    size="small"
    onPress={() => {
      // Without `onPressIndex` the press ends here, so `sendFilterOption` isn't called either.
      if (!onPressIndex) return;
      // The option goes out before the filter and option pair, so a parent that gives both
      // callbacks gets them in this order.
      onPressIndex(filterObject);
      sendFilterOption?.(filterOption, filterObject);
    }}
    containerStyle={styles.button}
    titleStyle={styles.title}
    testIdButton={`filterOption_${index}`}
  />
);

const styles = createStyles(({ colors }) => ({
  button: {
    minHeight: 32,
    marginEnd: 12,
    marginBottom: 12,
    paddingHorizontal: 8,
    backgroundColor: colors.white,
    boxShadow: '0 1px 1.2px rgba(0,0,0,0.16)',
  },
  title: { color: colors.black, fontSize: 14, lineHeight: 20 },
}));
