/** Slides in for rewards that have no other target. */
export class TreasureBag {
  private visible = false;
  onShow: () => void = () => {};
  onHide: () => void = () => {};

  isVisible(): boolean {
    return this.visible;
  }

  show(): void {
    if (this.visible) return;
    this.visible = true;
    this.onShow();
  }

  hide(): void {
    if (!this.visible) return;
    this.visible = false;
    this.onHide();
  }
}
