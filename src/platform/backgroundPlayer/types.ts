export type BackgroundPlayer = { play(url: string): Promise<void> };
