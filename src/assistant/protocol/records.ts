import type { AppLanguage } from '@/i18n/languages';
import type { MessageKey } from '@/i18n/i18n';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import type { Currency } from '@/i18n/money';

/** A text of a record in each language; empty where there is none at all. */
export type Localized = Record<AppLanguage, string>;

export type ResultType =
  | 'businesses'
  | 'items'
  | 'clarification'
  | 'cart'
  | 'assistant_message'
  | 'unsupported_or_openai_later';

/** A menu item in an answer. */
export interface AssistantItemPreview {
  id: Id | null;
  businessId: Id | null;
  name: Localized;
  description: Localized;
  category: Localized;
  businessName: string;
  businessType: string;
  price: number | null;
  /** After the discount. */
  finalPrice: number | null;
  /** When the prices were told, by the server's clock: old chats come with its times. */
  pricedAt: number;
  currency: Currency;
  /** Whole, and 0 without a discount. */
  discountPercent: number;
  available: boolean;
  isBusinessOpen: boolean;
  requiresAgeGate: boolean;
  /** A size, a portion or the like has to be chosen before it can be ordered. */
  needsChoices: boolean;
  image?: string;
  /** As it came, for the menu that shows the item next. */
  record: ServerRecord;
}

export interface AssistantBusinessPreview {
  /** Without one, its menu can't be opened. */
  id: Id | null;
  name: Localized;
  category: Localized;
  type: string;
  isOpen: boolean;
  requiresAgeGate: boolean;
  dealSummary: string;
  image?: string;
}

export interface AssistantCartSummary {
  businessId: Id | null;
  businessName: string;
  businessType: string;
  itemCount: number;
}

/** One item that the server proposes for the cart. */
export interface CartActionProposal {
  id: string;
  itemId: Id | null;
  itemName: string;
  businessId: Id | null;
  businessName: string;
  price: number | null;
  pricedAt: number;
  currency: Currency;
  quantity: number;
}

/** One ingredient of a recipe, with what the menus have of it. */
export interface IngredientGroup {
  key: string;
  label: string;
  items: AssistantItemPreview[];
  count: number;
}

/** A part of a recipe that can be looked for. */
export interface RecipeAction {
  group: string;
  label: string;
}

/** What a chip says: a text of the server's own, or one of the app's. */
export interface ChipLabel {
  label: string;
  labelKey: MessageKey;
}

/** One way to understand a question that has several. */
export interface ClarificationOption extends ChipLabel {
  key: string;
  /** Asked in place of the first question, if there is one. */
  productQuery: string;
  intent?: string;
  quickAction?: string;
}

export interface Clarification {
  originalQuery: string;
  options: ClarificationOption[];
}

/** Something that could be asked next. */
export interface SuggestedAction extends ChipLabel {
  intent?: string;
  quickAction: string;
}

/** Why an answer kept to some businesses. */
export interface SearchScope {
  reason: string;
  intent: string;
}

/** What an answer shows, just come or from a stored chat. */
export interface AssistantAnswer {
  /** By which it is rated. */
  serverMessageId: Id | null;
  resultType: ResultType;
  items: AssistantItemPreview[];
  businesses: AssistantBusinessPreview[];
  cart: AssistantCartSummary | null;
  proposal: CartActionProposal | null;
  ingredientGroups: IngredientGroup[];
  recipeActions: RecipeAction[];
  suggestedActions: SuggestedAction[];
  clarification: Clarification | null;
  searchScope: SearchScope | null;
  canonicalQuery: string;
  /** The server's own notes. Some go back to it with the next question. */
  meta: ServerRecord;
}

/** A chat that the server keeps. */
export interface AssistantSession {
  /** Empty for a chat that can be neither opened nor deleted. */
  id: string;
  title: string;
  preview: string;
  messageCount: number;
  /** Milliseconds since the epoch. */
  lastMessageAt: number | null;
}

export interface AssistantReply {
  text: string;
  answer: AssistantAnswer;
  session: AssistantSession | null;
  /** The customer has asked for it, and the whole app changes to it. */
  newLanguage: AppLanguage | null;
}

/** A message of a stored chat. */
export interface AssistantStoredMessage {
  id: string;
  role: 'user' | 'assistant' | 'system';
  text: string;
  createdAt: number;
  /** Only of what isn't the user's own. */
  answer: AssistantAnswer | null;
}
