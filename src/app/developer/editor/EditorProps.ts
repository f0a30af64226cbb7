/**
 * Editors report the full path from the configuration's root.
 */
export type ChangeValue = (path: string[], value: unknown) => void;

export interface EditorProps<Value = unknown> {
  path: string[];
  value: Value;
  onChange: ChangeValue;
}
