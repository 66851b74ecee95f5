/*
 * Guides a customer through cooking in two turns. answerCook recognises a dish, keeps its key in
 * the chat and offers the parts of the recipe; without a dish it offers the recipes to choose
 * from. answerIngredients takes a later text as the name of a part, reads the dish from the chat
 * and looks up the ingredients. It returns nothing until answerCook has stored a dish.
 */
import { aisles } from '../data/menus/groceryGoods';
import type { Language, Texts } from '../records';
import type { State } from '../state';
import type { Answer, Question } from './records';
import { describeFoundItem } from './describe';
import { findItems, findPlaces } from './search';
import { say } from './sentences';
import { toWords, wordPattern } from './words';

interface Recipe {
  key: string;
  name: Texts;
  /** What each part of it is made of, by the English names of the goods. */
  parts: Record<string, string[]>;
}

const text = (en: string, ar: string, ckb: string): Texts => ({ en, ar, ckb });

/**
 * Ingredients are in lower-case English because they are used twice: split into words for the
 * search, and whole as the key into goodsNames, whose keys are lowercased.
 */
const RECIPES: Recipe[] = [
  {
    key: 'dolma',
    name: text('Dolma', 'دولمة', 'دۆڵمە'),
    parts: {
      wrappers: ['vine leaves', 'onions', 'aubergines'],
      rice_filling: ['amber rice', 'tomato paste', 'garlic'],
      meat: ['lamb'],
      herbs_spices: ['sumac', 'dried mint'],
      sauce_oil: ['pomegranate molasses', 'sunflower oil'],
    },
  },
  {
    key: 'fried_chicken',
    name: text('Fried chicken', 'دجاج مقلي', 'مریشکی سوورکراوە'),
    parts: {
      chicken: ['chicken'],
      spices: ['black pepper', 'salt'],
      coating: ['flour', 'eggs'],
      oil: ['sunflower oil'],
    },
  },
  {
    key: 'qoozi',
    name: text('Qoozi', 'قوزي', 'قوزی'),
    parts: {
      meat: ['lamb'],
      rice_filling: ['basmati rice', 'vermicelli'],
      spices: ['biryani spice', 'turmeric'],
      sauce_oil: ['butter', 'tomato paste'],
    },
  },
  {
    key: 'ghormeh_sabzi',
    name: text('Ghormeh sabzi', 'قورمة سبزي', 'قۆرمە سەوزی'),
    parts: {
      meat: ['lamb'],
      beans_herbs: ['white beans', 'fenugreek', 'onions'],
      sauce_oil: ['sunflower oil'],
      spices: ['turmeric', 'black pepper'],
    },
  },
];

/** Markets call their goods so; two of the ingredients they don't have. */
const goodsNames = new Map(
  [
    text('Vine leaves', 'ورق عنب', 'گەڵای مێو'),
    text('Fenugreek', 'حلبة', 'شەملی'),
    ...aisles.flatMap(({ parts }) => parts.flatMap(({ goods }) => goods.map(({ name }) => name))),
  ].map((name) => [name.en.toLowerCase(), name]),
);

const dishNames = RECIPES.map(({ key, name: { en, ar, ckb } }) => ({
  key,
  pattern: wordPattern([en, ar, ckb, key].join('|')),
}));

/** Leads from "cook something" over a dish and its parts to what the markets have for it. */
export function answerCook(question: Question): Answer {
  const { language, chat } = question;
  // The key stays undefined when no dish is named, and then no recipe is found either. "cook
  // dolma" leads to dolma.
  const key = dishNames.find(({ pattern }) => toWords(question.text).search(pattern) >= 0)?.key;
  const recipe = RECIPES.find((one) => one.key === key);
  if (!recipe) {
    return {
      reply: say('whatToCook', language),
      result_type: 'clarification',
      clarification: {
        original_query: question.text,
        options: RECIPES.map(({ name }) => ({
          intent: 'market',
          canonical_query: `${COOK[language]} ${name[language]}`,
          label: name[language],
        })),
      },
    };
  }
  // answerIngredients depends on this, as the question that follows brings only the name of a
  // part.
  chat.recipe = recipe.key;
  return {
    reply: say('whatIsMissing', language, { recipe: recipe.name[language] }),
    result_type: 'assistant_message',
    suggested_actions: ['all', ...Object.keys(recipe.parts)].map((group) => ({
      type: 'recipe_ingredient_selection',
      recipe_name: recipe.key,
      ingredient_group: group,
    })),
    meta: { awaiting_recipe_ingredient_selection: true, recipe_name: recipe.key },
  };
}

/**
 * Put before a dish's name in the options, it makes a question such as "cook Dolma", in which
 * answerCook finds the dish when it is asked.
 */
const COOK: Record<Language, string> = { en: 'cook', ar: 'طبخ', ckb: 'لێنان' };

/** What the markets have for the parts that the customer still needs; nothing for another question. */
export function answerIngredients(question: Question, state: State): Answer | undefined {
  const { chat, language, homeCity } = question;
  const recipe = RECIPES.find(({ key }) => key === chat.recipe);
  // A part is typed with a space and stored with an underscore: "Sauce oil" becomes sauce_oil.
  const group = question.text.trim().toLowerCase().replace(' ', '_');
  if (!recipe || !(group === 'all_ingredients' || group in recipe.parts)) return undefined;
  // No part is called all_ingredients, so that lookup gives undefined and the lists of all parts
  // are joined: for fried_chicken six ingredients, from chicken to sunflower oil.
  const wanted = recipe.parts[group] ?? Object.values(recipe.parts).flat();
  // One cart holds what one market sells.
  const [market] = findPlaces(state, { topics: [], sector: 'market' }, homeCity).places;
  return {
    reply: say('ingredients', language, { recipe: recipe.name[language] }),
    result_type: 'items',
    meta: {
      source: 'recipe_think_room',
      recipe_name: recipe.key,
      recipe_label: recipe.name[language],
      ingredient_groups: wanted.map((ingredient) => {
        // Each word is a topic of its own, so "black pepper" asks for two things at once.
        const topics = ingredient.split(' ').map((word) => ({ word }));
        const { items, isWhole } = findItems(state, { topics, businessId: market?.id });
        // Goods that answer only one word of "black pepper" leave isWhole false, and the
        // ingredient counts as missing. Otherwise the two best are kept.
        const found = isWhole ? items.slice(0, 2) : [];
        // An ingredient without goods keeps its entry, with its label and an empty list, so the
        // groups match wanted one to one.
        return {
          key: ingredient,
          label: goodsNames.get(ingredient)?.[language] ?? ingredient,
          status: found.length ? 'found' : 'missing',
          items: found.map((one) => describeFoundItem(one, state, language)),
        };
      }),
    },
  };
}
