export interface Option {
  label: string;
  value: string | number;
  testID?: string;
}
