import { emit, useNav, useParams, write } from "@/common";
import { UserSearchPage } from "@/components";
import { authoriseUser } from "./requests";

/** Authorises one more user on a control group. The server alone decides who may be. */
export function ControlGroupAuthing() {
  const { groupID } = useParams("ControlGroupAuthing");
  const { close } = useNav();

  const grant = async (user_id: string) => {
    if (!(await write(authoriseUser(groupID, user_id)))) return;
    emit("refreshGroupAuthList");
    emit("ControlListRefresh");
    close();
  };

  return <UserSearchPage onGrant={grant} />;
}
