import { useEffect } from 'react';
import { OpenButton, SheetHostDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { DownloadBottomSheet } from './DownloadBottomSheet';
import { closeDownloadBottomSheet, downloadBottomSheetStore, openDownloadBottomSheet } from './downloadStore';

type Args = {
  progress?: number;
  bytesValue?: number;
  bytesSize?: string;
  totalBytesValue?: number;
  totalBytesSize?: string;
  isInfiniteProgressAnimation?: boolean;
};

const amount = (value = 0, size = 'KB') => ({ value, size });

function leave() {
  downloadBottomSheetStore.reset();
  closeDownloadBottomSheet();
}

function DownloadBottomSheetStory({ isInfiniteProgressAnimation = false, progress = 0, ...args }: Args) {
  useEffect(() => leave, []);
  function open() {
    openDownloadBottomSheet({ isInfiniteProgressAnimation });
    if (isInfiniteProgressAnimation) return;
    downloadBottomSheetStore.setInfo({
      progress,
      bytes: amount(args.bytesValue, args.bytesSize),
      totalBytes: amount(args.totalBytesValue, args.totalBytesSize),
    });
  }
  return (
    <>
      <OpenButton onPress={open} />
      <DownloadBottomSheet />
    </>
  );
}

export default {
  title: 'Core/Download/DownloadBottomSheet',
  component: DownloadBottomSheetStory,
  decorators: [SheetHostDecorator],
  argTypes: {
    progress: { control: { type: 'number', min: 0, max: 1, step: 0.1 } },
    bytesValue: { control: 'number' },
    bytesSize: { control: 'radio', options: ['KB', 'MB'] },
    totalBytesValue: { control: 'number' },
    totalBytesSize: { control: 'radio', options: ['KB', 'MB'] },
    isInfiniteProgressAnimation: { control: 'boolean' },
  },
} satisfies Meta<Args>;

const at = (progress: number, bytesValue: number, totalBytesValue: number, size: string): StoryObj<Args> => ({
  args: {
    progress,
    bytesValue,
    bytesSize: size,
    totalBytesValue,
    totalBytesSize: size,
    isInfiniteProgressAnimation: false,
  },
});

export const Default = at(0.1, 20, 40, 'KB');
export const Max = at(1, 3333, 3333, 'MB');
export const Infinite: StoryObj<Args> = { args: { isInfiniteProgressAnimation: true } };
