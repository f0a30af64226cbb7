/*
 * Lays out the basket by section, then by group of lines joined by an offer, then by line. Each
 * line is looked up among the pending ones by its key: a match shows an undo strip in its place,
 * otherwise the normal item appears. The list holds no state, and every press goes up to the
 * parent through callbacks.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { BasketGroupHeader } from '@/components/product/BasketGroupHeader';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import { type ConceptSection, flattenEntries } from '@/features/cart/models/entrySections';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { groupByOffer } from '@/features/orders/models/groupByOffer';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { BasketListItem } from '../lines/BasketListItem';
import { JoinedLines } from '../lines/JoinedLines';
import { keyOf } from '../lines/lineFacts';
import type { PendingLine } from '../lines/pendingLines';
import { UndoStrip } from '../lines/UndoStrip';

/**
 * Both pending props are matched by keyOf, so the parent must build its keys with that same
 * function.
 */
interface Props {
  data: ConceptSection[];
  pending: readonly PendingLine[];
  /**
   * Quantities by line key. A line without an entry gets undefined as its chosen quantity.
   */
  pendingQuantities: Partial<Record<string, number>>;
  isFast: (entry: CartLine) => boolean;
  onQuantityChange: (entry: CartLine, quantity: number) => void;
  onRemovePress: (entry: CartLine) => void;
  onSavePress: (entry: CartLine) => void;
  /**
   * Takes the key rather than the line, unlike the other callbacks, which is why it is kept out of
   * the props spread onto each item.
   */
  onUndoPress: (key: string) => void;
  onProductPress: (entry: CartLine) => void;
}

/**
 * A line without an offer still forms a group, one that holds just itself.
 */
interface Group {
  /** The first line, which names the offer of all. */
  leader: CartLine;
  /**
   * What is drawn as rows. On Hybris these come from flattening the leader, so the leader itself
   * need not be the first of them.
   */
  lines: CartLine[];
}

/** Lines that one offer joins. Hybris sends them as one line, Broadleaf names the offer with each. */
const groupJoinedLines = (lines: CartLine[]): Group[] =>
  isHybris
    ? lines.map((leader) => ({ leader, lines: flattenEntries([leader]) }))
    : groupByOffer(lines).map(({ entries }) => ({ leader: entries[0], lines: entries }));

/** The lines of the basket, those of each concept together. */
export function BasketList({ data, pending, pendingQuantities, isFast, onUndoPress, ...presses }: Props) {
  // The fallback applies only to null or undefined: an experiment value of false hides the logos
  // even where the configuration would show them.
  const isConceptLogoVisible =
    useSelector(ExperimentSelector.areConceptLogosShown) ?? ConfigHelper.shouldShowConceptLogosInCartFlow();
  // Comes after the selector because hooks must run in the same order on every render.
  if (data.length === 0) return null;
  const pendingLineOf = (entry: CartLine) => pending.find(({ key }) => key === keyOf(entry));
  // The wrapping view carries the key and the divider, so a line keeps its place and border when
  // it switches between item and undo strip.
  const row = (entry: CartLine, isJoined: boolean, isDivided: boolean) => {
    const key = keyOf(entry);
    const pendingLine = pendingLineOf(entry);
    return (
      <View key={key} style={isDivided && styles.divided}>
        {pendingLine ? (
          <UndoStrip pending={pendingLine} onUndoPress={onUndoPress} />
        ) : (
          <BasketListItem
            entry={entry}
            chosenQuantity={pendingQuantities[key]}
            isJoined={isJoined}
            isFast={isFast(entry)}
            {...presses}
          />
        )}
      </View>
    );
  };
  return (
    <View style={styles.list} testID="slBasketItems">
      {data.map((section) => (
        <View key={section.title} style={styles.section}>
          {isConceptLogoVisible && section.concept && (
            <BasketGroupHeader
              source={section.concept.imageUrl}
              title={section.concept.name}
              code={section.concept.code}
            />
          )}
          {groupJoinedLines(section.data).map(({ leader, lines }, at) => {
            // A lone line that has entries of its own still gets the joined frame.
            const isJoined = lines.length > 1 || leader.hasEntries;
            // Dividers are drawn at two levels. For groups [A, B] and [C], B gets its line here
            // because its place is 1, and C gets one from the group's view because its group is at
            // 1. A, first in both, has none.
            const rows = lines.map((entry, place) => row(entry, isJoined, place > 0));
            return (
              <View key={keyOf(lines[0])} style={at > 0 && styles.divided}>
                {isJoined ? (
                  <JoinedLines leader={leader} isChanging={lines.some(pendingLineOf)}>
                    {rows}
                  </JoinedLines>
                ) : (
                  rows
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
