import { expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { WebFrameProps } from '@/platform/WebFrameProps';
import { renderScreen } from '@/testing/render';
import { PageContext } from '../renderer/PageContext';
import { StaticWebSlot } from './StaticWebSlot';

const frame = vi.hoisted(() => ({ props: {} as WebFrameProps }));
vi.mock('@/platform/WebFrame', () => ({
  WebFrame(props: WebFrameProps) {
    frame.props = props;
    return null;
  },
}));

test('an embedded page may redirect while it loads; later only its links to other pages open in the app', async () => {
  const openLink = vi.fn();
  const name = 'staticWebContent-sizes';
  await renderScreen(() => (
    <PageContext value={{ openLink }}>
      <StaticWebSlot name={name} verticalSlotIndex={1} />
    </PageContext>
  ));
  const page = ConfigHelper.getStaticWebURL(name);
  const move = (hasLoaded: boolean, ...addresses: string[]) =>
    addresses.map((address) => frame.props.onMove?.(address, hasLoaded));
  expect(move(false, page, `${page}/new`)).toEqual(['follow', 'follow']);
  expect(move(true, `${page}/new#`, `${page}/new#men`, page)).toEqual(['follow', 'follow', 'follow']);
  expect(openLink).not.toHaveBeenCalled();
  expect(move(true, '/c/shoes')).toEqual(['stop']);
  expect(openLink).toHaveBeenCalledWith('/c/shoes');
});
