/*
 * Runs the developer screen through complete rounds of editing, storing and starting again, and
 * checks the search and the report parser on their own. The app's start is played by calling
 * startDeveloperOptions, configuration.use and applyChangedSections, with AppProcess.restart
 * replaced so that nothing really restarts. The configuration and the developer options are module
 * state shared by the tests, so the tests that enable the options turn them off at the end.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { configuration } from '@/config/configuration';
import { DeveloperConfig, enableDeveloperOptions } from '@/config/DeveloperConfig';
import { AppProcess } from '@/platform/AppProcess';
import { SystemAlert } from '@/platform/SystemAlert';
import { renderScreen } from '@/testing/render';
import { DeveloperScreen } from './DeveloperScreen';
import { applyChangedSections, startDeveloperOptions } from './developerOptions';
import { searchConfiguration } from './editor/searchConfiguration';
import { readReport } from './reports/reportData';

/**
 * The async act lets state updates and promises begun by the click settle before the next step
 * looks at the screen.
 */
const press = (name: string) => act(async () => fireEvent.click(screen.getByRole('button', { name })));
const type = (text: string) =>
  fireEvent.change(screen.getByTestId('dialogValue'), { target: { value: text } });

test('a tester’s changes apply from the next start, and can be undone', async () => {
  const restart = vi.spyOn(AppProcess, 'restart').mockReturnValue();
  // Answers an alert at once with its last button, so removing a list item needs no further step
  // in the test.
  vi.spyOn(SystemAlert, 'show').mockImplementation(({ buttons }) => buttons.at(-1)?.onPress?.());
  const settings = { slots: ['a', 'b'], color: { color: 'red' }, isBlogVisible: true };
  configuration.use(settings);
  await startDeveloperOptions();
  // Takes the configuration set above as the reference, so it has to run after configuration.use
  // and before the screen renders.
  applyChangedSections();
  await renderScreen(DeveloperScreen);

  await act(async () =>
    fireEvent.click(screen.getByRole('switch', { name: 'Look for over-the-air updates' })),
  );
  await act(async () => fireEvent.click(screen.getByRole('tab', { name: 'App Configurations' })));
  // The list goes from a, b to a by the removal, then to new, a, since an added item is put first.
  // Changing slots.1 gives new, changed.
  await press('slots');
  await press('Remove 1');
  await press('Add or reset list items');
  type('new');
  await press('Apply');
  await press('slots.1');
  type('changed');
  await press('Apply');
  // A setting may have the same name as its parent.
  await press('color');
  await press('color.color');
  type('blue');
  await press('Apply');
  await act(async () => fireEvent.click(screen.getByRole('switch', { name: 'isBlogVisible' })));
  // The edits are still only in the screen's state, so the running configuration has to be
  // unchanged.
  expect(configuration.current()).toMatchObject(settings);

  await press('Apply and restart');
  expect(restart).toHaveBeenCalled();
  // Plays the next start: the stored options are read, the same configuration is loaded again, and
  // the changes are laid over it.
  await startDeveloperOptions();
  configuration.use(settings);
  applyChangedSections();
  expect(configuration.current()).toEqual({
    slots: ['new', 'changed'],
    color: { color: 'blue' },
    isBlogVisible: false,
  });
  expect(ConfigHelper.isBlogVisible()).toBe(false);
  // Only the switched setting is stored. The others stay out, so they keep following their
  // defaults.
  expect(DeveloperConfig.devSettings).toEqual({ codepushEnabled: false });

  // The screen is still mounted with its edited list. Reset brings back the loaded list, whose
  // first item is a.
  await press('Add or reset list items');
  await press('Reset');
  expect(screen.getByRole('button', { name: 'slots.0' }).textContent).toBe('a');
  enableDeveloperOptions(false);
});

test('a setting that was changed back, or reset with all others, follows the configuration again', async () => {
  vi.spyOn(AppProcess, 'restart').mockReturnValue();
  const start = async (published: object) => {
    await startDeveloperOptions();
    // Uses a copy, so that the object given by the test is not the one the configuration holds.
    configuration.use({ ...published });
    applyChangedSections();
    return configuration.current();
  };
  const openSettings = async () => {
    // Removes the earlier screen first, because a mounted one would keep its old choices and its
    // buttons would be found twice.
    cleanup();
    await renderScreen(DeveloperScreen);
    await act(async () => fireEvent.click(screen.getByRole('tab', { name: 'App Configurations' })));
  };
  const turn = (name: string) => act(async () => fireEvent.click(screen.getByRole('switch', { name })));

  await start({ isOne: true, isOther: true });
  await openSettings();
  await turn('isOne');
  // The second turn brings isOne back to the loaded value, so it is not stored and follows the
  // next configuration to false. isOther is turned once and stays false although true is
  // published.
  await turn('isOne');
  await turn('isOther');
  await press('Apply and restart');
  expect(await start({ isOne: false, isOther: true })).toEqual({ isOne: false, isOther: false });

  await openSettings();
  await press('Reset all settings');
  await press('Apply and restart');
  expect(await start({ isOne: true, isOther: true })).toEqual({ isOne: true, isOther: true });
  enableDeveloperOptions(false);
});

test('the search finds nested settings, and shows them within their parents', () => {
  const settings = { a: { b: { Deep: 1 } }, c: { d: 2 } };
  expect(searchConfiguration(settings, 'deep')).toEqual({ a: settings.a });
  // The case is ignored: "D" matches both Deep and d, so both top-level entries remain.
  expect(searchConfiguration(settings, 'D')).toEqual(settings);
  // The text is compared with the whole dotted path, so it may span several levels.
  expect(searchConfiguration(settings, 'a.b.deep')).toEqual({ a: settings.a });
  // With the prefix, the paths begin with "top", so only c matches and a is left out.
  expect(searchConfiguration(settings, 'top.c', 'top')).toEqual({ c: settings.c });
});

test.each([
  ['{"homeToPLP":[1,2]}', undefined],
  ['{"homeToPLP":', 'JSON parsing failed.'],
  ['{"homeToPLP":"fast"}', 'Invalid JSON file. Please import a valid JSON report.'],
  ['[1]', 'Invalid JSON file. Please import a valid JSON report.'],
])('importing the report %s gives the error: %s', (text, failure) => {
  // A row without an error text expects the report to be read unchanged.
  if (failure) expect(() => readReport(text)).toThrow(failure);
  else expect(readReport(text)).toEqual(JSON.parse(text));
});
