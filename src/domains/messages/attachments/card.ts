/*
 * The props an attachment card takes, and the fixed measures for drawing one.
 */
import type { Attachment } from '../client/types';

export type CardProps = {
  attachment: Attachment;
  backgroundColor?: string;
  onLongPress?: () => void;
  handleAction?: (name: string, value: string) => void;
  isRightAlignment?: boolean;
};

export const CardWidth = 240;
export const PictureHeight = 160;
export const CardRadius = 8;
