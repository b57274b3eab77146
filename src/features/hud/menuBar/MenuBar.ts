import { mirvane } from '../../../mirvane.ts';
import { listMenuBarItems } from './items.ts';
import { MenuBarItem } from './MenuBarItem.ts';

/** The counters at the top of the screen. */
export class MenuBar {
  readonly items = listMenuBarItems().map((entry) => new (entry.modelClass ?? MenuBarItem)(entry));

  /** Those of the scene that is being built start to follow their values; all others rest. */
  getSceneItems(): MenuBarItem[] {
    if (mirvane.environment.isEditorScene()) return [];
    return this.items.filter((item) => {
      const isThere = item.isAvailableOnScene();
      if (isThere) item.init();
      else item.stop();
      return isThere;
    });
  }

  /** A bar that was built anew shows at once what may be seen. */
  showEnabledItems(): void {
    const names = this.items.filter(({ stopped }) => !stopped).map((item) => item.getControlName());
    const { meta } = mirvane;
    meta.showControlsWhileFocused(
      names.filter((name) => meta.isControlEnabled(name)),
      true,
    );
  }

  stopItems(): void {
    for (const item of this.items) item.stop();
  }
}
