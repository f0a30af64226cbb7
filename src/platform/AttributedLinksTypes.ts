export interface AttributedLink {
  error?: string;
  params?: Record<string, string | boolean | number | undefined>;
}
