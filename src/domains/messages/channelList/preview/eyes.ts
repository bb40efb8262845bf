import { outlined, withIcon } from '#/designsystem';

const Eye =
  '<path d="M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12z"/><circle cx="12" cy="12" r="3"/>';

export const ShowOutlined = withIcon(outlined(Eye), 'ShowOutlined');
export const HideOutlined = withIcon(outlined(`${Eye}<path d="M4 20L20 4"/>`), 'HideOutlined');
