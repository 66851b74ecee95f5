/**
 * Makes a function that works out its answer once for each record. Records from the server never
 * change, so an answer holds for as long as its record lives, and goes with it.
 */
export function perRecord<Key extends object, Answer>(workOut: (record: Key) => Answer) {
  const answers = new WeakMap<Key, Answer>();
  return (record: Key) => {
    let answer = answers.get(record);
    if (answer === undefined) {
      answer = workOut(record);
      answers.set(record, answer);
    }
    return answer;
  };
}
