import { createContext, type ReactNode, useCallback, useState } from "react";
import { Keyboard } from "react-native";
import { useFocusEffect } from "@/common";
import { Button, IosPopView, NavButton, Page } from "@/components";

/** Lets the editor step back behind a threshold's sliding page, until it has the focus again. */
export const StepBack = createContext(() => {});

interface RulePageProps {
  title: string;
  /** Only a stored rule can be deleted. */
  onDelete?: () => unknown;
  onConfirm: () => unknown;
  children?: ReactNode;
}

/** What the editors of all rules share: "删除" above, the rows, "确定" below. */
export function RulePage({ title, onDelete, onConfirm, children }: RulePageProps) {
  const [blur, setBlur] = useState(false);
  const stepBack = useCallback(() => setBlur(true), []);
  useFocusEffect(useCallback(() => setBlur(false), []));

  const confirm = () => {
    Keyboard.dismiss();
    return onConfirm();
  };

  return (
    <IosPopView.Container blur={blur}>
      <Page
        scroll
        title={title}
        right={onDelete && <NavButton label="删除" tone="danger" onPress={onDelete} />}
        footer={<Button title="确定" once={false} onPress={confirm} />}
      >
        <StepBack value={stepBack}>{children}</StepBack>
      </Page>
    </IosPopView.Container>
  );
}
