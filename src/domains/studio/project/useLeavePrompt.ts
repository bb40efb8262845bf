import type { NavigationAction } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { modalStore, type ModalProps } from '#/designsystem';
import { askBeforePageExit } from '#/platform/pageExit';
import { useStudioNavigation } from '../components/useStudioNavigation';

let isLeavingDecided = false;

/** For a way out that the user has already answered for, such as deleting the project. */
export function withoutAsking(leave: () => void) {
  isLeavingDecided = true;
  try {
    leave();
  } finally {
    isLeavingDecided = false;
  }
}

const isShown = (prompt: ModalProps | undefined) => !!prompt && modalStore.getState().props === prompt;

function createPrompt(save: () => Promise<boolean>, leave: () => void) {
  const prompt: ModalProps = {
    header: { title: 'Save project' },
    content: { text: 'Do you want to save your changes before exiting?', maxWidth: 300 },
    footer: {
      cancelButton: { title: "Don't save", onPress: () => answer(true) },
      submitButton: { title: 'Save', onPress: async () => answer(await save()) },
    },
  };
  function answer(shouldLeave: boolean) {
    // The user may have answered otherwise while the save was under way.
    if (!isShown(prompt)) return;
    if (shouldLeave) withoutAsking(leave);
    modalStore.close();
  }
  return prompt;
}

/** Holds back whatever would remove the screen while it has unsaved work: its own button, back, a link. */
export function useLeavePrompt({ isUnsaved, save }: { isUnsaved: boolean; save: () => Promise<boolean> }) {
  const navigation = useStudioNavigation();
  const prompt = useRef<ModalProps>(undefined);

  const ask = useEffectEvent((action: NavigationAction) => {
    prompt.current = createPrompt(save, () => navigation.dispatch(action));
    modalStore.open(prompt.current);
  });

  useEffect(() => {
    if (!isUnsaved) return;
    return navigation.addListener('beforeRemove', (event) => {
      if (isLeavingDecided) return;
      event.preventDefault();
      ask(event.data.action);
    });
  }, [isUnsaved, navigation]);

  useEffect(() => (isUnsaved ? askBeforePageExit() : undefined), [isUnsaved]);

  useEffect(
    () => () => {
      if (isShown(prompt.current)) modalStore.close();
    },
    [],
  );
}
