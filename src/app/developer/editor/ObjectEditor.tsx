/*
 * Shows an object's entries in an accordion titled with the last part of its path, leaving each
 * entry to ConfigNode, so nested objects recurse.
 */
import { Accordion } from '@/components/list/Accordion';
import { ConfigNode } from './ConfigNode';
import type { EditorProps } from './EditorProps';

export const ObjectEditor = ({ path, value, onChange }: EditorProps<object>) => (
  <Accordion
    sections={[
      {
        title: path.at(-1) ?? '',
        content: Object.keys(value).map((key) => (
          <ConfigNode key={key} name={key} parent={value} parentPath={path} onChange={onChange} />
        )),
      },
    ]}
  />
);
