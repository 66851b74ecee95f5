/*
 * Lists the ways to the assistant's screens, where `ask` puts a question and holds the path until
 * an answer is there.
 */
import type { Page } from '@playwright/test';

import type { AppScreen } from './appScreen';
import { SILVER_CUSTOMER } from '../people';

/**
 * Waiting matters because the next step may press something that only the answer brings, such as
 * `aiAssistant.viewItem`.
 */
const ask = (question: string) => async (page: Page) => {
  // With several textboxes on the page, the last one is filled.
  await page.getByRole('textbox').last().fill(question);
  await page.keyboard.press('Enter');
  // The thumbs stand below each answer.
  await page.getByRole('checkbox').last().waitFor();
};

const chat = { phone: SILVER_CUSTOMER };

/**
 * The questions stay in their own language, whichever one the app is shown in.
 */
export const assistant: AppScreen[] = [
  { name: 'assistant-guest', path: ['mobileNav.ai'] },
  { name: 'assistant', ...chat, path: ['mobileNav.ai'] },
  { name: 'assistant-answer', ...chat, path: ['mobileNav.ai', ask('پیتزا بۆ چوار کەس')] },
  { name: 'assistant-question', ...chat, path: ['mobileNav.ai', ask('ماء')] },
  { name: 'assistant-recipe', ...chat, path: ['mobileNav.ai', ask('cook dolma')] },
  {
    name: 'assistant-proposal',
    ...chat,
    path: ['mobileNav.ai', ask('add a cola'), 'aiAssistant.cartProposalConfirm'],
  },
  {
    name: 'assistant-item',
    ...chat,
    path: ['mobileNav.ai', ask('ice cream'), 'aiAssistant.viewItem'],
  },
  { name: 'assistant-history', ...chat, path: ['mobileNav.ai', 'aiAssistant.history'] },
  { name: 'assistant-languages', ...chat, path: ['mobileNav.ai', 'aiAssistant.changeLanguage'] },
];
