/**
 * Holds the identifiers and texts of the reports as constant objects. `as const` keeps the literal
 * type of each value, so that union types can be derived from them, and makes the properties
 * read-only for the type checker; at run time nothing is frozen.
 */
export const ReportType = {
  SESSION_REPORT: 'currentSessionReport',
  TIMED_REPORT: 'timedReport',
  COMPARISON_REPORT: 'comparisonReport',
  JSON_REPORT: 'jsonReport',
} as const;

/** First word of a report's title. */
export const ReportTitlePrefix = {
  TIMED: 'Timed',
  SESSION: 'Session',
  COMPARISON: 'Comparison',
  JSON_IMPORT: 'Json Import',
} as const;

/** The two files of a comparison. */
export const JSONFileType = { BASE_FILE: 'base', CURRENT_FILE: 'current' } as const;

/**
 * `readReport`, `generateReport` and `pickText` write the same texts out themselves, so a change
 * of wording concerns both places.
 */
export const ErrorMessages = {
  JSONErrors: {
    INVALID_FILE: 'Invalid JSON file. Please import a valid JSON report.',
    PARSING_FAILED: 'JSON parsing failed.',
    ERROR_SAVING_DATA: 'Error saving data.',
  },
  FilePickerErrors: {
    USER_CANCELLED: 'User canceled file picker',
    GENERAL_ERROR: 'File picker error:',
  },
} as const;

export const ToastMessages = {
  STOP_RECORDING: 'Please stop your recording before generating any reports.',
  NO_REPORT_DATA: 'No data to create reports. Please record and try again later',
  THRESHOLD_NOT_MET: 'Event threshold not met for generating Reports',
} as const;
