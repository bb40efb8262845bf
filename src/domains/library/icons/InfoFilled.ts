import { filled, withIcon } from '#/designsystem';

export const InfoFilled = withIcon(
  filled(
    '<path d="M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 7.1a1.15 1.15 0 1 1 0 2.3 1.15 1.15 0 0 1 0-2.3zM11.1 11.7a.9.9 0 0 1 1.8 0V16a.9.9 0 0 1-1.8 0z"/>',
  ),
  'InfoFilled',
);
