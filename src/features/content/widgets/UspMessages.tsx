import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import type { LocalSlotProps } from '../renderer/Widget';
import { Messages } from './MessageRows';

/** The shop's selling points, below the first banners. One new design leaves them out. */
export function UspMessages({ slot }: LocalSlotProps) {
  const isDynamic = useSelector(ExperimentSelector.isRazzelDynamicHomePageEnabled);
  if (isDynamic && ConfigHelper.isRazzelDynamicHomePageEnabled()) return null;
  return <Messages messages={slot?.components.flatMap(({ messages }) => messages) ?? []} />;
}
