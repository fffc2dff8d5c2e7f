import { type ComponentProps, useState } from "react";
import type { PictureKey } from "@/assets";
import { NavButton, PopMenu } from "@/components";

/** The navigation bar's right button, with the menu that it opens. */
export function MenuButton({ icon, entries }: { icon: PictureKey } & Pick<ComponentProps<typeof PopMenu>, "entries">) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <NavButton label="菜单" icon={icon} onPress={() => setOpen(!open)} />
      {open && <PopMenu label="菜单" entries={entries} onHide={() => setOpen(false)} />}
    </>
  );
}
