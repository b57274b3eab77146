/** Notes in the browser's timeline that a step on the way to a scene is over; `npm run bench` reads them. */
export function mark(step: string): void {
  performance.mark(`game: ${step}`);
}
