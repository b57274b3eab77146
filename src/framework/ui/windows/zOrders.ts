/** Windows stand above all parts of a scene but what flies over them. */
export const WINDOWS_ZORDER = 22;
