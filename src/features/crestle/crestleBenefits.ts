import { CmsPageService } from '@/features/home/services/CmsPageService';

interface Content {
  slots?: { contentTypes?: { messages?: { title?: string }[] }[] }[];
}

/** What speaks for the paid membership, as far as the editors have written it; nothing where there is no such text. */
export async function fetchCrestleBenefits(): Promise<string[] | undefined> {
  const content = (await CmsPageService.getCrestleBenefits()) as Content | undefined;
  const messages = content?.slots?.[0]?.contentTypes?.[0]?.messages ?? [];
  return messages.length > 0 ? messages.flatMap(({ title }) => title || []) : undefined;
}
