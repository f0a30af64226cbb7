import { Accordion } from '@/components/list/Accordion';
import { AccordionItem } from '@/components/list/AccordionItem';
import { ConfigNode } from './ConfigNode';
import type { EditorProps } from './EditorProps';

export const ObjectEditor = ({ path, value, onChange }: EditorProps<object>) => (
  <Accordion>
    <AccordionItem title={path.at(-1) ?? ''}>
      {Object.keys(value).map((key) => (
        <ConfigNode key={key} name={key} parent={value} parentPath={path} onChange={onChange} />
      ))}
    </AccordionItem>
  </Accordion>
);
