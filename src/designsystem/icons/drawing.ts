// The family's two styles, both on the 24 grid: `withIcon(outlined('<path d="M5 12h14"/>'), 'Minus')`.

export const outlined = (shapes: string, strokeWidth = 1.5, viewBox = '0 0 24 24') =>
  `<svg viewBox="${viewBox}" fill="none" stroke="currentColor" stroke-width="${strokeWidth}" stroke-linecap="round" stroke-linejoin="round">${shapes}</svg>`;

/** Solid shapes. A figure inside another of the same path is cut out, so the background shows through. */
export const filled = (shapes: string) =>
  `<svg viewBox="0 0 24 24" fill="currentColor" fill-rule="evenodd">${shapes}</svg>`;

/** A solid dot inside an outlined drawing. */
export const dot = (x: number, y: number, radius = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="currentColor" stroke="none"/>`;
