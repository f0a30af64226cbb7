/*
 * Flattens a content page into the message titles of its first slot's first content type; untitled
 * messages are dropped, and missing levels give an empty list.
 */
import { CmsPageService } from '@/features/content/services/CmsPageService';

interface Content {
  slots?: { contentTypes?: { messages?: { title?: string }[] }[] }[];
}

/** Advantages of the paid membership as editors wrote them. */
export async function fetchCrestleBenefits(): Promise<string[]> {
  const content = (await CmsPageService.getCrestleBenefits()) as Content | undefined;
  const messages = content?.slots?.[0]?.contentTypes?.[0]?.messages ?? [];
  return messages.flatMap(({ title }) => title || []);
}
