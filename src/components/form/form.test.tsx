/*
 * Drives a small form with an e-mail field, a phone field and a button through the DOM, to test
 * validation, submission, late filling and errors from the back end together. Each test starts
 * with a freshly rendered form for the country 'ae'. The component hands its form object and state
 * setters to module variables, through which tests reach what a shopper can't. Mocks stand for the
 * submit handler and for the work that fills in fields, so a test decides when each of them
 * finishes or fails.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { Profiler, useState } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { z } from 'zod';
import { ApiClientError } from '@/api/ApiClientError';
import type { CountryCode } from '@/config/countries';
import { LocaleService } from '@/i18n/LocaleService';
import { renderScreen } from '@/testing/render';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import type { FormOptions } from './createForm';
import { FormButton } from './FormButton';
import { FormField } from './FormField';
import type { FormProps } from './FormProps';
import { FormTextInput } from './FormTextInput';
import { FormUtils } from './FormUtils';
import { useFormProps } from './useFormProps';

interface Values {
  email: string;
  mobileNumber: string;
}

/**
 * A function rather than a constant, so the phone number pattern is fetched on each call and can
 * follow the country that a test has set.
 */
const schema = () =>
  z.object({
    email: z.email('not an address'),
    mobileNumber: z
      .string()
      .regex(PhoneNumberUtils.getPhoneNumberRegex(), 'not a number')
      .regex(FormUtils.numberRegex, 'no zero'),
  });

const onSubmit = vi.fn<FormOptions<Values>['onSubmit']>();
const untilFilled = vi.fn<() => Promise<void>>();
const redrawn = vi.fn();
/**
 * Form assigns these three on each render. Read them at the moment of use, because a copy taken
 * earlier may belong to an older render.
 */
let form: FormProps<Values>;
let setInitial: (values: Values) => void;
let hideNumber: (isHidden: boolean) => void;

function Form() {
  const { isdCode, phoneNumberLength } = LocaleService.current();
  const [initialValues, setInitialValues] = useState({ email: '', mobileNumber: '' });
  const [isHidden, setHidden] = useState(false);
  setInitial = setInitialValues;
  hideNumber = setHidden;
  form = useFormProps({ initialValues, validate: FormUtils.validate(schema), untilFilled, onSubmit });
  return (
    <>
      <FormField label="E-mail">
        <FormTextInput formProps={form} name="email" inputType="email" />
      </FormField>
      {!isHidden && (
        <Profiler id="number" onRender={redrawn}>
          <FormTextInput
            formProps={form}
            name="mobileNumber"
            inputType="phone"
            inputPrefixText={isdCode}
            maxLength={phoneNumberLength}
            label="Number"
          />
        </Profiler>
      )}
      <FormButton formProps={form} title="Send" />
    </>
  );
}

const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
const fieldValue = (label: string) => (screen.getByLabelText(label) as HTMLInputElement).value;
/**
 * The async act also lets promises that the press has started run on, so checks after it see their
 * first results.
 */
const send = () => act(async () => fireEvent.click(screen.getByText('Send')));

beforeEach(async () => {
  // The country has to be set before rendering, since Form reads the dialling code and the
  // number's length while it renders.
  await LocaleService.setLocale({ country: 'ae' });
  await renderScreen(Form);
});
afterEach(() => {
  cleanup();
  // Also removes return values and rejections that a test has set, which would otherwise leak into
  // the next one.
  vi.resetAllMocks();
});

it('says what is wrong with a field once the shopper has left it', async () => {
  type('E-mail', 'mona@');
  expect(screen.queryByText('not an address')).toBeNull();
  fireEvent.blur(screen.getByLabelText('E-mail'));
  await screen.findByText('not an address');
  // The number is empty and thus wrong too, but nobody has left that field yet.
  expect(screen.queryByText('not a number')).toBeNull();

  type('E-mail', 'mona@example.com');
  await waitFor(() => expect(screen.queryByText('not an address')).toBeNull());
});

it('focuses the first wrong field instead of sending', async () => {
  type('E-mail', 'mona@example.com');
  await send();
  await screen.findByText('not a number');
  // The e-mail is valid here, so the number is the first wrong field although it comes second.
  expect(document.activeElement).toBe(screen.getByLabelText('Number'));
  expect(onSubmit).not.toHaveBeenCalled();
});

it('renders only the field in which the shopper types', async () => {
  // Forgets the renders from beforeEach, so that only those caused by typing count.
  redrawn.mockClear();
  for (const text of ['m', 'mo', 'mona@example.com']) type('E-mail', text);
  expect(redrawn).not.toHaveBeenCalled();
});

it('ignores the rules of a field that is not on the screen', async () => {
  type('E-mail', 'mona@example.com');
  await act(async () => hideNumber(true));
  // The number is still empty, so the form can be valid only because the hidden field doesn't
  // count. Showing it again makes the form invalid below.
  expect(form.isValid).toBe(true);
  await send();
  expect(onSubmit).toHaveBeenCalledOnce();
  await act(async () => hideNumber(false));
  expect(form.isValid).toBe(false);
});

it('sends once however often it is pressed', async () => {
  let finish = () => {};
  // The promise runs its callback at once, so `finish` is already the real resolver when the form
  // gets the promise. Submission stays pending until the test calls it.
  onSubmit.mockReturnValue(new Promise<void>((resolve) => (finish = resolve)));
  type('E-mail', 'mona@example.com');
  type('Number', '501234567');
  await send();
  // The second attempt calls the form directly, so it tests the form's own guard and not just the
  // button's. `void` keeps act from waiting for the result.
  await act(async () => void form.handleSubmit());
  const isBusy = () => screen.getByTestId('btnIsSubmitButton').getAttribute('aria-busy') === 'true';
  expect(isBusy()).toBe(true);
  finish();
  await waitFor(() => expect(isBusy()).toBe(false));
  expect(onSubmit).toHaveBeenCalledOnce();
});

