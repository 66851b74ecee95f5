/** The device's answer; rejects when it takes longer. */
export function within<T>(milliseconds: number, answer: Promise<T>) {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The device took too long.')), milliseconds);
  });
  return Promise.race([answer, limit]).finally(() => clearTimeout(timer));
}
