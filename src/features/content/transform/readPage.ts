import { ObjectMapper } from '@/models/ObjectMapper';
import { CMSPage } from '../models/CMSPage';
import { readAudience } from './audience';
import { pageFrom } from './contentWalk';
import type { ContentAnswer, DeliveredPage } from './DeliveredContent';

/** The page as this shopper sees it. */
export async function readPage(
  answer: ContentAnswer<DeliveredPage>,
  departmentId: string,
  pageType: string,
): Promise<CMSPage> {
  const audience = await readAudience(departmentId);
  return ObjectMapper.deserialize(CMSPage, pageFrom(answer, departmentId, pageType, audience));
}
