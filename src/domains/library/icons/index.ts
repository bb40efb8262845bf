// The icons of an item's kind are in `itemIcons`: one of them shares its name with a filter's icon.
export { InfoFilled, MeatballsFilled } from '#/designsystem';
export * from './actionIcons';
export * from './filterIcons';
