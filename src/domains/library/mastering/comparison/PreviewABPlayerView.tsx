import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { PreviewABPlayerTemplate } from './PreviewABPlayerTemplate';
import type { PreviewData } from './previewSounds';
import { usePreviewABPlayerView } from './usePreviewABPlayerView';

export function PreviewABPlayerView({ data }: { data: PreviewData }) {
  const state = usePreviewABPlayerView(data);
  const { forcePause } = state;
  const navigation = useNavigation();
  useEffect(() => navigation.addListener('blur', forcePause), [navigation, forcePause]);
  return <PreviewABPlayerTemplate data={data} {...state} />;
}
