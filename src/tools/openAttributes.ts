/*
 * Builds a fixed panel of four range inputs, each writing to the node as it is dragged or
 * scrolled. The sliders read the node only once, while the panel is built, so later changes made
 * elsewhere do not move them. The returned function removes the panel alone: the node keeps its
 * new colour and opacity.
 */
import type { Node } from '../engine/Node.ts';

const MAX = 255;

/** Sliders on the page for the node's colour and opacity. Answers what takes them away. */
export function openAttributes(node: Node): () => void {
  node.setCascadeOpacityEnabledRecursively(true);
  node.setRecCascadeColorEnabled();

  const panel = document.createElement('div');
  panel.style.cssText =
    'position:fixed;right:0;bottom:0;z-index:1000;display:grid;grid-template-columns:auto 200px;gap:4px 8px;' +
    'padding:8px;font:14px sans-serif;color:#fff;background:#000a';
  const addSlider = (name: string, value: number, apply: (value: number) => void) => {
    const label = document.createElement('label');
    label.textContent = name;
    const slider = document.createElement('input');
    // Type and limits go in before the value: a range input clamps to its current maximum, 100 by
    // default, so 200 would turn into 100.
    Object.assign(slider, { type: 'range', min: 0, max: MAX, step: 1 });
    slider.value = String(value || MAX);
    const onInput = () => apply(Number(slider.value));
    slider.addEventListener('input', onInput);
    slider.addEventListener('wheel', (event) => {
      event.preventDefault();
      // Scrolling down lowers the value by one, 200 to 199, whatever the size of the delta; the
      // input itself stops at 0 and 255. A value set from code fires no input event, hence the
      // direct call below.
      slider.value = String(Number(slider.value) - Math.sign(event.deltaY));
      onInput();
    });
    panel.append(label, slider);
  };

  for (const [name, channel] of [
    ['red', 'r'],
    ['green', 'g'],
    ['blue', 'b'],
  ] as const)
    addSlider(name, node.color[channel], (value) => {
      // Others may refer to the same colour.
      const color = node.color.clone();
      color[channel] = value;
      node.color = color;
    });
  addSlider('opacity', node.opacity, (value) => {
    node.opacity = value;
  });
  document.body.append(panel);
  return () => panel.remove();
}
