import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { type ReactElement, useState } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { isHybris } from '@/root';
import { renderScreen } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { FormRadioGroup } from './FormRadioGroup';
import { PriceSlider } from './PriceSlider';
import { SearchBar } from './SearchBar';
import { SearchFace } from './SearchFace';
import { ToggleSwitch } from './ToggleSwitch';
import { useFormProps } from './useFormProps';

let redraw: (element: ReactElement) => void;

const draw = (element: ReactElement) =>
  renderScreen(() => {
    const [content, setContent] = useState(element);
    redraw = (next) => act(() => setContent(next));
    return content;
  });

beforeEach(() => runAs());
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

it.each([
  [false, 'ArrowRight', 120],
  [true, 'ArrowLeft', 120],
  [true, 'ArrowRight', 80],
])('the price slider (right to left: %j) moves with %s to %d', async (isRTL, key, expected) => {
  runAs({ isRTL });
  const onMove = vi.fn();
  await draw(
    <PriceSlider options={{ min: 0, max: 2000, selectedMin: 100, selectedMax: 800 }} onMove={onMove} />,
  );
  fireEvent.keyDown(screen.getByTestId('sldMinPrice'), { key });
  expect(onMove.mock.calls).toEqual([[[expected, 800]]]);
});

function Sizes() {
  const formProps = useFormProps({ initialValues: { size: 'M' }, onSubmit: () => {} });
  const options = ['S', 'M', 'L'].map((value) => ({ label: value, value }));
  return <FormRadioGroup formProps={formProps} name="size" options={options} />;
}

it.each([
  [false, 'ArrowRight', 'L'],
  [true, 'ArrowRight', 'S'],
  [false, 'ArrowDown', 'L'],
])('radio buttons (right to left: %j) are one tab stop, in which %s chooses %s', async (isRTL, key, next) => {
  runAs({ isRTL });
  await draw(<Sizes />);
  const nameOf = (radio: HTMLElement) => radio.getAttribute('aria-label');
  const stops = () => screen.getAllByRole('radio').filter(({ tabIndex }) => tabIndex === 0);
  await vi.waitFor(() => expect(stops().map(nameOf)).toEqual(['M']));
  stops()[0].focus();
  fireEvent.keyDown(stops()[0], { key });
  expect(stops().map(nameOf)).toEqual([next]);
  expect(stops()[0].getAttribute('aria-checked')).toBe('true');
  expect(document.activeElement).toBe(stops()[0]);
});

it('a toggle switch shows its parent’s value, and reports the opposite of its last press', async () => {
  const onToggle = vi.fn();
  await draw(<ToggleSwitch onToggle={onToggle} />);
  const toggle = screen.getByRole('switch');
  fireEvent.click(toggle);
  fireEvent.click(toggle);
  expect(toggle.getAttribute('aria-checked')).toBe('false');
  redraw(<ToggleSwitch value onToggle={onToggle} />);
  expect(toggle.getAttribute('aria-checked')).toBe('true');
  fireEvent.click(toggle);
  redraw(<ToggleSwitch value disabled onToggle={onToggle} />);
  fireEvent.click(toggle);
  expect(onToggle.mock.calls).toEqual([[true], [false], [false]]);
});

const input = () => screen.getByTestId('tiSearchInput') as HTMLInputElement;
const type = (value: string) => fireEvent.change(input(), { target: { value } });
const endButton = () => screen.queryByTestId(/^ico/);

it('the search bar has a button that clears its text, once there is some', async () => {
  const onChangeText = vi.fn();
  await draw(<SearchBar onChangeText={onChangeText} />);
  expect(endButton()).toBeNull();
  type('s');
  expect(endButton()?.dataset.testid).toBe(isHybris ? 'icoclear' : 'icocancel');
  fireEvent.click(endButton() as HTMLElement);
  expect(onChangeText.mock.calls).toEqual([['s'], ['']]);
  expect(input().value).toBe('');
});

it('a double tap that clears the search bar leads back into it, and does not open the microphone', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const onVoicePress = vi.fn();
  await draw(<SearchBar onVoicePress={onVoicePress} />);
  type('s');
  fireEvent.click(endButton() as HTMLElement);
  endButton()?.focus();
  fireEvent.click(endButton() as HTMLElement);
  expect(document.activeElement).toBe(input());
  expect(onVoicePress).not.toHaveBeenCalled();
  vi.advanceTimersByTime(500);
  fireEvent.click(endButton() as HTMLElement);
  expect(onVoicePress).toHaveBeenCalledOnce();
});

it('the search bar searches for the typed text when Enter is pressed', async () => {
  const onSubmit = vi.fn();
  await draw(<SearchBar onSubmit={onSubmit} />);
  type('shirt');
  fireEvent.keyDown(input(), { key: 'Enter' });
  expect(onSubmit.mock.calls).toEqual([[{ text: 'shirt' }]]);
});

it('a press on any part of a page’s search field opens the search', async () => {
  const onPress = vi.fn();
  await draw(<SearchFace searchString="shirt" onPress={onPress} />);
  fireEvent.keyDown(input(), { key: 'Enter' });
  fireEvent.click(endButton() as HTMLElement);
  fireEvent.click(input().parentElement as HTMLElement);
  expect(onPress).toHaveBeenCalledTimes(3);
  expect(input().value).toBe('shirt');
});

it.runIf(!isHybris)('an empty search field shows one suggestion after another', async () => {
  const face = (props: object) => (
    <SearchFace
      onPress={vi.fn()}
      searchPlaceholderTexts={[
        { value: 'sixteen letters.' },
        { value: null },
        {},
        { value: 'seventeen letters' },
      ]}
      {...props}
    />
  );
  await draw(face({}));
  vi.useFakeTimers();
  redraw(face({ key: 'timed' }));
  expect(screen.getByText('"sixteen letters."')).toBeTruthy();
  act(() => vi.advanceTimersByTime(3000));
  expect(screen.getByText('"seventeen letter…"')).toBeTruthy();
  act(() => vi.advanceTimersByTime(3000));
  expect(screen.getByText('"sixteen letters."')).toBeTruthy();
  redraw(face({ key: 'timed', searchString: 's' }));
  expect(screen.queryByText(/letters/)).toBeNull();
});
