export interface Action {
  tag: number;
  isDone(): boolean;
}
