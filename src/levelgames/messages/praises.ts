/** Praises that are sung: each has an animation and a voice of its own. */
export const SUNG = ['wow', 'super', 'yay', 'yeah', 'ohyeah', 'oh'] as const;
