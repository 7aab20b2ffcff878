interface ResourceOptions {
    name: string;
    icon: string;
    /** Room for a button behind the number. */
    room?: number;
    children: string;
}

const Resource = ({ name, icon, room = 8, children }: ResourceOptions) => (
    <box w={150} h={38}>
        <use
            of="ui://公用0组件/按钮_资源"
            name={`btn_${name}`}
            icon={`ui://公用0/图标_${icon}`}
            left={0}
            right={0}
            top={0}
            bottom={0}
        />
        <text name={`text_${name}_imgfont`} size={24} align="center" left={34} right={room} top={5}>
            {children}
        </text>
    </box>
);

// What the player has of the four things that everything costs.
export default (
    <com w={306} h={82} dir="row" wrap gap={6}>
        <Resource name="gold" icon="美元">
            128.5M
        </Resource>
        <Resource name="diamond" icon="钻石" room={32}>
            12880
        </Resource>
        <Resource name="supplies" icon="粮食">
            96.2K
        </Resource>
        <Resource name="power" icon="电力">
            3400
        </Resource>
        <use of="ui://公用0组件/按钮_加" name="btn_add" right={2} top={2} w={34} h={34} />
    </com>
);
