import {
  createFormControl,
  type DefaultValues,
  type Field,
  type FieldErrors,
  type FieldPath,
  type FieldValues,
  get,
  type Resolver,
  set,
} from 'react-hook-form';
import { messageForShopper } from '@/api/messageForShopper';
import { singleFlight } from '@/utils/singleFlight';
import type { FieldMessages, FormProps } from './FormProps';
import { FormUtils } from './FormUtils';

export interface FormOptions<Values extends FieldValues> {
  /** Values to begin with. A later change of them fills the fields that the shopper has not touched. */
  initialValues: Values;
  /** `FormUtils.validate` of the form's schema. */
  validate?: (values: Values) => FieldMessages;
  /** Resolves when automatic filling has ended; only then are the values checked and sent. */
  untilFilled?: () => Promise<unknown>;
  onSubmit: (values: Values, form: FormProps<Values>) => unknown;
  /** Called for every change of values and messages. */
  onUpdate?: (form: FormProps<Values>) => void;
}

const toFieldErrors = <Values extends FieldValues>(messages: FieldMessages): FieldErrors<Values> => {
  const errors: FieldErrors<Values> = {};
  for (const [name, message] of Object.entries(messages)) set(errors, name, { type: 'schema', message });
  return errors;
};

/**
 * The form library holds values, touched fields and the focus. Messages are calculated here: a change of one field
 * can fix another, and only the fields concerned should be drawn again.
 */
export function createForm<Values extends FieldValues>(latest: { current: FormOptions<Values> }) {
  type Name = FieldPath<Values>;
  let currentErrors: FieldMessages = {};
  let externalErrors: FieldMessages = {};
  let isCheckDue = false;
  let isOpen = false;
  /**
   * A form may be closed while it waits for automatic values. Its check then uses the fields that were visible at the
   * press.
   */
  let drawnAtPress: string[] = [];

  const resolver: Resolver<Values> = (values) => {
    const errors = toFieldErrors<Values>(messagesNow());
    return Object.keys(errors).length > 0 ? { values: {}, errors } : { values, errors: {} };
  };
  const core = createFormControl<Values, unknown, Values>({
    mode: 'onSubmit',
    reValidateMode: 'onSubmit',
    defaultValues: latest.current.initialValues as DefaultValues<Values>,
    resolver,
  });

  /** Hidden fields can't be corrected, so their errors are ignored. */
  const isDrawn = (name: string): boolean =>
    name === 'root' || Boolean((get(core.control._fields, name) as Field | undefined)?._f.mount);
  const isJudged = (name: string): boolean => (isOpen ? isDrawn(name) : drawnAtPress.includes(name));

  function messagesNow(): FieldMessages {
    const messages = { ...latest.current.validate?.(core.getValues()), ...externalErrors };
    return Object.fromEntries(Object.entries(messages).filter(([name]) => isJudged(name)));
  }

  function check(): void {
    const previousErrors = currentErrors;
    currentErrors = messagesNow();
    for (const name of Object.keys({ ...previousErrors, ...currentErrors }) as Name[]) {
      if (previousErrors[name] === currentErrors[name]) continue;
      if (currentErrors[name]) core.setError(name, { type: 'schema', message: currentErrors[name] });
      else core.clearErrors(name);
    }
    latest.current.onUpdate?.(formProps);
  }

  const submit = core.handleSubmit(
    (values) => latest.current.onSubmit(values, formProps),
    () => core.trigger(undefined, { shouldTouch: true }),
  );

  const formProps: FormProps<Values> = {
    control: core.control,
    get values() {
      return core.getValues();
    },
    get errors() {
      return currentErrors;
    },
    get isValid() {
      return Object.keys(currentErrors).length === 0;
    },
    setFieldValue(name, value) {
      core.setValue(name, value as never, { shouldDirty: true });
    },
    setFieldTouched(name) {
      core.setValue(name, core.getValues(name), { shouldTouch: true });
    },
    setFieldError(name, message) {
      if (name !== 'root') formProps.setFieldTouched(name as Name);
      externalErrors = { ...externalErrors, [name]: messageForShopper(message) };
      check();
    },
    validateForm() {
      if (isCheckDue) return;
      isCheckDue = true;
      // Several fields may appear or disappear at once: one check is enough for all.
      queueMicrotask(() => {
        isCheckDue = false;
        check();
      });
    },
    handleSubmit: singleFlight(async () => {
      externalErrors = {};
      drawnAtPress = ['root', ...core.control._names.mount].filter(isDrawn);
      const { untilFilled } = latest.current;
      if (untilFilled) {
        core.control._subjects.state.next({ isSubmitting: true });
        await untilFilled();
      }
      check();
      await submit().catch((error) => FormUtils.handleFormError(error, formProps));
    }),
    resetForm(values) {
      externalErrors = {};
      core.reset(values, { keepFieldsRef: true });
      currentErrors = {};
      check();
    },
  };

  return {
    formProps,
    /** Subscribes to changes. The returned function unsubscribes. */
    start() {
      isOpen = true;
      check();
      const end = core.subscribe({
        formState: { values: true },
        callback: ({ name = '' }) => {
          delete externalErrors[name];
          delete externalErrors.root;
          check();
        },
      });
      return () => {
        isOpen = false;
        end();
      };
    },
    fillIn(values: Values) {
      core.reset(values, { keepFieldsRef: true, keepDirtyValues: true, keepTouched: true });
      currentErrors = {};
      check();
    },
  };
}
