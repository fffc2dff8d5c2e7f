import { ScrollView, StyleSheet, View, type ViewStyle } from "react-native";
import { rem, safePaddingBottom, space, TOUCH, touch, windowWidth } from "@/common/layout";
import { useThemeMode } from "@/common/theme";
import { Press } from "../../base/Press";
import { Text } from "../../base/Text";
import { IconButton } from "../../buttons/IconButton";
import { Pager } from "../../motion/Pager";
import { ShadowBox } from "../../surfaces/ShadowBox";
import { emojiList } from "./emoji";

const KEY_HEIGHT = touch(50);
const PAGES = [0, 20, 40].map((first) => emojiList.slice(first, first + 20));

export const PICKER_HEIGHT = 3 * KEY_HEIGHT + rem(32) + safePaddingBottom;
export const PANEL_HEIGHT = rem(250);

interface BoardProps {
  onEmojiPress: (emoji: string) => void;
  onBackspacePress: () => void;
}

/** Three pages of emoji, each with a backspace key in its last place. */
export function EmojiPicker(board: BoardProps) {
  return (
    <Pager>
      {PAGES.map((page) => (
        <View key={page[0]} style={styles.grid}>
          <Keys emoji={page} width={styles.seventh} {...board} />
          <BackspaceKey style={styles.seventh} {...board} />
        </View>
      ))}
    </Pager>
  );
}

/** All emoji in one scrolling grid, under a floating backspace key. */
export function EmojiPanel(board: BoardProps) {
  return (
    <>
      <ScrollView contentContainerStyle={[styles.grid, styles.scrolled]}>
        <Keys emoji={emojiList} width={styles.panelKey} {...board} />
      </ScrollView>
      <ShadowBox shadow="raised" style={styles.floating}>
        <BackspaceKey style={styles.wide} {...board} />
      </ShadowBox>
    </>
  );
}

function Keys({ emoji, width, onEmojiPress }: BoardProps & { emoji: string[]; width: ViewStyle }) {
  // A translucent text colour would fade the emoji too.
  const color = useThemeMode() === "dark" ? "white" : "black";
  return emoji.map((character) => (
    <Press key={character} label={character} onPress={() => onEmojiPress(character)} style={[styles.key, width]}>
      <Text size="headline" allowFontScaling={false} style={{ color }}>
        {character}
      </Text>
    </Press>
  ));
}

function BackspaceKey({ style, onBackspacePress }: BoardProps & { style: ViewStyle }) {
  return <IconButton label="退格" icon="Backspace" size={26} tint="textSub" onPress={onBackspacePress} style={style} />;
}

const styles = StyleSheet.create({
  // No margin: seven keys of 44 points only just fit on the narrowest phone.
  grid: { flexDirection: "row", flexWrap: "wrap" },
  scrolled: { paddingBottom: space.l + safePaddingBottom },
  key: { height: KEY_HEIGHT, alignItems: "center", justifyContent: "center" },
  seventh: { width: "14.28%" },
  panelKey: { width: windowWidth >= 8 * TOUCH ? "12.49%" : "14.28%" },
  wide: { width: rem(60) },
  floating: { position: "absolute", right: space.m, bottom: space.l + safePaddingBottom },
});
