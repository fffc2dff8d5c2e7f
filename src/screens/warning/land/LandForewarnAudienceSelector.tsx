import { useState } from "react";
import { StyleSheet } from "react-native";
import { rowsOf, safePaddingBottom, useLoad, useNav, useParams } from "@/common";
import { FixedTheme, LoadState, MutiSelectorList, NavButton, Page, UserRow, userName } from "@/components";
import type { RelatedUserRecord } from "@/records";
import { fetchStaff } from "./requests";

// A stored rule may hold as a number the id that the list of staff holds as a text.
const idOf = ({ user_id }: RelatedUserRecord) => String(user_id);

/** Ticks those of a farm's staff whom a land's rule tells. */
export function LandForewarnAudienceSelector() {
  const { farmID, initAudience, callback } = useParams("LandForewarnAudienceSelector");
  const { close } = useNav();
  const load = useLoad(() => fetchStaff(farmID));
  const staff = rowsOf(load.data);
  const [selected, setSelected] = useState(rowsOf(initAudience).map(idOf));

  const save = () => close(() => callback?.(staff.filter((user) => selected.includes(idOf(user)))));
  // Saved without the list, the rule would lose everybody.
  const loaded = !load.loading && !load.error;

  return (
    <FixedTheme mode="light">
      <Page title="预警通知人员" right={<NavButton label="保存" bold disabled={!loaded} onPress={save} />}>
        <LoadState load={load} isEmpty={staff.length === 0} empty="暂无农场人员">
          <MutiSelectorList
            data={staff}
            getID={idOf}
            getLabel={userName}
            selected={selected}
            onChange={setSelected}
            contentContainerStyle={styles.list}
            renderItem={(user) => <UserRow user={user} size={48} tickable />}
          />
        </LoadState>
      </Page>
    </FixedTheme>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: safePaddingBottom } });
