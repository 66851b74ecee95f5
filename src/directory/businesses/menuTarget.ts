import { valueAt } from '@/core/api/values';
import { normalizeBusinessId } from '@/core/records/positiveId';
import type { ServerRecord } from '@/core/records/serverRecord';

/** The business whose menu a business opens: the one that its menu link names, else itself. */
export function getBusinessMenuTargetId(business: ServerRecord) {
  const { menu_link, menuLink, menu, menu_url, menuUrl, link } = business;
  const address = menu_link || menuLink || valueAt(menu, 'link') || menu_url || menuUrl || link;
  const path = pathOf(String(address ?? ''));
  const named = /\/palvo\/(\d+)/.exec(path)?.[1] ?? /\d+/.exec(path)?.[0];
  const { id, business_id, menu_id } = business;
  const ids = [named, id, business_id, menu_id, valueAt(menu, 'id')].map(normalizeBusinessId);
  return Number(ids.find(Boolean)) || null;
}

/** Hosts and ports have digits too, and those after the path name no business. */
const pathOf = (address: string) =>
  address
    .replace(/^([a-z][a-z\d+.-]*:)?\/\/[^/?#]*/i, '')
    .replace(/^[\w-]+(\.[\w-]+)+(:\d+)?(?=\/)/, '')
    .replace(/[?#].*$/, '');
