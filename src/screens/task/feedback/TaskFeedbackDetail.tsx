import { Dimensions, View } from "react-native";
import { radius, rem, request, themed, useLoad, useParams } from "@/common";
import { Dialog, LoadState, SheetHead, useOverlay } from "@/components";
import { useOwnFarm } from "../useOwnFarm";
import { FeedbackBlocks } from "./FeedbackBlocks";
import { HintedScroll } from "./HintedScroll";

/** One feedback on a task, on a card over its timeline. */
export function TaskFeedbackDetail() {
  const styles = useStyles();
  const params = useParams("TaskFeedbackDetail");
  const path = [useOwnFarm(params.farmID), params.feedbackID];
  const feedback = useLoad(() => request("getTaskFinishDetail", { path }));
  const { frame, leave } = useOverlay();

  return (
    <Dialog {...frame} closeOnMask label="反馈详情">
      <View style={styles.box}>
        <SheetHead title="反馈详情" onClose={leave} />
        <LoadState load={feedback} isEmpty={feedback.loading || Boolean(feedback.error)} size="card">
          <HintedScroll>
            <FeedbackBlocks feedback={feedback.data ?? {}} />
          </HintedScroll>
        </LoadState>
      </View>
    </Dialog>
  );
}

const useStyles = themed((color) => ({
  box: {
    width: rem(327),
    height: Dimensions.get("window").height * 0.87,
    flexShrink: 1,
    borderRadius: radius.l,
    overflow: "hidden",
    backgroundColor: color.modal,
  },
}));
