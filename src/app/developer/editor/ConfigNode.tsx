/*
 * Picks the editor for one setting by the type of its value and extends the path by the setting's
 * name. Lists and objects render this component again for their entries, so the path grows by one
 * part per level.
 */
import type { ChangeValue } from './EditorProps';
import { ListEditor } from './ListEditor';
import { ObjectEditor } from './ObjectEditor';
import { FallbackEditor, SwitchEditor, TextEditor } from './ValueEditors';

interface Props {
  /** The setting's key or index in its parent. */
  name: string;
  /**
   * An object or a list; an index arrives as text and works as a key either way.
   */
  parent: object;
  parentPath?: string[];
  onChange: ChangeValue;
}

/** Shows a setting in the editor for its type. */
export function ConfigNode({ name, parent, parentPath = [], onChange }: Props) {
  const value = (parent as Record<string, unknown>)[name];
  const node = { path: [...parentPath, name], onChange };
  // Has to come before the object check, because typeof gives "object" for lists too.
  if (Array.isArray(value)) return <ListEditor {...node} value={value} />;
  if (typeof value === 'object' && value !== null) return <ObjectEditor {...node} value={value} />;
  if (typeof value === 'boolean') return <SwitchEditor {...node} value={value} />;
  if (typeof value === 'string' || typeof value === 'number') return <TextEditor {...node} value={value} />;
  return <FallbackEditor {...node} value={value} />;
}
