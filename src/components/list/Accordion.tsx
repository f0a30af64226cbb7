import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode, useState } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { prefersLessMotion } from '../motion/motion';
import type { AccordionItemProps } from './AccordionItem';

/** Sections of which one is open at a time. */
export function Accordion({ children }: { children?: ReactNode }) {
  const [open, setOpen] = useState<number>();

  const toggle = (at: number) => {
    if (!prefersLessMotion()) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(at === open ? undefined : at);
  };

  const sections = Children.toArray(children).filter((child) => isValidElement(child));
  return (
    <View>
      {(sections as ReactElement<AccordionItemProps>[]).map((section, at) =>
        cloneElement(section, { expanded: at === open, onHeaderPress: () => toggle(at) }),
      )}
    </View>
  );
}
