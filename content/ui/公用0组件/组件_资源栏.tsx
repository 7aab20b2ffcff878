const WIDTH = 150;

const Amount = ({ name, icon, w = WIDTH, children }: { name: string; icon: string; w?: number; children?: string }) => (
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
        <text name={`text_${name}_imgfont`} size={20} align="center" left={38} right={8} top={6}>
            {children}
        </text>
    </box>
);

// What the player has of the four things that everything costs.
export default (
    <com w={306} h={82} dir="row" wrap gap={6}>
        <Amount name="gold" icon="美元">
            128.5M
        </Amount>
        <Amount name="diamond" icon="钻石">
            12880
        </Amount>
        <Amount name="supplies" icon="粮食">
            96.2K
        </Amount>
        <Amount name="power" icon="电力">
            3400
        </Amount>
        <use of="ui://公用0组件/按钮_加" name="btn_add" at={[276, -2]} w={42} h={42} />
    </com>
);
