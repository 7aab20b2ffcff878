interface Options {
    name: string;
    side: 1 | 2;
    at: [x: number, y: number];
    when: `${string}=${string}`;
}

/** Somebody with his name below him; both move together. */
export const Fighter = ({ name, side, at, when }: Options) => (
    <box name={name} at={at} w={132} h={124} when={when}>
        <use of="ui://公用0组件/组件_玩家头像_小" name={`com_item_player${side}`} at={[28, 4]} />
        <text name={`文本_名字${side === 1 ? '左' : '右'}`} size={24} outline align="center" at={[0, 92]} w={132}>
            不吃香菜的掌柜
        </text>
    </box>
);
