// Chains of packs, each with the one that it sells now.
export default (
    <com w={702} h={1060}>
        <list name="list" item="ui://活动_超值礼包/组件_活动_超值礼包_行" gap={14} grow={1} self="stretch" />
    </com>
);
