import { fetchFarmWarnTemplates, usePagedList, useParams } from "@/common";
import { Dialog, useOverlay } from "@/components";
import { TemplateBox } from "../TemplateBox";

/** Offers a farm's templates as the start of a land's rule. */
export function WarnTemplateSelector() {
  const { farmID, callback } = useParams("WarnTemplateSelector");
  const { frame, leave } = useOverlay();
  const templates = usePagedList((page_no) => fetchFarmWarnTemplates(farmID, page_no), { keyOf: ({ id }) => id });

  return (
    <Dialog {...frame} label="模板列表" closeOnMask>
      <TemplateBox
        title="模板列表"
        templates={templates}
        titleOf={({ name }) => name || "未命名模板"}
        onChoose={(template) => leave(() => callback(template))}
        onSkip={() => leave(() => callback())}
      />
    </Dialog>
  );
}
