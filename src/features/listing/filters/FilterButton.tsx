import { Button } from '@/components/button/Button';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { createStyles } from '@/theme/createStyles';

interface Props {
  option: FilterOption;
  index: number;
  onPress: () => void;
}

/** An option of a filter section. */
export const FilterButton = ({ option, index, onPress }: Props) => (
  <Button
    title={option.displayTitle}
    textType="medium"
    size="small"
    onPress={onPress}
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
