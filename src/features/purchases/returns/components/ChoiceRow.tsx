import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Checkbox } from '@/components/form/Checkbox';
import type { Option } from '@/components/form/Option';
import { describeVariant } from '@/features/orders/components/OrderItemRow';
import { OrderItemRows } from '@/features/orders/components/OrderItemRows';
import { takePieces } from '@/features/orders/models/shipmentsOfOrder';
import type { OpenLine } from '@/features/orders/returns/openLines';
import type { Choice } from '@/features/orders/returns/returnSelection';
import { QuantityStepper } from '@/features/productDetails/components/QuantityStepper';
import { wordList } from '@/i18n/wordList';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { ReasonFields } from './ReasonFields';

interface Props {
  line: OpenLine;
  choice?: Choice;
  /** Missing while one reason applies to all. */
  reasons?: Option[];
  isChecked: boolean;
  onToggle: () => void;
  onChange: (part: Partial<Choice>) => void;
}

/** An article that can be cancelled or returned: ticked, it asks how many and why. */
export function ChoiceRow({ line, choice, reasons, isChecked, onToggle, onChange }: Props) {
  const { entry, maxQuantity, key } = line;
  const quantity = Math.min(choice?.quantity ?? maxQuantity, maxQuantity);
  const articles = entry.hasEntries ? entry.entries : [takePieces(entry, quantity)];
  return (
    <View style={styles.row}>
      <Touchable
        role="checkbox"
        aria-checked={choice !== undefined}
        aria-label={wordList(articles.map((article) => `${article.productName} ${describeVariant(article)}`))}
        onPress={onToggle}
        style={styles.article}
        testID={`tick_${key}`}
      >
        <Checkbox selected={choice !== undefined} />
        <View style={styles.item}>
          <OrderItemRows entries={articles} />
        </View>
      </Touchable>
      {choice && (
        <View style={styles.choice}>
          {!isHybris && maxQuantity > 1 && (
            <QuantityStepper
              quantity={quantity}
              most={maxQuantity}
              onChange={(newQuantity) => onChange({ quantity: newQuantity })}
            />
          )}
          {reasons && (
            <ReasonFields choice={choice} reasons={reasons} isChecked={isChecked} onChange={onChange} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  row: { gap: 14, padding: layout.screenPadding, backgroundColor: colors.white },
  article: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  item: { flex: 1, gap: 12 },
  choice: { gap: 12 },
}));
