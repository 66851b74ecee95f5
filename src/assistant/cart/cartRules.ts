import { serverNow } from '@/core/api/serverClock';
import type { MenuCartLine } from '@/core/records/cartLine';
import { textIn } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';

import type { AssistantItemPreview, CartActionProposal } from '../protocol/records';

/** What one of it costs; nothing when that isn't known. */
export const getDirectAddPrice = ({ finalPrice, price }: AssistantItemPreview) =>
  finalPrice ?? price;

const DAY_MS = 86_400_000;

/** Old chats keep the prices of their time. The menu has those of today. */
export const isPriceCurrent = ({ pricedAt }: { pricedAt: number }) =>
  serverNow() - pricedAt < DAY_MS;

/** Whether nothing is left to choose, to ask or to find out. Its business may be closed. */
export const canDirectAddAssistantItem = (item: AssistantItemPreview) =>
  item.id !== null &&
  item.businessId !== null &&
  !item.needsChoices &&
  !item.requiresAgeGate &&
  item.available &&
  getDirectAddPrice(item) !== null &&
  isPriceCurrent(item);

const NOTHING_CHOSEN = { variant_id: null, label: null, color: null, size: null };

export const buildAssistantCartItem = (
  item: AssistantItemPreview,
  language: AppLanguage,
): MenuCartLine => ({
  ...NOTHING_CHOSEN,
  item_id: item.id!,
  name: item.name[language] || textIn(language)('aiAssistant.unknownItem'),
  names: item.name,
  price: getDirectAddPrice(item),
  currency: item.currency,
  qty: 1,
  image: item.image ?? null,
  businessId: item.businessId!,
  businessName: item.businessName || null,
  businessType: item.businessType || null,
});

export const buildProposedCartItem = (
  proposal: CartActionProposal,
  language: AppLanguage,
): MenuCartLine => ({
  ...NOTHING_CHOSEN,
  item_id: proposal.itemId ?? undefined,
  name: proposal.itemName || textIn(language)('aiAssistant.unknownItem'),
  price: proposal.price,
  currency: proposal.currency,
  qty: proposal.quantity,
  image: null,
  businessId: proposal.businessId ?? undefined,
  businessName: proposal.businessName || null,
  businessType: null,
});
