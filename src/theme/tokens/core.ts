/** The scale that all concepts share. */
export const core = {
  spacing: {
    '0x': 0,
    '1_5x': 6,
    '2x': 8,
    '3x': 12,
    '4x': 16,
    '5x': 20,
  },
  radius: {
    '1x': 4,
    '2x': 8,
    '3x': 12,
    '4x': 16,
    rounded: 10000,
  },
} as const;
