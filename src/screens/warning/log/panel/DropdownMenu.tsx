import { useState } from "react";
import { READ, UNREAD } from "../filter";
import { ALL, DropDown, FilterOptionList, type Option } from "./parts";

const STATUSES = [ALL, { name: "已读", id: READ }, { name: "未读", id: UNREAD }];

interface DropdownMenuProps {
  visible: boolean;
  /** 0 the rules, 1 the statuses. */
  menuIndex: 0 | 1;
  warnInfoList: readonly Option[];
  hideDropdownMenu: () => void;
}

/** A menu of rules or statuses in which a choice only moves the highlight. The log does not place it. */
export function DropdownMenu({ visible, menuIndex, warnInfoList, hideDropdownMenu }: DropdownMenuProps) {
  const [highlighted, setHighlighted] = useState({ 0: 0, 1: 0 });
  if (!visible) return null;
  return (
    <DropDown onClose={hideDropdownMenu}>
      <FilterOptionList
        list={menuIndex === 0 ? [ALL, ...warnInfoList] : STATUSES}
        selected={highlighted[menuIndex]}
        onSelect={(_, index) => setHighlighted({ ...highlighted, [menuIndex]: index })}
      />
    </DropDown>
  );
}
