/*
 * Draws one row of a page. A name that a local slot accepts gets that slot's own view, with or
 * without editors' content; any other row gets a widget for each component whose type is in the
 * table.
 */
import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { WidgetBoundary } from '@/components/wrappers/WidgetBoundary';
import { localSlotFor } from './localSlots';
import type { PageRow } from './pageRows';
import { widgets } from './widgets';

function Content({ row }: { row: PageRow }) {
  const { name, index, slot } = row;
  const local = localSlotFor(name);
  if (local) {
    return (
      <WidgetBoundary name={name}>
        <local.Draw name={name} slot={slot} verticalSlotIndex={index} />
      </WidgetBoundary>
    );
  }
  return slot?.components.map((component, at) => {
    const Draw = widgets[component.type];
    return (
      Draw && (
        <WidgetBoundary key={at} name={`${component.type} in ${name}`}>
          <Draw component={component} slotId={slot.slotId} verticalSlotIndex={index} />
        </WidgetBoundary>
      )
    );
  });
}

/** A slot of a page with its components. */
export const PageRowView = memo(function PageRowView({ row }: { row: PageRow }) {
  // The unused result is deliberate: the hook redraws the row when the window changes size, though
  // `memo` sees the same `row`.
  useWindowDimensions();
  return (
    <View testID={`slot-${row.name}`}>
      <Content row={row} />
    </View>
  );
});
