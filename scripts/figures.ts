/**
 * Sums up measurements and lines them up as text. The median sorts a copy, so the caller's order
 * stays, and takes the upper middle of an even count: 4, 1, 3, 2 gives 3.
 */
export function median(values: number[]) {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;
}

/** Prints rows of named figures, such as { '': 'Ziruzi', 'first picture': '216 ms' }. */
export function printTable(rows: Record<string, string>[]) {
  // The first row's keys set the columns and their order for all rows.
  const names = Object.keys(rows[0]!);
  const lines = [names, ...rows.map((row) => names.map((name) => row[name]!))];
  const widths = names.map((_, i) => Math.max(...lines.map((line) => line[i]!.length)));
  for (const line of lines) {
    console.log(
      line
        .map((cell, i) => cell.padEnd(widths[i]!))
        .join('   ')
        .trimEnd(),
    );
  }
}
