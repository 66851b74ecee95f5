import { useState } from 'react';
import type { TextInput } from 'react-native';

/** Leads from each field of a form to the next one, by the key in the keyboard's corner. */
export function useFieldChain<Field extends string>(fields: readonly Field[]) {
  const [inputs] = useState(() => new Map<string, TextInput | null>());
  return (field: Field) => {
    const next = fields[fields.indexOf(field) + 1];
    return {
      ref: (input: TextInput | null) => void inputs.set(field, input),
      returnKeyType: next ? ('next' as const) : ('done' as const),
      submitBehavior: next ? ('submit' as const) : ('blurAndSubmit' as const),
      onSubmitEditing: () => inputs.get(next ?? '')?.focus(),
    };
  };
}
