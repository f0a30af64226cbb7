import type { ReactNode } from 'react';
import { Pill } from './Pill';
import { PillRow } from './PillRow';

interface Props {
  choices: readonly { value: string; title: string; icon?: ReactNode }[];
  value: string;
  onChange: (value: string) => void;
  testID: string;
  /** Prefix of each pill's test id. The value follows. */
  pillTestID: string;
}

/** A row of pills, the chosen one of which is in view. */
export const PillChoice = ({ choices, value: chosen, onChange, testID, pillTestID }: Props) => (
  <PillRow selected={choices.findIndex(({ value }) => value === chosen)} testID={testID}>
    {choices.map(({ value, title, icon }) => (
      <Pill
        key={value}
        title={title}
        icon={icon}
        isActive={value === chosen}
        onPress={() => onChange(value)}
        testID={pillTestID + value}
      />
    ))}
  </PillRow>
);
