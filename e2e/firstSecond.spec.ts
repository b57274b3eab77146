import { expect, type Page, test } from '@playwright/test';

/** Each takes a tenth of a second where nothing else runs. */
const ATTEMPTS = 40;

interface Point {
  x: number;
  y: number;
}
interface Unit extends Point {
  isMovable(): boolean;
  isDragged(): boolean;
}
/** What the developers' page shows of the game. */
interface Shown {
  mirvane: { scenes: { transition?: unknown } };
  director?: {
    runningScene?: {
      game?: {
        map: {
          getView(): {
            alignInIsometricGrid(x: number, y: number): Point;
            convertToWorldSpace(at: Point): Point;
          };
          listAvailableUnits(): Unit[];
        };
      };
    };
  };
  unit: Unit;
}

/** Waits until the curtains let the player see units that he can move. */
async function openGame(page: Page): Promise<void> {
  await page.goto('dev.html');
  await page.waitForFunction(() => {
    const { director, mirvane } = window as unknown as Shown;
    // The first lesson brings a new player his first units.
    const units = director?.runningScene?.game?.map.listAvailableUnits();
    return units?.some((unit) => unit.isMovable()) && !mirvane.scenes.transition;
  });
}

/** Answers whether the nearest unit follows the finger. */
async function holdUnit(page: Page): Promise<boolean> {
  const { x, y } = await page.evaluate(() => {
    const shown = window as unknown as Shown;
    const { map } = shown.director!.runningScene!.game!;
    const view = map.getView();
    const scale = window.innerHeight / 1334;
    const place = (unit: Unit) => {
      const at = view.convertToWorldSpace(view.alignInIsometricGrid(unit.x, unit.y));
      return { x: at.x * scale, y: window.innerHeight - at.y * scale };
    };
    const distance = (unit: Unit) => {
      const at = place(unit);
      return Math.hypot(at.x - window.innerWidth / 2, at.y - window.innerHeight / 2);
    };
    const units = map.listAvailableUnits().filter((unit) => unit.isMovable());
    [shown.unit] = units.sort((a, b) => distance(a) - distance(b)) as [Unit];
    return place(shown.unit);
  });
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + 60, y, { steps: 3 });
  await page.waitForTimeout(100);
  const follows = await page.evaluate(() => (window as unknown as Shown).unit.isDragged());
  await page.mouse.up();
  return follows;
}

test('a new player can hold his first units as soon as he sees them', async ({ page }) => {
  await openGame(page);
  // The board may still be on its way to them.
  for (let attempt = 0; !(await holdUnit(page)); attempt++) expect(attempt).toBeLessThan(ATTEMPTS);
});
