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
  const move = (address: string) => frame.props.onMove?.(address);
  expect([page, `${page}/new`].map(move)).toEqual(['follow', 'follow']);
  frame.props.onLoaded?.();
  expect([`${page}/new#`, `${page}/new#men`, page].map(move)).toEqual(['follow', 'follow', 'follow']);
  expect(openLink).not.toHaveBeenCalled();
  expect(move('/c/shoes')).toBe('stop');
  expect(openLink).toHaveBeenCalledWith('/c/shoes');
});
