export { Badge, type BadgeProps, type BadgeVariant } from './Badge';
export { Chip } from './Chip';
export { RadioButton } from './RadioButton';
