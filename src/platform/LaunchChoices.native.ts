interface Choices {
  country: string;
  language: 'en' | 'ar';
}

/** Phones have no choices before the launch: the shopper chooses in the app. */
export const LaunchChoices = { get: (): Choices | undefined => undefined };
