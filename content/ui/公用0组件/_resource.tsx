interface ResourceOptions {
    name: string;
    icon: string;
    /** Room for a button behind the number. */
    room?: number;
    w?: number;
    children: string;
}

/** The amount of one thing that everything costs. */
export const Resource = ({ name, icon, room = 8, w = 150, children }: ResourceOptions) => (
    <box w={w} h={38}>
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
