import { getDeliveryTaskKey, type DeliveryTask } from './deliveryTasks';

/** Tells of each list of offers whether it has new ones. The first list is all that was there before. */
export function watchOffers() {
  let known: Set<string> | undefined;
  return (offers: Pick<DeliveryTask, 'type' | 'id'>[]) => {
    const keys = new Set(offers.map(getDeliveryTaskKey));
    const hasNews = !!known && [...keys].some((key) => !known?.has(key));
    known = keys;
    return hasNews;
  };
}
