import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { customerId } from '@/features/session/broadleaf/customerId';

/** The account keeps the area for the shopper's other devices. */
export async function saveAreaOfShopper(areaCode: string): Promise<unknown> {
  const id = customerId();
  return id ? BLCustomerRepository.saveCustomerLocation({ customerId: id, areaCode }) : undefined;
}
