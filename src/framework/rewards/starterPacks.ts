/** What the three packs for beginners hold. */
export const starterPacks = [
  { gold: 50, energy: 200 },
  { gold: 100, energy: 350, wands: 250, worker: '3 day' },
  { gold: 1000, energy: 1500, wands: 500, coins: 3000, worker: '5 day' },
] as const;
