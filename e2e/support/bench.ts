const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** Measures ours and the bare thing in turns, so that both meet the same machine. Prints and gives the medians in ms. */
export async function compare(
  title: string,
  ours: () => Promise<number>,
  bare: () => Promise<number>,
  rounds = 7,
) {
  const samples = { ours: [] as number[], bare: [] as number[] };
  for (let round = 0; round < rounds; round++) {
    samples.ours.push(await ours());
    samples.bare.push(await bare());
  }
  const result = { ours: median(samples.ours), bare: median(samples.bare) };
  const ratio = result.ours / result.bare;
  console.log(
    `${title}: ${result.ours.toFixed(0)} ms against ${result.bare.toFixed(0)} ms bare, ratio ${ratio.toFixed(2)}`,
  );
  return { ...result, ratio };
}
