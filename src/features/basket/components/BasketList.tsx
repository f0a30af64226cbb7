import { View } from 'react-native';
import { BasketGroupHeader } from '@/components/product/BasketGroupHeader';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Entries } from '@/features/cart/models/Entries';
import type { EntriesSectionList } from '@/features/cart/models/EntriesSectionList';
import { articlesOf } from '@/features/cart/models/entrySections';
import { createStyles } from '@/theme/createStyles';
import { keyOf } from '../lineFacts';
import type { PendingLine } from '../pendingLines';
import { BasketListItem } from './BasketListItem';
import { UndoStrip } from './UndoStrip';

interface Props {
  data: EntriesSectionList[];
  isConceptLogoVisible?: boolean;
  pending: readonly PendingLine[];
  /** Quantities on their way to the back end, by the key of their line. */
  chosen: Partial<Record<string, number>>;
  onQuantityChange: (entry: Entries, quantity: number) => void;
  onRemovePress: (entry: Entries) => void;
  onSavePress: (entry: Entries) => void;
  onUndoPress: (key: string) => void;
  onProductPress: (entry: Entries) => void;
}

/** The lines of the basket, those of each concept together. */
export function BasketList({
  data,
  isConceptLogoVisible = ConfigHelper.shouldShowConceptLogosInCartFlow(),
  pending,
  chosen,
  onUndoPress,
  ...presses
}: Props) {
  if (data.length === 0) return null;
  return (
    <View style={styles.list} testID="slBasketItems">
      {data.map((section) => (
        <View key={section.title} style={styles.section}>
          {isConceptLogoVisible && section.concept && (
            <BasketGroupHeader
              source={section.concept.imageUrl && `https:${section.concept.imageUrl}`}
              title={section.concept.name}
              code={section.concept.code}
            />
          )}
          {articlesOf(section.data).map((entry, at) => {
            const key = keyOf(entry);
            const leaving = pending.find((line) => line.key === key);
            return (
              <View key={key} style={at > 0 && styles.divided}>
                {leaving ? (
                  <UndoStrip pending={leaving} onUndoPress={onUndoPress} />
                ) : (
                  <BasketListItem entry={entry} chosenQuantity={chosen[key]} {...presses} />
                )}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  list: { gap: 8 },
  section: { backgroundColor: colors.white, paddingHorizontal: layout.screenPadding },
  divided: { borderTopWidth: 1, borderColor: colors.veryLightGray },
}));
