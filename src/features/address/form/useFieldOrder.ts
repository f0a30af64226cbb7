import { useRef } from 'react';
import type { FormTextInputHandle } from '@/components/form/FormTextInput';

/** Makes the keyboard's "next" key focus the following field on the screen. */
export function useFieldOrder(order: readonly string[]) {
  const inputs = useRef<Partial<Record<string, FormTextInputHandle | null>>>({});
  return (name: string) => {
    const followingFields = order.slice(order.indexOf(name) + 1);
    const focusNext = () =>
      inputs.current[followingFields.find((other) => inputs.current[other]) ?? '']?.focus();
    return {
      ref: (handle: FormTextInputHandle | null) => {
        inputs.current[name] = handle;
      },
      onSubmitEditing: followingFields.length > 0 ? focusNext : undefined,
    };
  };
}

export type FieldOrder = ReturnType<typeof useFieldOrder>;
