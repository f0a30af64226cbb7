import { useRef } from 'react';
import type { FormTextInputHandle } from '@/components/form/FormTextInput';

/** The keyboard's own key leads from one field to the next that is on the screen. */
export function useFieldOrder(order: readonly string[]) {
  const inputs = useRef<Partial<Record<string, FormTextInputHandle | null>>>({});
  return (name: string) => {
    const following = order.slice(order.indexOf(name) + 1);
    const next = () => inputs.current[following.find((other) => inputs.current[other]) ?? '']?.focus();
    return {
      ref: (handle: FormTextInputHandle | null) => {
        inputs.current[name] = handle;
      },
      onSubmitEditing: following.length > 0 ? next : undefined,
    };
  };
}

export type FieldOrder = ReturnType<typeof useFieldOrder>;
