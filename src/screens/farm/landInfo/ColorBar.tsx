import { type ComponentProps, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { Constants, radius, rem, space, TOUCH, themed, windowWidth } from "@/common";
import { Button, PopView, Press, SheetHead } from "@/components";

/** For screen readers, in the order of the colours. */
const NAMES = "黑 深灰 浅灰 白 浅粉 玫红 红 土黄 金黄 浅黄 草绿 青绿 浅蓝 天蓝 蓝 浅紫 紫 深紫 暗紫 深蓝".split(" ");
const CELL = TOUCH;

interface ColorBarProps extends Pick<ComponentProps<typeof PopView>, "visible" | "onAnimationEnd"> {
  initColor: string;
  onCloseRequest: () => void;
  onSelect: (color: string) => void;
}

/** A sheet with a strip of the colours that a land can have. Its selection stays from one opening to the next. */
export function ColorBar({ initColor, onSelect, ...frame }: ColorBarProps) {
  const styles = useStyles();
  const [selected, setSelected] = useState(initColor);
  const strip = useRef<ScrollView>(null);

  const centre = (color: string, animated: boolean) => {
    const index = (Constants.colorBar as readonly string[]).indexOf(color);
    strip.current?.scrollTo({ x: Math.max(0, (index + 0.5) * CELL - windowWidth / 2), animated });
  };

  const select = (color: string) => {
    setSelected(color);
    centre(color, true);
  };

  return (
    <PopView {...frame} label="地块颜色">
      <SheetHead title="地块颜色" onClose={frame.onCloseRequest} />
      <ScrollView
        ref={strip}
        horizontal
        role="radiogroup"
        aria-label="颜色"
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => centre(selected, false)}
        style={styles.strip}
      >
        {Constants.colorBar.map((color, index) => (
          <Press
            key={color}
            role="radio"
            label={`${NAMES[index]}色`}
            aria-checked={color === selected}
            onPress={() => select(color)}
            style={[styles.cell, color === selected && styles.selected]}
          >
            <Swatch color={color} />
          </Press>
        ))}
      </ScrollView>
      <Button title="确定" onPress={() => onSelect(selected)} style={styles.button} />
    </PopView>
  );
}

/** A small square of a colour, which shows also when it is the colour of its ground. */
export function Swatch({ color }: { color: string }) {
  return <View style={[useStyles().swatch, { backgroundColor: color }]} />;
}

const useStyles = themed((color) => ({
  strip: { flexGrow: 0, marginTop: space.xl },
  cell: { width: CELL, height: CELL, alignItems: "center", justifyContent: "center" },
  selected: { borderRadius: radius.m, borderWidth: 2, borderColor: color.danger },
  swatch: { width: rem(30), height: rem(30), borderRadius: radius.s, borderWidth: 1, borderColor: color.hairline },
  button: { margin: space.l, marginTop: space.xl },
}));
