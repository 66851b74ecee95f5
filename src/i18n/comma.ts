/*
 * Picks the Latin comma for English and the Arabic one otherwise.
 */
import type { AppLanguage, ContentLanguage } from './languages';

export const commaIn = (language: AppLanguage | ContentLanguage) => (language === 'en' ? ',' : '،');
