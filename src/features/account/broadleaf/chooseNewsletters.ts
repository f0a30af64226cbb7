import { ConfigHelper } from '@/config/ConfigHelper';
import { newsletterShops } from '../newsletterShops';
import { BLCustomerRepository } from './BLCustomerRepository';

/** Subscriptions are listed under the former name of a renamed brand. */
const RENAMED: Partial<Record<string, string>> = { 'tl-bh': 'nv-bh' };

export const currentName = (application: string): string => RENAMED[application] ?? application;

/**
 * Subscribes to these of the country's shops. The service replaces the whole list, so the shopper's choices in other
 * countries are sent too.
 */
export async function chooseNewsletters(email: string, chosenShops: string[]) {
  const localShops = newsletterShops().map(({ application }) => application);
  const subscribedShops = await BLCustomerRepository.getSubscriptions(email);
  const foreignShops = subscribedShops.filter((name) => !localShops.includes(currentName(name)));
  return BLCustomerRepository.updateSubscriptions({
    email,
    language: ConfigHelper.getLanguage() === 'en' ? 'english' : 'arabic',
    applications: [...foreignShops, ...chosenShops],
  });
}
