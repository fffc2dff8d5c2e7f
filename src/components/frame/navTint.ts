import { createContext } from "react";
import type { ColorName } from "@/common/theme";

/** The colour that a bar over a picture demands of its buttons; nothing in an ordinary bar. */
export const NavTint = createContext<ColorName | undefined>(undefined);
