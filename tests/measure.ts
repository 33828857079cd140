import { appendFileSync } from "node:fs"

// Helpers shared by all benchmarks. Every figure goes through `report`, so that `npm run bench` can list it in its
// summary.

/** Runs a workload once and returns what it cost, usually in milliseconds. */
export type Measurement = () => Promise<number>

interface Comparison {
  limit: number
  measured: Measurement
  baseline: Measurement
  rounds?: number
  /** Rounds that run first and do not count. */
  warmUps?: number
}

/** Prints a figure beside its limit. A figure above its limit is marked, but does not fail the benchmark. */
export function report(what: string, value: number, limit: number, detail = ""): void {
  if (!Number.isFinite(value)) throw new Error(`"${what}" could not be measured.`)
  const figure = { what, value: Number(value.toFixed(2)), limit, verdict: value <= limit ? "ok" : "MISSED" }
  process.stdout.write(
    `${figure.verdict.padEnd(6)} ${what}: ${figure.value} (limit ${limit}${detail && `; ${detail}`})\n`
  )
  if (process.env.BENCH_FIGURES) appendFileSync(process.env.BENCH_FIGURES, `${JSON.stringify(figure)}\n`)
}

/** Reports the ratio of the medians of two series of milliseconds. */
export function reportRatio(what: string, measured: number[], baseline: number[], limit: number): void {
  const [time, baseTime] = [median(measured), median(baseline)]
  report(what, time / baseTime, limit, `${formatTime(time)} against ${formatTime(baseTime)} ms`)
}

/** Reports the ratio of two measurements. They alternate, so that background load affects both equally. */
export async function compare(what: string, comparison: Comparison): Promise<void> {
  const { limit, measured, baseline, rounds = 5, warmUps = 1 } = comparison
  const times = { measured: [] as number[], baseline: [] as number[] }
  for (let round = 0; round < warmUps + rounds; round++) {
    times.baseline.push(await baseline())
    times.measured.push(await measured())
  }
  reportRatio(what, times.measured.slice(warmUps), times.baseline.slice(warmUps), limit)
}

/** Measures the elapsed time of `work`. Work that is too short for the clock should be repeated a number of `times`. */
export function timed(work: () => unknown, times = 1): Measurement {
  return async () => {
    const start = performance.now()
    for (let count = 0; count < times; count++) await work()
    return (performance.now() - start) / times
  }
}

/** Repeats a measurement that cannot alternate with its baseline, because switching between them is expensive. */
export async function sample(measurement: Measurement, rounds: number, warmUps = 1): Promise<number[]> {
  const values: number[] = []
  for (let round = 0; round < warmUps + rounds; round++) values.push(await measurement())
  return values.slice(warmUps)
}

export function median(values: number[]): number {
  const sorted = [...values].sort((a, b) => a - b)
  const middle = (sorted.length - 1) / 2
  return ((sorted[Math.floor(middle)] ?? NaN) + (sorted[Math.ceil(middle)] ?? NaN)) / 2
}

function formatTime(milliseconds: number): string {
  return milliseconds.toFixed(milliseconds < 20 ? 2 : 0)
}
