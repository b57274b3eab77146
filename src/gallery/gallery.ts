/*
 * Runs the page that shows one section at a time. startGallery prepares the game's services and
 * the renderer in a fixed order, then shows the section named in the address. From there the hash
 * steers everything: the buttons and the list merely change it, and the listener for hashchange
 * calls showAddressed, which calls show. A change of the screen's size either resizes what is open
 * or builds the section again.
 */
import { pageLimits } from '../boot/base/pageLayout.ts';
import { afterResolutionChanged, resolutionHooks, setupResolution } from '../boot/base/resolution.ts';
import { getRunningScene } from '../boot/base/runningScene.ts';
import { productPage } from '../boot/config/page.ts';
import { loadChannel } from '../channels/loadChannel.ts';
import { configure } from '../configure.ts';
import { Color } from '../engine/Color.ts';
import { director } from '../engine/Director.ts';
import { bindPage } from '../engine/input/page.ts';
import { startFrames } from '../engine/loop.ts';
import { Node } from '../engine/Node.ts';
import { resizeRenderer, startRenderer } from '../engine/render/startRenderer.ts';
import { Scene } from '../engine/Scene.ts';
import { fetchAllBoards } from '../expeditions/boards/boards.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import { installLateStyles } from '../installLateStyles.ts';
import { mirvane } from '../mirvane.ts';
import { installTools } from '../tools/installTools.ts';
import { installClock } from './clock.ts';
import type { GallerySection } from './GallerySection.ts';
import { inspectScreen, reportDeaf } from './inspectScreen.ts';
import { listLanguages, loadLanguage } from './languages.ts';
import { loadBundles } from './loadBundles.ts';
import { provideServices, renewServices } from './provideServices.ts';
import { sections } from './sections.ts';
import { turnWindow } from './turnWindow.ts';

let shown: GallerySection | undefined;

/**
 * The section before is left first, and the new one gets a fresh scene with a stage of full size
 * and renewed services before it is built. Title, data attribute and list change after the build
 * has resolved, so the attribute tells a waiting script that the section has been built.
 */
async function show(section: GallerySection): Promise<void> {
  shown?.leave?.();
  shown = section;
  const scene = new Scene();
  scene.clearColor = new Color(96, 148, 150);
  const stage = new Node();
  stage.setContentSize(director.size);
  scene.addChild(stage);
  director.runSceneNow(scene);
  renewServices();
  await section.build(stage);
  document.title = `zelvora: ${section.name}`;
  document.body.dataset.section = section.name;
  // This finds the first list on the page, which is that of the sections; the languages are
  // appended behind it and have to stay there.
  document.querySelector('select')!.value = section.name;
  scene.scheduleOnce(reportDeaf, SETTLED);
}

/** Seconds until what a section shows is there. */
const SETTLED = 0.25;

/** Open windows see what they see in the game when the device is turned. */
function followScreen(): void {
  // The first child is the stage, since show adds it to an empty scene. Both get their new size
  // before the event, so that listeners can already read it.
  const scene = director.runningScene!;
  scene.setContentSize(director.size);
  scene.children[0]!.setContentSize(director.size);
  mirvane.eventBus.trigger('changeSceneSize');
}

/**
 * The name has to be that of a section: unlike an address, an unknown one does not fall back to
 * the first.
 */
function turnSection(name: string, patience?: number): Promise<string[]> {
  const section = sections.find((each) => each.name === name)!;
  return turnWindow(() => show(section), patience);
}

function showAddressed(): Promise<void> {
  // The address "#fog" gives the section fog; an empty or unknown name gives the first in the
  // list.
  const name = location.hash.slice(1);
  return show(sections.find((section) => section.name === name) ?? sections[0]!);
}

/** A strip above the stage: the list of sections, and steps through it. */
function addNavigation(): void {
  const navigation = document.createElement('nav');
  const list = document.createElement('select');
  list.title = 'Section';
  list.append(...sections.map(({ name }) => new Option(name)));
  const go = (step: number) => {
    // Adding the length keeps the index from going below zero: in a list of 50, a step of -1 from
    // index 0 leads to 49.
    const index = (list.selectedIndex + step + sections.length) % sections.length;
    location.hash = sections[index]!.name;
    // The keys belong to what is shown.
    list.blur();
  };
  const button = (text: string, step: number) => {
    const element = document.createElement('button');
    element.textContent = text;
    element.onclick = () => go(step);
    return element;
  };
  // The list has already moved to the chosen entry by now, so a step of 0 goes there.
  list.onchange = () => go(0);
  navigation.append(button('‹', -1), list, button('›', 1));
  document.body.append(navigation);
  // The height can be measured only once the strip is in the document. The canvas starts below it
  // and is made shorter by as much.
  pageLimits.canvasTop = `${navigation.offsetHeight}px`;
  pageLimits.decCanvasHeight = navigation.offsetHeight;
}

/** The language is part of the address: everything on the page is written anew. */
const language = new URLSearchParams(location.search).get('language') ?? 'en';

function addLanguages(): void {
  const list = document.createElement('select');
  list.title = 'Language';
  list.append(...listLanguages().map((name) => new Option(name, name, false, name === language)));
  list.onchange = () => {
    // Setting the query loads the page again but keeps the hash, so the same section comes back in
    // the new language.
    location.search = `?language=${list.value}`;
  };
  document.querySelector('nav')!.append(list);
}

/** The bundles and texts that views take for granted. */
async function prepare(): Promise<void> {
  mirvane.lateBundles.open();
  await loadBundles(['main', 'windows', 'dev_resources']);
  Spine.prepare();
  await loadLanguage(language);
}

/** Shows the views of the game one by one, outside of any game. */
export async function startGallery(): Promise<void> {
  installClock();
  // The strip comes early, because it sets the page limits before setupResolution runs and because
  // addLanguages needs its element.
  addNavigation();
  configure(productPage());
  installLateStyles();
  mirvane.channel = await loadChannel();
  await fetchAllBoards();
  provideServices();
  addLanguages();
  // Makes both functions reachable by name for scripts outside the modules.
  Object.assign(window, { inspectScreen, turnWindow: turnSection });
  const canvas = document.getElementById(mirvane.config.id) as HTMLCanvasElement;
  resolutionHooks.resizeScreen = resizeRenderer;
  setupResolution();
  await startRenderer(canvas);
  mirvane.wideMode.refresh();
  bindPage(canvas);
  await prepare();
  startFrames();
  installTools();
  afterResolutionChanged(() => {
    mirvane.wideMode.refresh();
    // There are three cases. A scene with its own onChangeSize that is busy is left alone; a busy
    // one without it is resized by followScreen, which keeps open windows; and if nothing is going
    // on, the section is built anew for the new size.
    const isFollowing = getRunningScene()?.onChangeSize !== undefined;
    const isBusy = mirvane.windows.isActive() || (isFollowing && mirvane.environment.isGameScene());
    if (isBusy && !isFollowing) followScreen();
    else if (!isBusy) void showAddressed();
  });
  window.addEventListener('hashchange', () => void showAddressed());
  await showAddressed();
}
