export interface StateChange {
  previous: string;
  next: string;
}

export const isForeground = ({ previous, next }: StateChange): boolean =>
  next === 'active' && (previous === 'inactive' || previous === 'background');
