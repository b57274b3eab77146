/** Lets everything go on that waits for promises which have their answers. */
export const settled = (): Promise<void> => new Promise((resolve) => setTimeout(resolve));
