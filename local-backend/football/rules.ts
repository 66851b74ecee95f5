/** In English; the app knows most of them in its other languages. */
export const rules = [
  'Predict each match before prediction closes.',
  'One prediction is allowed per user per match.',
  'Correct predictors enter that match’s 50,000 Zez Points draw.',
  'Each match has one 50,000 Zez Points winner.',
  'Each user can win the 50,000 Zez Points match reward only once during the campaign.',
  'After winning 50,000 Zez Points once, you can still predict and collect correct predictions for the final draw.',
  'Every 4 correct predictions during the campaign give 1 ticket for the final draw for a Zarave phone.',
  'The draw for the Zarave phone will be held after the final match.',
  "This campaign is independent and not affiliated with the tournament's organizers or the maker of the Zarave phone.",
];
