import { ActionRow, RowGroup } from "@/components";
import { doNothing, EditableList } from "./parts";

/** A sketch of the list of regions. */
export function IntelligenceRegionManage() {
  return (
    <EditableList title="区域管理" name="大棚区" addText="添加区域">
      <RowGroup>
        <ActionRow title="大棚区" value="5个设备" onPress={doNothing} />
      </RowGroup>
    </EditableList>
  );
}
