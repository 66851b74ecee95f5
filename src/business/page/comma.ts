/*
 * Gives the Latin comma for English and the Arabic one for other languages.
 */
import type { AppLanguage } from '@/i18n/languages';

export const commaIn = (language: AppLanguage) => (language === 'en' ? ',' : '،');
