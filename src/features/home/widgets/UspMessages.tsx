import type { LocalSlotProps } from '../renderer/Widget';
import { Messages } from './MessageRows';

/** What the shop promises, below the first banners. */
export const UspMessages = ({ slot }: LocalSlotProps) => (
  <Messages messages={slot?.components.flatMap(({ messages }) => messages) ?? []} />
);
