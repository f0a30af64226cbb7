export const DropdownViewState = {
  /** A face with a pop-up on both phone systems: for choosers that open a screen of their own. */
  SIMPLIFIED_VIEW: 'SIMPLIFIED_VIEW',
  /** Looks like the phone's own pickers. */
  RENDER_PICKER: 'RENDER_PICKER',
} as const;

export type DropdownViewState = (typeof DropdownViewState)[keyof typeof DropdownViewState];
