/*
 * Renders HtmlText into a DOM and checks what a shopper would see and press: the text, the links,
 * the pictures and the table rows. Most tests are tables of markup and expected result, where
 * undefined means that nothing may be opened or drawn. Markup that tries to run code would set
 * window.ran, so that property must never appear.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { View } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { HtmlText, type RenderBlock } from './HtmlText';

// The queries search the whole document, and getByText throws on two matches: the 'here' of one
// case has to be gone before the next.
afterEach(cleanup);

// List markers are part of the text content, and blocks are joined without a separator, hence
// '•One•Two'. The 5000 nested divs go far beyond the parser's depth limit, yet their text has to
// show.
test.each([
  ['<p>Wash <b>cold</b> &amp; dry</p>', 'Wash cold & dry'],
  ['a &valueOf; b', 'a &valueOf; b'],
  ['&le; 38 cm, &Aacute;', '≤ 38 cm, Á'],
  ['<a title= "5 > 4" href="/x">text</a>', 'text'],
  ['<ul><li>One<li>Two</ul>', '•One•Two'],
  ['<ol><li>One</li><li>Two</li></ol>', '1.One2.Two'],
  ['a < b and 5 > 3', 'a < b and 5 > 3'],
  ['<p title="1 > 0">Quoted</p>', 'Quoted'],
  ['Before<script>window.ran = 1</script><style>p{}</style><!-- <b>no</b> --> after', 'Before after'],
  ['<script>window.ran = 1', ''],
  [
    '<img src=x onerror="window.ran = 1"><svg onload="window.ran = 1"></svg><iframe src="/x"></iframe>Seen',
    'Seen',
  ],
  ['&lt;script&gt;window.ran = 1&lt;/script&gt;', '<script>window.ran = 1</script>'],
  [`${'<div>'.repeat(5000)}deep`, 'deep'],
])('shows only the text of $0, and runs nothing in it', (html, text) => {
  const { container } = render(<HtmlText value={html} />);
  expect(container.textContent).toBe(text);
  // The img is included because 'x' is not an address that pictureIn accepts.
  expect(container.querySelector('script, iframe, svg, img, [onerror], [onload]')).toBeNull();
  expect(window).not.toHaveProperty('ran');
});

// The parser decodes entities in attributes first, so &#10; arrives as a real line break within
// the scheme.
test.each([
  ['https://example.com/a?b=1&amp;c=2', 'https://example.com/a?b=1&c=2'],
  ['mailto:help@example.com', 'mailto:help@example.com'],
  ['/offers', '/offers'],
  ['javascript:window.ran=1', undefined],
  ['JaVa&#10;Script:window.ran=1', undefined],
  [' &#1;javascript:window.ran=1', undefined],
  ['data:text/html,<b>x</b>', undefined],
  ['intent://scan/#Intent;end', undefined],
  ['file:///etc/passwd', undefined],
])('a link to %s opens %s', (address, opened) => {
  const open = vi.fn();
  render(<HtmlText value={`<a href="${address}">here</a>`} onLinkPress={open} />);
  // The text of a refused link is still drawn, so it can be found and clicked in each case.
  fireEvent.click(screen.getByText('here'));
  // Comparing all calls checks the number of presses as well as the address.
  expect(open.mock.calls).toEqual(opened ? [[opened]] : []);
});

// In the first case the picture stands between blanks in its paragraph, which must neither hide it
// nor draw a second one.
test.each([
  [
    '<h2>How to measure</h2><p> <img alt="Chest and hips" src="https://pictures.test/guide.png"> </p>',
    'https',
  ],
  // The content of tests comes without encryption.
  ['<img alt="Chest and hips" src="//pictures.test/guide.png">', 'http'],
  ['<img alt="Chest and hips" src="javascript:window.ran=1"><img src="data:image/png;base64,x">', undefined],
])('draws the pictures of $0', (html, scheme) => {
  const { container } = render(<HtmlText value={html} />);
  const addresses = [...container.querySelectorAll('img')].map(({ src, alt }) => [src, alt]);
  expect(addresses).toEqual(scheme ? [[`${scheme}://pictures.test/guide.png`, 'Chest and hips']] : []);
});

// The picture makes the link a block, so this goes through the Touchable in HtmlBlock, not through
// Inline.
test('a linked picture opens its link', () => {
  const open = vi.fn();
  const html = '<a href="/offers"><img alt="Sale" src="https://pictures.test/sale.png"></a>';
  render(<HtmlText value={html} onLinkPress={open} />);
  fireEvent.click(screen.getByAltText('Sale'));
  expect(open.mock.calls).toEqual([['/offers']]);
});

// The blank between the cells must vanish, while the one after 38 stays, because it isn't at the
// edge of its cell.
test('rows of a table can have another frame around their cells', () => {
  const rows = '<tr><td>M</td> <td>38 <b>cm</b></td></tr><tr><td>L</td><td>40 cm</td></tr>';
  const renderRow: RenderBlock = (node, renderChildren) =>
    node.name === 'tr' ? <View role="row">{renderChildren()}</View> : undefined;
  render(<HtmlText value={`Sizes<table>${rows}</table>`} renderBlock={renderRow} />);
  expect(screen.getAllByRole('row').map(({ textContent }) => textContent)).toEqual(['M38 cm', 'L40 cm']);
});

// Counts elements, as an empty cell leaves no trace in the text. Each row has one empty cell and
// must still have two children.
test('an empty cell keeps its column', () => {
  const rows = '<tr><th></th><th>Chest</th></tr><tr><td>M</td> <td></td></tr>';
  const renderRow: RenderBlock = (node, renderChildren) =>
    node.name === 'tr' ? <View role="row">{renderChildren()}</View> : undefined;
  render(<HtmlText value={`<table>${rows}</table>`} renderBlock={renderRow} />);
  expect(screen.getAllByRole('row').map(({ childElementCount }) => childElementCount)).toEqual([2, 2]);
});
