// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import Skeleton1 from "./skeleton1.png";
import Skeleton1Dark from "./skeleton1_dark.png";
import Skeleton2 from "./skeleton2.png";
import Skeleton2Dark from "./skeleton2_dark.png";
import Skeleton3 from "./skeleton3.png";
import Skeleton3Dark from "./skeleton3_dark.png";
import Skeleton4 from "./skeleton4.png";
import Skeleton4Dark from "./skeleton4_dark.png";
import Skeleton5 from "./skeleton5.png";
import Skeleton5Dark from "./skeleton5_dark.png";
import Skeleton6 from "./skeleton6.png";
import Skeleton6Dark from "./skeleton6_dark.png";
import Skeleton7 from "./skeleton7.png";
import Skeleton7Dark from "./skeleton7_dark.png";
import Skeleton8 from "./skeleton8.png";
import Skeleton8Dark from "./skeleton8_dark.png";
import Skeleton9 from "./skeleton9.png";
import Skeleton9Dark from "./skeleton9_dark.png";
import Skeleton10 from "./skeleton10.png";
import Skeleton10Dark from "./skeleton10_dark.png";

export const skeletons = {
  Skeleton1,
  Skeleton1Dark,
  Skeleton2,
  Skeleton2Dark,
  Skeleton3,
  Skeleton3Dark,
  Skeleton4,
  Skeleton4Dark,
  Skeleton5,
  Skeleton5Dark,
  Skeleton6,
  Skeleton6Dark,
  Skeleton7,
  Skeleton7Dark,
  Skeleton8,
  Skeleton8Dark,
  Skeleton9,
  Skeleton9Dark,
  Skeleton10,
  Skeleton10Dark,
} as const;
