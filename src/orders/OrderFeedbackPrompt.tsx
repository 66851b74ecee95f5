/** Asks for a rating of delivered orders. There is no order to rate until orders can be placed. */
export function OrderFeedbackPrompt() {
  return null;
}
