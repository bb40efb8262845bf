import { outlined, withIcon } from '#/designsystem';

export const LogOut = withIcon(
  outlined('<path d="M10 4H6.5A2.5 2.5 0 0 0 4 6.5v11A2.5 2.5 0 0 0 6.5 20H10M10 12h10m-4-4 4 4-4 4"/>'),
  'LogOut',
);

export const Flag = withIcon(outlined('<path d="M5 21V4h14l-3 4.5 3 4.5H5"/>'), 'Flag');