/** Lets the form fill in the number automatically, some time after the press. */
function fillLate(): (number: string) => void {
  let fill = (_number: string) => {};
  const work = new Promise<void>((resolve) => {
    // The value is set before the promise resolves, so the form finds the number when it stops
    // waiting. `form` is looked up only when the number is filled in.
    fill = (number) => {
      form.setFieldValue('mobileNumber', number);
      resolve();
    };
  });
  untilFilled.mockReturnValue(work);
  return (number) => fill(number);
}

it('waits for fields that are filled in automatically before it checks them', async () => {
  const fill = fillLate();
  type('E-mail', 'mona@example.com');
  await send();
  // The number is still empty at this point, so an error here would mean that the form had checked
  // it too early.
  expect(screen.queryByText('not a number')).toBeNull();
  expect(screen.getByTestId('btnIsSubmitButton').getAttribute('aria-busy')).toBe('true');
  await act(async () => fill('501234567'));
  const submittedValues = { email: 'mona@example.com', mobileNumber: '501234567' };
  // Comparing the whole list of calls proves both the arguments and that there was just one call.
  await waitFor(() => expect(onSubmit.mock.calls).toEqual([[submittedValues, form]]));
  expect(untilFilled).toHaveBeenCalledOnce();
});

it.each([
  ['mona@example.com', 1],
  ['mona@', 0],
])('sends the e-mail %s after the page was closed only if it is valid', async (email, calls) => {
  const fill = fillLate();
  type('E-mail', email);
  await send();
  // Unmounts the form while it still waits. The number arrives afterwards and is valid in both
  // cases, so the e-mail alone decides whether onSubmit is called.
  cleanup();
  await act(async () => fill('501234567'));
  expect(onSubmit).toHaveBeenCalledTimes(calls);
});

// An error whose subject is a field on the screen shows its own message there. For an unknown
// subject, the general message 'refused' appears in the form's error instead of 'odd'.
it.each([
  [{ errors: [{ subject: 'email', message: 'in use' }] }, 'errEmail', 'in use'],
  [{ errors: [{ subject: 'unknown', message: 'odd' }] }, 'errForm', 'refused'],
])('keeps what was typed when the back end answers %j', async (details, place, message) => {
  onSubmit.mockRejectedValue(new ApiClientError('refused', details));
  type('E-mail', 'mona@example.com');
  type('Number', '501234567');
  await send();
  expect((await screen.findByTestId(place)).textContent).toBe(message);
  expect([fieldValue('E-mail'), fieldValue('Number')]).toEqual(['mona@example.com', '501234567']);

  type('E-mail', 'ali@example.com');
  await waitFor(() => expect(screen.queryByText(message)).toBeNull());
});

it('shows an error above the button if its field is hidden', async () => {
  const details = { errors: [{ subject: 'mobileNumber', message: 'in use' }] };
  onSubmit.mockRejectedValue(new ApiClientError('refused', details));
  // Hiding the field also drops its rules, so the empty number doesn't stop the form from reaching
  // the back end.
  await act(async () => hideNumber(true));
  type('E-mail', 'mona@example.com');
  await send();
  expect((await screen.findByTestId('errForm')).textContent).toBe('refused');
});

it('takes initial values that arrive late, except where the shopper has typed', async () => {
  type('E-mail', 'own@example.com');
  // Both values arrive at once, but only the untouched number field takes its new one.
  await act(async () => setInitial({ email: 'stored@example.com', mobileNumber: '501234567' }));
  expect([fieldValue('E-mail'), fieldValue('Number')]).toEqual(['own@example.com', '501234567']);
});

// The last column is either the number that is sent or the error, recognised by its first word.
// Numbers lose a code or zero only if they are too long: '96512345' begins with Kuwait's 965 but
// fits and stays whole, while '+965 9651 2345' has 11 digits and is shortened to the same number.
// '050123456' fits as well, so its zero stays and the number is refused.
it.each<[CountryCode, string, string]>([
  ['ae', '501234567', '501234567'],
  ['ae', '+971 50 123 4567', '501234567'],
  ['ae', '٠٥٠١٢٣٤٥٦٧', '501234567'],
  ['ae', '050123456', 'not a number'],
  ['sa', '00966551234567', '551234567'],
  ['kw', '96512345', '96512345'],
  ['kw', '+965 9651 2345', '96512345'],
  ['eg', '01001234567', '1001234567'],
  ['om', '24123456', 'not a number'],
  ['bh', '03612345', 'not a number'],
  ['qa', '44123456', 'not a number'],
  ['in', '+91 98765 43210', '9876543210'],
])('in %s reads the number %j as %s', async (country, typed, expected) => {
  await LocaleService.setLocale({ country });
  // A new object makes Form render again, which is how it picks up the country that was set after
  // the first render. The valid e-mail leaves the number as the only possible obstacle.
  await act(async () => setInitial({ email: 'mona@example.com', mobileNumber: '' }));
  type('Number', typed);
  await send();
  if (expected.startsWith('not')) await screen.findByText(expected);
  else expect(onSubmit.mock.calls[0]?.[0].mobileNumber).toBe(expected);
});
