import { memo, useDeferredValue, useState } from 'react';
import { View } from 'react-native';
import { WidgetBoundary } from '@/components/wrappers/WidgetBoundary';
import { Drawing } from '@/platform/Drawing';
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

/** One slot of a page with all its components. */
export const PageRowView = memo(function PageRowView({ row }: { row: PageRow }) {
  return (
    <View testID={`slot-${row.name}`}>
      <Content row={row} />
    </View>
  );
});

/** Of a row that has not been drawn yet: about as much as most take. */
const USUAL = 280;
const heights = new WeakMap<PageRow, number>();

/**
 * The same below the edge of the screen, drawn little by little between the frames of a moving page. It first takes
 * the room that it had when it was last seen.
 */
export const LaterRowView = memo(function LaterRowView({ row }: { row: PageRow }) {
  const isDue = useDeferredValue(true, false);
  const [height] = useState(() => heights.get(row) ?? USUAL);
  return (
    <View
      onLayout={({ nativeEvent }) => isDue && heights.set(row, nativeEvent.layout.height)}
      style={isDue ? Drawing.sleeping(height) : { height }}
    >
      {isDue && <PageRowView row={row} />}
    </View>
  );
});
