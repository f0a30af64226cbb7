/*
 * Checks how the block above the page fades as the list scrolls, in two scroll modes taken from
 * the configuration. Each row sets the mode, renders, scrolls and reads the opacity.
 */
import { act, fireEvent, render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { CollapsibleToolBar } from './CollapsibleToolBar';

// An undefined opacity means that no element with the pinnedBlock id is found.
test.each<[mode: string, scrolled: number, opacity: string | undefined]>([
  ['Offset', 178, '1'],
  ['Offset', 267, '0.5'],
  ['Offset', 400, '0'],
  ['Sticky', 267, undefined],
])(
  'in the mode %s, scrolled by %s, the block above the page has the opacity %s',
  (mode, scrolled, opacity) => {
    // Set before rendering, so that the first render already has the mode.
    configuration.change({ designToken: { isEnabled: true, pdp: { productScrollBehaviourMode: mode } } });
    const page = render(
      <CollapsibleToolBar toolBar="Pictures" toolBarHeight={300}>
        {null}
      </CollapsibleToolBar>,
    );
    const list = page.getByTestId('productPage');
    list.scrollTop = scrolled;
    act(() => void fireEvent.scroll(list));
    expect(page.queryByTestId('pinnedBlock')?.style.opacity).toBe(opacity);
  },
);
