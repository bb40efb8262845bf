/**
 * Names the editor's side panels; the type is made of the keys, so each value must equal its key.
 */
export const SidePanelType = { Settings: 'Settings', Lyrics: 'Lyrics' } as const;
export type SidePanelType = keyof typeof SidePanelType;
