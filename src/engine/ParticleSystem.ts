import { Color } from './Color.ts';
import type { SpriteFrame } from './frames.ts';
import { host } from './host.ts';
import { Piece, PiecesNode } from './PiecesNode.ts';

/** Each particle draws its own value between the two. */
type Range = readonly [from: number, to: number];

/** What a cloud of particles looks like. Lengths in points, times in seconds, angles in degrees and clockwise. */
export interface ParticleFile {
  /** The most that fly at once; new ones come as evenly as old ones go. */
  amount: number;
  /** How long new ones come; for ever when not given. */
  duration?: number;
  life: Range;
  /** The box around the node's origin in which they appear. */
  area?: readonly [width: number, height: number];
  /** Where they fly: 0 is to the right, 90 down. */
  direction?: Range;
  speed?: Range;
  /** Change of speed in a second. */
  gravity?: readonly [x: number, y: number];
  /** Size at birth and at the end, to that of the picture. */
  startScale: Range;
  endScale: Range;
  /** Degrees in a second. */
  spin?: Range;
  /** Colours, of which each particle has one: "ffc040". */
  colors?: readonly string[];
  /** Brightens what lies behind. */
  additive?: boolean;
}

class Particle extends Piece {
  /** Seconds left; 0 when it does not fly. */
  left = 0;
  life = 0;
  centerX = 0;
  centerY = 0;
  speedX = 0;
  speedY = 0;
  angle = 0;
  spin = 0;
  startScale = 0;
  endScale = 0;
}

const RADIANS = Math.PI / 180;
const NONE: Range = [0, 0];
/** The share of a life in which a particle appears, and in which it fades. */
const APPEARING = 0.1;
const FADING = 0.4;

const draw = ([from, to]: Range) => from + host.random() * (to - from);

/** A source of particles. They stay where they are when it moves away, so that it leaves a trail. */
export class ParticleSystem extends PiecesNode {
  /** Leaves the tree with the last particle. */
  autoRemove = false;
  private isEmitting = true;
  private age = 0;
  private due = 0;
  private from?: { x: number; y: number };
  private readonly particles: readonly Particle[];
  private readonly colors: readonly Color[];

  constructor(
    private readonly file: ParticleFile,
    frame: SpriteFrame | null,
  ) {
    super();
    this.colors = (file.colors ?? ['ffffff']).map(Color.fromHex);
    this.particles = Array.from({ length: file.amount }, () => new Particle());
    for (const particle of this.particles) {
      particle.frame = frame;
      particle.additive = !!file.additive;
      particle.alpha = 0;
    }
    this.pieces.push(...this.particles);
    this.scheduleUpdate();
  }

  get isActive(): boolean {
    return this.isEmitting;
  }

  /** How many particles fly now. */
  get count(): number {
    return this.particles.filter(({ left }) => left > 0).length;
  }

  /** No new particles come; the others live to their end. */
  stopEmitting(): void {
    this.isEmitting = false;
  }

  override update(seconds: number): void {
    this.leaveBehind();
    this.age += seconds;
    if (this.file.duration !== undefined && this.age >= this.file.duration) this.isEmitting = false;
    const { life, amount } = this.file;
    if (this.isEmitting) this.due += (seconds * amount * 2) / (life[0] + life[1]);
    let flying = 0;
    for (const particle of this.particles) {
      if (particle.left > 0) this.move(particle, seconds);
      else if (this.isEmitting && this.due >= 1) {
        this.due--;
        this.emit(particle);
      }
      if (particle.left > 0) flying++;
    }
    this.due = Math.min(this.due, 1);
    this.updatePicture();
    if (flying === 0 && !this.isEmitting && this.autoRemove) this.removeFromParent();
  }

  /** Particles live in the parent's space: what the source moves, they move back. */
  private leaveBehind(): void {
    const from = this.from ?? this;
    const x = this.scaleX === 0 ? 0 : (from.x - this.x) / this.scaleX;
    const y = this.scaleY === 0 ? 0 : (from.y - this.y) / this.scaleY;
    this.from = this.getPosition();
    if (x === 0 && y === 0) return;
    for (const particle of this.particles) {
      particle.centerX += x;
      particle.centerY += y;
    }
  }

  private emit(particle: Particle): void {
    const { life, area = NONE, direction = [0, 360], speed = NONE, startScale, endScale, spin } = this.file;
    particle.life = draw(life);
    particle.left = particle.life;
    particle.centerX = (host.random() - 0.5) * area[0];
    particle.centerY = (host.random() - 0.5) * area[1];
    const angle = -draw(direction) * RADIANS;
    const velocity = draw(speed);
    particle.speedX = Math.cos(angle) * velocity;
    particle.speedY = Math.sin(angle) * velocity;
    particle.startScale = draw(startScale);
    particle.endScale = draw(endScale);
    particle.spin = draw(spin ?? NONE);
    particle.angle = spin ? host.random() * 360 : 0;
    const color = this.colors[Math.floor(host.random() * this.colors.length)]!;
    particle.red = color.r / 255;
    particle.green = color.g / 255;
    particle.blue = color.b / 255;
    this.place(particle);
  }

  private move(particle: Particle, seconds: number): void {
    const [x, y] = this.file.gravity ?? NONE;
    particle.left -= seconds;
    particle.speedX += x * seconds;
    particle.speedY += y * seconds;
    particle.centerX += particle.speedX * seconds;
    particle.centerY += particle.speedY * seconds;
    particle.angle += particle.spin * seconds;
    this.place(particle);
  }

  private place(particle: Particle): void {
    const part = 1 - Math.max(particle.left, 0) / particle.life;
    const scale = particle.startScale + (particle.endScale - particle.startScale) * part;
    const angle = -particle.angle * RADIANS;
    const { width, height } = particle.frame?.originalSize ?? { width: 0, height: 0 };
    particle.a = Math.cos(angle) * scale;
    particle.b = Math.sin(angle) * scale;
    particle.c = -particle.b;
    particle.d = particle.a;
    particle.x = particle.centerX - (particle.a * width + particle.c * height) / 2;
    particle.y = particle.centerY - (particle.b * width + particle.d * height) / 2;
    particle.alpha = Math.min(part / APPEARING, (1 - part) / FADING, 1);
  }
}
