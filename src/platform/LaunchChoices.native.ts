interface Choices {
  country: string;
  language: 'en' | 'ar';
}

/** On a phone the shopper chooses in the app. */
export const LaunchChoices = { get: (): Choices | undefined => undefined };
