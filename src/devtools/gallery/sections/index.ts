/*
 * Gathers the gallery's sections into the one list that the screen maps over. Adding a section
 * means importing its component and giving it an entry here; the screen itself needs no change.
 */
import { ButtonSection } from './ButtonSection';
import { ChipSection } from './ChipSection';
import { ColorSection } from './ColorSection';
import { EmbeddedPageSection } from './EmbeddedPageSection';
import { IconSection } from './IconSection';
import { LoadingSection } from './LoadingSection';
import { NoticeSection } from './NoticeSection';
import { MessageSection } from './overlays/MessageSection';
import { SheetSection } from './overlays/SheetSection';
import { WholeScreenSection } from './overlays/WholeScreenSection';
import { SearchSection } from './SearchSection';
import { StateViewSection } from './StateViewSection';
import { TextSection } from './TextSection';

/**
 * The order here is the order on the page. A title is used as heading, region label and React key,
 * so two entries must not share one. Components are rendered without props and have to bring their
 * own state and sample data.
 */
export const sections = [
  { title: 'Colours', Component: ColorSection },
  { title: 'Text', Component: TextSection },
  { title: 'Icons', Component: IconSection },
  { title: 'Buttons', Component: ButtonSection },
  { title: 'Progress', Component: LoadingSection },
  { title: 'Avatars, chips and badges', Component: ChipSection },
  { title: 'Alerts and lists', Component: NoticeSection },
  { title: 'States', Component: StateViewSection },
  { title: 'List search', Component: SearchSection },
  { title: 'Embedded page', Component: EmbeddedPageSection },
  { title: 'Sheets', Component: SheetSection },
  { title: 'Menus, dialogs and toasts', Component: MessageSection },
  { title: 'Side panels and the list', Component: WholeScreenSection },
];
