import { en } from './dictionaries/en';
import { completeEnglish } from './i18n';

// Whoever imports this file has the texts of all screens.
completeEnglish(en);
