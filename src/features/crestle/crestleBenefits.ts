import { CmsPageService } from '@/features/home/services/CmsPageService';

interface Content {
  slots?: { contentTypes?: { messages?: { title?: string }[] }[] }[];
}

/** Advantages of the paid membership as editors wrote them; nothing where they wrote none. */
export async function fetchCrestleBenefits(): Promise<string[] | undefined> {
  const content = (await CmsPageService.getCrestleBenefits()) as Content | undefined;
  const messages = content?.slots?.[0]?.contentTypes?.[0]?.messages ?? [];
  return messages.length > 0 ? messages.flatMap(({ title }) => title || []) : undefined;
}
