import type { ReactNode } from "react";
import { View } from "react-native";
import { Constants, navigate, radius, rem, rowsOf, space, themed, touch, Utils } from "@/common";
import { Photo, Press, Text, userName } from "@/components";
import type { TaskFeedbackRecord } from "@/records";
import { labourText, typeText } from "./feedbackTexts";
import { Stars } from "./stars";
import { PHOTO_PLACES } from "./usePhotoSlots";

/** All that a feedback tells. Labour and marks belong to a finishing one only. */
export function FeedbackBlocks({ feedback }: { feedback: TaskFeedbackRecord }) {
  const styles = useStyles();
  const finishes = feedback.feedback_type === Constants.TASK_FEEDBACK_TYPE.FINISH;
  return (
    <View style={styles.blocks}>
      <Entry caption="反馈人" text={feedback.creator} />
      <Entry caption="完成情况" text={typeText(feedback)} />
      {finishes && <Entry caption="人工" text={labourText(feedback)} />}
      <Entry caption="描述" text={feedback.remark} />
      <Entry caption="图片">
        <Frames photos={rowsOf(feedback.image_list)} />
      </Entry>
      {finishes && (
        <Entry caption="人员评价">
          {rowsOf(feedback.emp_appraise_list).map((appraisal) => (
            <View key={appraisal.user_id} style={styles.appraisal}>
              <View style={styles.worker}>
                <Text size="lead" style={styles.name}>
                  {userName(appraisal)}
                </Text>
                <Stars mark={appraisal.mark} />
              </View>
              <View style={styles.comment}>
                <Text tone="textSub">{appraisal.comment}</Text>
              </View>
            </View>
          ))}
        </Entry>
      )}
    </View>
  );
}

function Entry({ caption, text, children }: { caption: string; text?: string | null; children?: ReactNode }) {
  return (
    <View style={useStyles().entry}>
      <Text size="caption" tone="textSub">
        {caption}
      </Text>
      {children ?? <Text size="lead">{text}</Text>}
    </View>
  );
}

/** The first five photos; the viewer that they open has all of them. */
function Frames({ photos }: { photos: string[] }) {
  const styles = useStyles();
  return (
    <View style={styles.frames}>
      {PHOTO_PLACES.map((index) =>
        photos[index] ? (
          <Press
            key={index}
            label={`查看图片${index + 1}`}
            onPress={() => navigate("ImageViewerModal", { img: photos, initIndex: index })}
          >
            <Photo uri={Utils.resizeAliyunPicture(photos[index], true, 150)} style={styles.frame} />
          </Press>
        ) : (
          <View key={index} style={[styles.frame, styles.vacant]} />
        ),
      )}
    </View>
  );
}

const useStyles = themed((color) => ({
  blocks: { padding: space.l, gap: space.l },
  entry: { gap: space.s },
  frames: { flexDirection: "row", justifyContent: "space-between" },
  frame: { width: touch(50), height: touch(50), borderRadius: radius.xs },
  vacant: { borderWidth: 1, borderColor: color.hairline },
  appraisal: { gap: space.s, marginBottom: space.s },
  worker: { flexDirection: "row", alignItems: "center", gap: space.s },
  name: { flexShrink: 1 },
  comment: { minHeight: rem(63), padding: space.m, borderRadius: radius.s, backgroundColor: color.fill },
}));
