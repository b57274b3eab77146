import { director } from '../engine/Director.ts';
import type { Size } from '../engine/geometry.ts';
import { bindPage } from '../engine/input/page.ts';
import { startFrames } from '../engine/loop.ts';
import { Node } from '../engine/Node.ts';
import { resizeRenderer, type ScreenSize, startRenderer } from '../engine/render/startRenderer.ts';
import { Scene } from '../engine/Scene.ts';
import type { GallerySection } from './GallerySection.ts';
import { sections } from './sections.ts';

function screenSize(): ScreenSize {
  const canvas: Size = { width: window.innerWidth, height: window.innerHeight };
  const height = Math.max(1334, (660 * canvas.height) / canvas.width);
  const design = { width: (height * canvas.width) / canvas.height, height };
  return { canvas, design, pixelRatio: window.devicePixelRatio };
}

async function show(section: GallerySection): Promise<void> {
  const scene = new Scene();
  const stage = new Node();
  stage.setContentSize(director.size);
  scene.addChild(stage);
  director.runSceneNow(scene);
  await section.build(stage);
  document.title = `zelvora: ${section.name}`;
  document.body.dataset.section = section.name;
}

function showAddressed(): Promise<void> {
  const name = location.hash.slice(1);
  return show(sections.find((section) => section.name === name) ?? sections[0]!);
}

function addNavigation(): void {
  const navigation = document.createElement('nav');
  for (const { name } of sections) {
    const link = document.createElement('a');
    link.href = `#${name}`;
    link.textContent = name;
    navigation.append(link);
  }
  document.body.append(navigation);
}

/** Shows the views of the game one by one, outside of any game. */
export async function startGallery(): Promise<void> {
  const canvas = document.getElementById('gameCanvas') as HTMLCanvasElement;
  await startRenderer(canvas, screenSize());
  bindPage(canvas);
  addNavigation();
  startFrames();
  window.addEventListener('resize', () => {
    resizeRenderer(screenSize());
    void showAddressed();
  });
  window.addEventListener('hashchange', () => void showAddressed());
  await showAddressed();
}
