export const ovantiPayWallet = {
  am: 'am',
  pm: 'pm',
} as const;
