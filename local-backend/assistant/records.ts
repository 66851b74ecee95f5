import type { Language, Person } from '../records';
import type { Search } from './search';
import type { Sector } from './understand';

export interface Question {
  text: string;
  language: Language;
  person: Person;
  chat: Chat;
  homeCity?: number;
  /** Where it shall come from, as the customer has chosen. */
  sector?: Sector | 'all';
  quickAction?: string;
  /** What the phone says of itself and of its cart. */
  context: Record<string, unknown>;
}

/** What is sent, but for what every answer has. */
export interface Answer {
  reply: string;
  result_type: 'items' | 'businesses' | 'clarification' | 'cart' | 'assistant_message';
  items?: object[];
  businesses?: object[];
  cart?: object;
  clarification?: { original_query: string; options: Choice[] };
  suggested_actions?: object[];
  search_scope?: object;
  meta?: Record<string, unknown>;
}

interface Choice {
  label?: string;
  intent?: string;
  /** Asked in place of the first question. */
  canonical_query?: string;
}

export interface Chat {
  id: string;
  personId: number;
  title: string;
  messages: ChatMessage[];
  /** What was looked for last, how much of it was shown, and where the first of it is sold. */
  last?: { wish: Search; shown: number; placeId?: number };
  /** The dish that is being cooked. */
  recipe?: string;
}

export interface ChatMessage {
  id: number;
  /** The phone's own name for a question. */
  clientId?: string;
  role: 'user' | 'assistant';
  text: string;
  at: number;
  answer?: Answer;
  rating?: 'up' | 'down';
}
