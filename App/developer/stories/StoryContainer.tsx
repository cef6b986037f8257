/*
 * Shows the story list, the chosen story or both, depending on the window's width. The chosen id
 * lives in a persisted store that the list writes and this component follows, while the wish to
 * see the list is local state that matters only on narrow windows. Each story gets a StoryScreen
 * keyed by its id, so another choice starts with fresh state and without the error of the one
 * before. Around it a stage passes on its own measured frame in place of the screen's.
 */
import { StoryScreen } from "@developer/storyKit";
import { tailwind } from "@lib/pure/tailwind";
import { onBackPress } from "@platform/backPress";
import { persistedStore } from "@storage/persistedStore";
import { Metrics } from "@themes/Metrics";
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from "react";
import { useWindowDimensions, View } from "react-native";
import { SafeAreaFrameContext, useSafeAreaFrame } from "react-native-safe-area-context";
import { useSnapshot } from "valtio";
import { StoryErrorBoundary } from "./StoryErrorBoundary";
import { StoryHeader } from "./StoryHeader";
import { StoryList } from "./StoryList";
import { stories } from "./stories";
import { toggleStoryCatalogue } from "./storyCatalogue";

const kept = persistedStore("stories", { lastStory: "" });

const LIST_WIDTH = 320;

/** The list of stories and the chosen one: side by side where a story keeps a screen's whole width, else in turn. */
export function StoryContainer() {
  const { lastStory } = useSnapshot(kept);
  // An id that no longer belongs to a story finds nothing, and then the list shows at any width.
  const story = stories.find(({ id }) => id === lastStory);
  // If Metrics.screenWidth were 400, both would stand side by side from 320 + 400 = 720 on.
  const isWide = useWindowDimensions().width >= LIST_WIDTH + Metrics.screenWidth;
  const [wantsList, setWantsList] = useState(false);
  // On a narrow window with a story exactly one of these two holds, so list and story never share
  // the room there.
  const hasList = isWide || wantsList || !story;
  const hasStory = story && (isWide || !wantsList);

  // An effect event sees the hasList of the latest render, so the listener below needs registering
  // only once. On a wide window the list is always there, and going back closes the catalogue at
  // once.
  const goBack = useEffectEvent(() => {
    if (hasList) toggleStoryCatalogue();
    else setWantsList(true);
    return true;
  });
  useEffect(() => onBackPress(() => goBack()), []);

  return (
    <View style={tailwind`flex-1 flex-row`}>
      {hasList && (
        <View
          role="navigation"
          style={isWide ? tailwind.style("border-r border-gray16", { width: LIST_WIDTH }) : tailwind`flex-1`}
        >
          <StoryList
            selected={story?.id}
            onSelect={(id) => {
              // A narrow window needs both steps: the id picks the story, and dropping the wish
              // lets it take the list's place, even if the same story is picked again.
              kept.lastStory = id;
              setWantsList(false);
            }}
          />
        </View>
      )}
      {hasStory && (
        <View role="main" style={tailwind`flex-1`}>
          <StoryHeader {...story} onBack={isWide ? undefined : () => setWantsList(true)} />
          <Stage>
            <StoryScreen key={story.id}>
              <StoryErrorBoundary>
                <story.Page />
              </StoryErrorBoundary>
            </StoryScreen>
          </Stage>
        </View>
      )}
    </View>
  );
}

/** A story takes its place for the whole screen: a sheet opens no higher. */
function Stage({ children }: PropsWithChildren) {
  const screen = useSafeAreaFrame();
  // The screen's frame serves until the first layout reports the stage's own.
  const [frame, setFrame] = useState(screen);
  return (
    <View style={tailwind`flex-1`} onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}>
      <SafeAreaFrameContext value={frame}>{children}</SafeAreaFrameContext>
    </View>
  );
}
