/*
 * Lets the member pick a project, add a comment and send the imported assets to it. The hook owns
 * all state, and the same object is spread into the search field and the results, so the two stay
 * in step. A failed load or send replaces the whole form with a retry view, yet the choice and the
 * comment survive in the hook.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { GenericErrorView, palette } from '#/designsystem';
import { CommentInputField } from '../composer/CommentInputField';
import { ChannelMessages } from './ChannelMessages';
import { ResultContent } from './ResultContent';
import { SearchInputField } from './SearchInputField';
import { useProjectsSearchScreen, type ProjectsSearchState } from './useProjectsSearchScreen';

export function ProjectsSearchScreen() {
  return <ProjectsSearchTemplate {...useProjectsSearchScreen()} />;
}

function ProjectsSearchTemplate(state: ProjectsSearchState) {
  const { selectedProject, isLoading } = state;
  if (state.hasError) return <GenericErrorView onPressRetry={state.retry} />;
  // A project may have no chat channel. ResultContent then takes the space, and leaves it empty
  // once the project's loading is over.
  const channelId = selectedProject?.chatChannelId;
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <SearchInputField {...state} />
      <View style={styles.content}>
        {channelId ? <ChannelMessages key={channelId} channelId={channelId} /> : <ResultContent {...state} />}
      </View>
      <CommentInputField
        commentPlaceholder="Optional comment"
        commentValue={state.additionalCommentValue}
        onChangeText={state.onAdditionalCommentInputChange}
        onPressSendMessage={state.sendMessage}
        isSendButtonDisabled={!selectedProject || isLoading}
        isEditable={!isLoading}
        isLoading={!!selectedProject && isLoading}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral[900] },
  content: { flex: 1, backgroundColor: palette.neutral[1000] },
});
