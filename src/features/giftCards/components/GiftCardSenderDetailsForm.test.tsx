/*
 * Tests how the sender form confirms a phone number: a code is requested, read from the recorded
 * messages and typed in. Two of the tests hold answers back to bring about an awkward order of
 * events, namely a number edited during the check of its code, and a sheet reopened during
 * sending. The last one enters wrong codes until the shopper is referred to customer care.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { expect, test, vi } from 'vitest';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { holdBack } from '@/testing/shop';
import { sentMessages } from '@/testing/shoppers';
import { GiftCardSenderDetailsForm } from './GiftCardSenderDetailsForm';

/**
 * The numbers fit the country that openForm sets, nine digits for ae and eight for kw. The form
 * requests a code only for a number of the locale's exact length.
 */
const [ownNumber, otherNumber] = isHybris ? ['501234567', '507654321'] : ['51112233', '51113322'];

/**
 * The async callback makes act wait, so React has applied the updates that follow the click before
 * the test goes on.
 */
const press = (element: HTMLElement) => act(async () => void fireEvent.click(element));
const type = (testId: string, value: string) =>
  act(async () => void fireEvent.change(screen.getByTestId(testId), { target: { value } }));

async function openForm() {
  await LocaleService.setLocale({ country: isHybris ? 'ae' : 'kw' });
  await phone.begin();
  // The component fills this ref with its form, which lets a test submit without a button outside
  // the component.
  const form: ComponentProps<typeof GiftCardSenderDetailsForm>['form'] = { current: undefined };
  const submit = vi.fn();
  await renderScreen(
    () => (
      <GiftCardSenderDetailsForm
        form={form}
        sender={{ customerName: 'Salma Habib', email: 'salma@example.com', mobileNumber: ownNumber }}
        onSubmitPress={submit}
      />
    ),
    { store: phone.store },
  );
  return { form, submit };
}

// In both cases the number is typed again while the check is held back. If it is the same number,
// the late answer counts and submit is called once; if it is another one, the answer is ignored
// and submit is not called.
test.each([
  ['the number that it was sent to', ownNumber, 1],
  ['no number that was typed meanwhile', otherNumber, 0],
])('a code whose check ends late verifies %s', async (_, typed, times) => {
  const { form, submit } = await openForm();
  await press(screen.getByRole('button', { name: 'Verify' }));
  await screen.findByTestId('txtCode1');
  // The code is the first run of five digits in the latest message.
  await type('txtCode1', /\d{5}/.exec(sentMessages().at(-1)!.text)![0]);
  // From here on answers wait until letThrough is called, which leaves time to change the number
  // before the result arrives.
  const letThrough = holdBack(() => true);
  await press(screen.getByTestId('btnIsSubmitButton'));
  await press(screen.getByTestId('btnChangeNumber'));
  await type('txtCollectorNumber', typed);
  letThrough();
  await allQuiet();
  await act(async () => form.current!.handleSubmit());
  await allQuiet();
  expect(submit).toHaveBeenCalledTimes(times);
});

test('when the sheet is closed and opened again while the code is being sent, it is sent only once', async () => {
  await openForm();
  // Comparing with the count from before means that the list need not start out empty.
  const before = sentMessages().length;
  const letThrough = holdBack(() => true);
  const verify = screen.getByRole('button', { name: 'Verify' });
  await press(verify);
  fireEvent.keyDown(document, { key: 'Escape' });
  // The spinner disappears with the sheet, although the request is still held back; the second
  // press then meets a request under way.
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  await press(verify);
  await screen.findByRole('progressbar');
  letThrough();
  await screen.findByTestId('txtCode1');
  expect(sentMessages()).toHaveLength(before + 1);
});

test('a shopper who has entered too many wrong codes is told whom to call', async () => {
  await openForm();
  await press(screen.getByRole('button', { name: 'Verify' }));
  await screen.findByTestId('txtCode1');
  const right = /\d{5}/.exec(sentMessages().at(-1)!.text)![0];
  // After three wrong codes the error is expected to mention customer care.
  for (let time = 0; time < 3; time++) {
    // Picks a code that is certainly wrong: 00000, or 11111 should the right one be 00000.
    await type('txtCode1', right === '00000' ? '11111' : '00000');
    await press(screen.getByTestId('btnIsSubmitButton'));
    await screen.findByTestId('errCode');
  }
  await waitFor(() => expect(screen.getByTestId('errCode').textContent).toContain('customer care'));
});
