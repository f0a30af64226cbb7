import { useDynamicHome } from '../home/useHomeDesign';
import type { LocalSlotProps } from '../renderer/Widget';
import { Messages } from './MessageRows';

/** The shop's selling points, below the first banners. One new design leaves them out. */
export function UspMessages({ slot }: LocalSlotProps) {
  if (useDynamicHome()) return null;
  return <Messages messages={slot?.components.flatMap(({ messages }) => messages) ?? []} />;
}
