import { act, render } from '@testing-library/react';
import type { ReactNode } from 'react';
import type { MapMarkerProps } from 'react-native-maps';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { MapMarker } from './MapViewProps';

const drawings = vi.hoisted(() => new Map<string, boolean | undefined>());
vi.mock('react-native-svg', () => ({ SvgXml: () => null }));
vi.mock('react-native-maps', () => ({
  PROVIDER_GOOGLE: 'google',
  default: ({ children }: { children?: ReactNode }) => children,
  Marker({ title, tracksViewChanges }: MapMarkerProps) {
    drawings.set(title!, tracksViewChanges);
    return null;
  },
}));

/** Imported by name only, because the package has other types for browsers. */
const { MapView } = await vi.importActual<typeof import('./MapView')>('./MapView.native');

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a pin is drawn when it comes or changes its look, and not in every frame', () => {
  const pin = (title: string, color: string): MapMarker => ({
    ...{ id: title, title, color, size: 36, latitude: 25, longitude: 55 },
  });
  const region = { latitude: 25, longitude: 55, latitudeDelta: 1, longitudeDelta: 1 };
  const mapWith = (...markers: MapMarker[]) => (
    <MapView title="Stores" language="en" {...{ region, markers }} />
  );
  const { rerender } = render(mapWith(pin('mall', 'black'), pin('souk', 'black')));
  expect(Object.fromEntries(drawings)).toEqual({ mall: true, souk: true });
  act(() => void vi.runAllTimers());
  expect(Object.fromEntries(drawings)).toEqual({ mall: false, souk: false });
  rerender(mapWith(pin('mall', 'black'), pin('souk', 'red')));
  expect(Object.fromEntries(drawings)).toEqual({ mall: false, souk: true });
});
