/*
 * Draws hills under a sky as SVG text and has sharp turn it into a JPEG. The picture depends only
 * on the index and the size, so repeated calls draw the same one.
 */
import sharp from "sharp"

/** The colours of the sky's top, the horizon and the nearest hills. */
const PALETTES = [
  ["#3f8fdc", "#d6ecf7", "#1f5c49"],
  ["#ee6a63", "#ffd08a", "#432c5c"],
  ["#1d1b4b", "#c5658f", "#12142e"],
  ["#62b0e3", "#fbe7c0", "#b5702f"],
  ["#7fb0d4", "#e8f1f5", "#2f5172"],
  ["#45a5c4", "#e4f3dc", "#2e7a38"],
  ["#ff9a5a", "#ffe3ad", "#7a3a68"]
] as const

/** Returns a JPEG of hills under a sky. Each index gives another picture. */
export function landscape(index: number, width = 800, height = 600): Promise<Buffer> {
  // Palettes repeat after seven, so 8 has the colours of 1, but its ridges and sun differ.
  const [sky, horizon, land] = PALETTES[index % PALETTES.length]!
  const hills = [1, 2, 3, 4].map(row => {
    const ridge = Array.from({ length: 101 }, (_, x) => {
      // Faster waves are divided by their rate, so they add only small bumps to the slow ones.
      const waves = [1, 2.3, 5.1, 11].map(rate => Math.sin((x * rate) / 14 + index * 7 * rate + row * 2) / rate)
      // In SVG, y grows downwards. Row 1 lies around 45 and row 4 around 84, so later rows are
      // lower and, being more opaque, look nearer.
      return `${x},${32 + row * 13 + 5 * waves.reduce((sum, wave) => sum + wave)}`
    })
    return `<polygon points="0,100 ${ridge.join(" ")} 100,100" fill="${land}" opacity="${row / 4}"/>`
  })
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 100 100"
      preserveAspectRatio="xMidYMid slice">
    <linearGradient id="sky" x2="0" y2="0.6"><stop stop-color="${sky}"/><stop offset="1" stop-color="${horizon}"/></linearGradient>
    <rect width="100" height="100" fill="url(#sky)"/>
    <circle cx="${25 + ((index * 37) % 50)}" cy="${22 + ((index * 5) % 12)}" r="5" fill="white" opacity="0.85"/>
    ${hills.join("")}
  </svg>`
  return sharp(Buffer.from(svg)).jpeg().toBuffer()
}
