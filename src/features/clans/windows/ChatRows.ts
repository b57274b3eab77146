import type { Point, Rect } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import type { ClanMessage } from '../ClanMessage.ts';
import { ClanMessageRow, getRowLook } from './ClanMessageRow.ts';

/** Above and below what is seen, rows are ready. */
const AHEAD = 300;

/** Lengths are measured from the upper edge. */
interface Place {
  message: ClanMessage;
  top: number;
  height: number;
}

/** What was seen of the chat: whose message, and how far below the upper edge. */
interface Seen {
  messageId: number | undefined;
  distance: number;
}

/** The messages one below the other. Only those near the player's eye have a row. */
export class ChatRows extends Node {
  private places: readonly Place[] = [];
  private readonly rows = new Map<ClanMessage, ClanMessageRow>();

  constructor(
    private readonly chatWidth: number,
    private readonly margin: number,
  ) {
    super();
  }

  /** Views that scroll take a node without children for one without content. */
  override build(): void {
    this.addChild(new Node());
  }

  /** Whoever scrolls them shows a part of them afterwards. */
  setMessages(messages: readonly ClanMessage[], leastHeight: number): void {
    const { margin, rows } = this;
    const look = getRowLook();
    let top = margin;
    this.places = messages.map((message) => {
      const place = { message, top, height: ClanMessageRow.measure(message, look) };
      top += place.height + margin;
      return place;
    });
    this.setContentSize(this.chatWidth, Math.max(top, leastHeight));
    for (const [message, row] of rows) if (!row.isCurrent()) this.drop(message, row);
  }

  private drop(message: ClanMessage, row: ClanMessageRow): void {
    row.removeFromParent();
    this.rows.delete(message);
  }

  setVisibleRect({ y, height }: Rect): void {
    const { rows } = this;
    const upper = this.height - y - height - AHEAD;
    const lower = this.height - y + AHEAD;
    const near = new Set<ClanMessage>();
    for (const { message, top, height: own } of this.places) {
      if (top + own < upper || top > lower) continue;
      near.add(message);
      const row = rows.get(message) ?? this.addChild(ClanMessageRow.create(message, this.chatWidth));
      rows.set(message, row);
      row.setPosition(this.width / 2, this.height - top - own / 2);
    }
    for (const [message, row] of rows) if (!near.has(message)) this.drop(message, row);
  }

  // ---- keeping a place

  /** Where the middle of each message is, also of those without a row. */
  get listed(): readonly Point[] {
    const { width, height } = this;
    return this.places.map(({ top, height: own }) => ({ x: width / 2, y: height - top - own / 2 }));
  }

  /** Those that are wholly in sight. */
  listVisible({ y, height }: Rect): readonly Seen[] {
    const upper = this.height - y - height;
    const lower = this.height - y;
    return this.places
      .filter(({ top, height: own }) => top >= upper && top + own <= lower)
      .map(({ message: { messageId }, top }) => ({ messageId, distance: top - upper }));
  }

  /** Where the upper edge of the view belongs, for the first of them that is still there to stay where it was. */
  findTop(seen: readonly Seen[]): number | undefined {
    for (const { messageId, distance } of seen) {
      const place = this.places.find(({ message }) => message.messageId === messageId);
      if (place) return place.top - distance;
    }
    return undefined;
  }
}
