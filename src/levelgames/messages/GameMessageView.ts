/*
 * Puts the band of a level message on the screen and flies it through. Building goes in a fixed
 * order: the scene is measured, the band is made for its width, text, title, rays and hero are
 * hung on the band, and at last one chain of actions moves it all. Since everything is a child of
 * the band, only the band has to travel. The skin chosen with the message picks pictures, font and
 * hero animation, with a plain choice for each where no special one exists. When the flight is
 * over, the view removes itself.
 */
import { FONTS } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame, json, parseLink, url } from '../../boot/resources/links.ts';
import { hasFrame, hasJson } from '../../boot/resources/resolve.ts';
import { backIn, backOut, call, delay, moveTo, removeSelf, sequence } from '../../engine/actions/index.ts';
import type { Size } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { getSceneSize } from '../../framework/ui/kit/scene.ts';
import { createScale9Sprite } from '../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import type { LabelTTF } from '../../framework/ui/text/LabelTTF.ts';
import { makeHideable } from '../../framework/ui/views/HideHandler.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import { themeFont } from '../themeFont.ts';
import type { MessageSkin, ShownMessage } from './GameMessage.ts';

const BUNDLE = 'gamemessage';
/**
 * Stands in when the options name no hero.
 */
const USUAL_HERO = json(BUNDLE, 'game_message_json');
const SECONDS = { way: 0.5, hero: 0.3, rays: 0.7 };
const SOUND = url('level_game', 'game_message_effect');
/** Parts of the scene's width. */
const WIDTH = { band: 1.2, text: 0.9 };
/** Pieces of a pattern beyond those that are seen. */
const SPARE = 10;

/** A picture of the kind of level, where there is one. */
function findPicture(name: string, skin: MessageSkin | undefined): string {
  // Skin 'hard' asks for gamemessage_bg_hard_png. Without a skin the name ends in _undefined_png,
  // and the plain picture is taken unless such a frame exists.
  const special = `${name}_${skin}_png`;
  return frame(BUNDLE, hasFrame(BUNDLE, special) ? special : `${name}_png`);
}

/**
 * Takes a key or a finished text. The language matters for the capitals: in Turkish, i becomes a
 * dotted İ.
 */
const inCapitals = (text: string) =>
  (Messages.has(text) ? Messages.get(text) : text).toLocaleUpperCase(mirvane.settings.language);

/** A band with a text, which flies through the level and takes a hero along. */
export class GameMessageView extends Node {
  /**
   * Both are set in build, before the helpers that read them run.
   */
  private scene!: Size;
  private band!: Node;

  constructor(
    private readonly message: string,
    private readonly options: ShownMessage,
  ) {
    super();
  }

  override build(): void {
    const { title, rays } = this.options;
    const { rays: place } = styles.GameMessageView;
    // Must come first, as createBand and the fitting of the text need the width.
    this.scene = getSceneSize();
    this.band = this.addChild(this.createBand());
    const text = this.createText();
    text.fitTo(WIDTH.text * this.scene.width);
    this.band.addChild(text).setPositionRound(styles.GameMessageView.text);
    if (title) this.band.addChild(this.createTitle(title)).setPositionRound(styles.GameMessageView.title.bg);
    // Three things must agree: the message asks for rays, the styles have a place for them, and
    // the game is of the match3 type.
    if (rays && place && mirvane.config.type === 'match3') this.addRays(place.scale);
    this.fly(this.createHero());
  }

  private createBand(): Node {
    const picture = findPicture('gamemessage_bg', this.options.skin);
    const { width } = this.scene;
    const { pattern } = styles.GameMessageView;
    if (pattern) {
      const piece = new Sprite(picture);
      // With a scene 1000 wide, pieces of 90 and a margin of 10, it is 10 pieces to fill the width
      // and 10 to spare.
      const count = Math.ceil(width / (piece.width + pattern.margin)) + SPARE;
      const pieces = Array.from({ length: count }, () => new Sprite(picture));
      return Layout.create(pieces, { direction: HORIZONTAL, margin: pattern.margin, y: 0 });
    }
    const band = createScale9Sprite(picture);
    band.setContentSize(WIDTH.band * width, band.height);
    return band;
  }

  private createText(): LabelTTF {
    // Some kinds of levels write in a font of their own.
    const own = themeFont(`GAME_MESSAGE_${this.options.skin?.toUpperCase()}_TEXT`);
    return __generateNotLocalizedText(inCapitals(this.message), own ?? FONTS.GAME_MESSAGE_TEXT);
  }

  private createTitle(title: string): Node {
    const plate = new Sprite(findPicture('title_bg', this.options.skin));
    const text = __generateNotLocalizedText(inCapitals(title), FONTS.GAME_MESSAGE_TITLE_TEXT);
    text.fitTo(styles.GameMessageView.title.width);
    plate.addChild(text).setPosition(plate.width / 2, plate.height / 2);
    return plate;
  }

  /**
   * Gives undefined when the hero's json is not there; the band then flies alone, and fly copes
   * with that.
   */
  private createHero() {
    const { json: own = USUAL_HERO, skin } = this.options;
    const { bundle, id } = parseLink(own);
    if (!hasJson(bundle, id)) return undefined;
    const hero = new Spine(own);
    hero.setAnimation(0, hero.hasAnimation(`idle_${skin}`) ? `idle_${skin}` : 'idle');
    const { scale, ...place } = styles.GameMessageView.hero;
    hero.setScale(scale);
    this.band.addChild(hero, 1).setPositionRound(place);
    const hideable = makeHideable<Node>(hero, VERTICAL);
    // Starts out hidden, so that fly can bring the hero in once the band is on its way.
    hideable.hide(true);
    return hideable;
  }

  private addRays(scale: number): void {
    const rays = this.band.addChild(new Spine(json('exclamations', 'exclamations_json'), scale), -1);
    rays.setPosition(this.band.width / 2, this.band.height / 2);
    // The band needs 0.5 seconds to arrive, so the rays start 0.2 seconds after it stands still.
    rays.runAction(
      sequence(
        delay(SECONDS.rays),
        call(() => rays.setAnimation(0, 'rays')),
      ),
    );
  }

  private fly(hero: ReturnType<GameMessageView['createHero']>): void {
    const { band, scene } = this;
    const { delay: rest, isReturning } = this.options;
    const x = scene.width / 2;
    const start = scene.height + band.height / 2;
    // With a scene 800 high and a band of 200, it starts at 900, rests at 400, and leaves to -100,
    // or back to 900 when it is returning.
    const end = isReturning ? start : -band.height / 2;
    const playSound = call(() => mirvane.audio.playSound(SOUND));
    band.setPosition(x, start);
    // The calls take no time of their own, so the hero comes and goes while the band moves. With a
    // rest of 1.2 seconds the whole flight lasts 0.5 + 1.2 + 0.5 = 2.2 seconds.
    band.runAction(
      sequence(
        playSound,
        call(() => hero?.show(false, 0, { duration: SECONDS.hero })),
        moveTo(SECONDS.way, x, scene.height / 2).easing(backOut),
        delay(rest),
        call(() => hero?.hide(false, 0, { duration: SECONDS.hero })),
        playSound,
        moveTo(SECONDS.way, x, end).easing(backIn),
        call(() => this.runAction(removeSelf())),
      ),
    );
  }
}
