import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { windowWidth } from "@/common/layout";
import { useNav, useParams } from "@/common/navigation";
import { PhoneInfo } from "@/common/PhoneInfo";
import { transformToSafeURL } from "@/common/utils/addresses";
import { clamp } from "@/common/utils/numbers";
import { onKeys } from "../../base/keys";
import { NavButton } from "../../frame/NavButton";
import { Pager } from "../../motion/Pager";
import { holdFocus } from "../../overlays/holdFocus";
import { DarkRoom } from "./DarkRoom";
import { ZoomablePicture } from "./ZoomablePicture";

export function ImageViewerModal() {
  const { img, initIndex = 0 } = useParams("ImageViewerModal");
  const { close } = useNav();
  const addresses = Array.isArray(img) && img.length > 0 ? img : [img];
  const pictures = addresses.map((address, place) => ({ place, uri: transformToSafeURL(address) }));
  const within = (place: number) => clamp(place, 0, pictures.length - 1);
  const [page, setPage] = useState(within(initIndex));
  const frame = useRef<View>(null);
  const [window, setWindow] = useState({ x: 0, y: 0, width: windowWidth, height: PhoneInfo.getInfo().height });

  const measure = () => frame.current?.measureInWindow((x, y, width, height) => setWindow({ x, y, width, height }));
  const arrowKeys = onKeys({ ArrowLeft: () => setPage(within(page - 1)), ArrowRight: () => setPage(within(page + 1)) });

  return (
    <View ref={holdFocus} role="dialog" aria-modal aria-label="查看图片" style={styles.fill} {...arrowKeys}>
      <DarkRoom
        title={pictures.length > 1 && `${page + 1} / ${pictures.length}`}
        left={<NavButton label="关闭" icon="IconX" onPress={close} />}
      >
        <View ref={frame} onLayout={measure} style={styles.fill}>
          <Pager page={page} onPage={setPage} dots="none" style={styles.fill}>
            {pictures.map(({ place, uri }) => (
              <View key={place} style={styles.fill}>
                {Math.abs(place - page) <= 1 && (
                  <ZoomablePicture uri={uri} label={`图片${place + 1}`} window={window} onTap={close} />
                )}
              </View>
            ))}
          </Pager>
        </View>
      </DarkRoom>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
