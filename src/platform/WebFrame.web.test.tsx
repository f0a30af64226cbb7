import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { WebFrame } from './WebFrame.web';

test('HTML given by the app runs in a sandboxed frame, even if it contains a form', () => {
  render(
    <WebFrame
      source={{ html: '<form action="https://maker.example/newsletter"><input name="mail"></form>' }}
      title="Guide"
    />,
  );
  expect(screen.getByTitle('Guide').getAttribute('sandbox')).toBe('allow-scripts allow-forms');
});

test('a page cannot pretend to be on another host', () => {
  const onMove = vi.fn(() => 'follow' as const);
  render(<WebFrame source={{ html: '<p>' }} title="Page" onMove={onMove} />);
  const { contentWindow } = screen.getByTitle<HTMLIFrameElement>('Page');
  for (const url of ['https://shop.example/help', 'https://other.example/x']) {
    const news = { source: contentWindow, origin: 'https://other.example', data: { frame: 'opened', url } };
    fireEvent(window, new MessageEvent('message', news));
  }
  expect(onMove.mock.calls).toEqual([['https://other.example/x', false]]);
});
