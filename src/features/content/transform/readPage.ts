import { readModel } from '@/models/model';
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
  return readModel(CMSPage, pageFrom(answer, departmentId, pageType, audience));
}
