import { useCallback } from "react";
import { Animated, StyleSheet, View } from "react-native";
import {
  holdStatusBar,
  navigate,
  PhoneInfo,
  parseList,
  shareFarmToWechat,
  useBack,
  useFocusEffect,
  useLatest,
  useParams,
} from "@/common";
import { between, CountBar, InOrder, LoadState, Section, useOverlay, useReveal } from "@/components";
import { FirstComments } from "@/components/conversation";
import { certificatesOf } from "../certificates";
import { CoverPage } from "./CoverPage";
import { FarmDetailHeader, OwnerInfo } from "./FarmDetailHeader";
import { Certificate, Crop, Introduction } from "./sections";
import { useFarmPage } from "./useFarmPage";
import { Weather } from "./Weather";

/** The public page of a farm. It slides up over whatever opened it, and asks for nothing until it stands. */
export function FarmDetail() {
  const { farmID } = useParams("FarmDetail");
  const { frame } = useOverlay();
  const { progress, settled: pageShowed } = useReveal(frame.visible, frame.onAnimationEnd);
  const { load, farm, toggleFollow, togglePraise } = useFarmPage(farmID, pageShowed);
  const certificates = certificatesOf(farm ?? {});
  const comments = { type: "farm", farmID } as const;
  useBack(frame.onCloseRequest);
  useFocusEffect(useCallback(() => holdStatusBar("dark"), []));

  const goFarmReview = () => navigate("FarmReview", { farmID, callback: () => void load.reload() });
  const goFansPage = () => navigate("Contacts", { title: "粉丝", type: "farm_fans", farm_id: farmID });

  // The farm may finish loading while the menu stands open.
  const onMenuSelect = useLatest((item: string) =>
    item === "edit" ? goFarmReview() : shareFarmToWechat({ ...farm, id: farmID }, item === "wx_timeline" ? 1 : 0),
  );
  const showShareMenu = () => {
    const menuItems = ["wx_friend", "wx_timeline", ...(farm?.is_owner === 1 ? ["edit"] : [])];
    navigate("ShareMenu", { options: { menuItems, onSelect: (item) => void onMenuSelect.current(item) } });
  };

  const translateY = between(progress, PhoneInfo.getInfo().height, 0);
  return (
    <View style={styles.window} accessibilityViewIsModal>
      <Animated.View style={[styles.page, { transform: [{ translateY }] }]}>
        <CoverPage
          title={farm?.farm_name || "农场详情"}
          cover={parseList(farm?.image_url)[0]}
          onBack={frame.onCloseRequest}
          onMenu={showShareMenu}
          header={
            <FarmDetailHeader farmID={farmID} farm={farm} onConcernPress={toggleFollow} goFarmReview={goFarmReview} />
          }
        >
          <InOrder>
            <LoadState load={{ ...load, loading: load.loading || !pageShowed }} size="line">
              {(loaded) => <OwnerInfo farm={loaded} />}
            </LoadState>
            {pageShowed && (
              <InOrder>
                <FirstComments title="农场评论" target={comments} count={2} empty="空" />
                <Section title="农场简介">{farm && <Introduction text={farm.farm_desc} />}</Section>
                <Section title="农场天气">
                  <Weather farmID={farmID} />
                </Section>
                <Section title="农场作物">
                  <Crop farmID={farmID} />
                </Section>
                {certificates.length > 0 && (
                  <Section title="农场证书">
                    <Certificate pictures={certificates} />
                  </Section>
                )}
              </InOrder>
            )}
          </InOrder>
        </CoverPage>
        <View style={styles.bar}>
          <CountBar
            label="农场互动"
            failed={!farm && load.error !== undefined}
            praised={Boolean(farm?.is_liked)}
            praises={{ count: farm?.like_num, onPress: togglePraise }}
            fans={{ count: farm?.fans_num, onPress: goFansPage }}
            comments={{ count: farm?.review_num, onPress: () => navigate("CommentList", comments) }}
          />
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: "hidden" },
  page: { flex: 1 },
  bar: { position: "absolute", left: 0, right: 0, bottom: 0 },
});
