export const onBoarding = {} as const;
