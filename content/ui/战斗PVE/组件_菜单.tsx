import { BAR_HEIGHT, BUTTONS, GATE_WIDTH, MENU_HEIGHT, TEAM_TOP } from './_menu';

const WIDTH = (750 - GATE_WIDTH - 8) / Object.keys(BUTTONS).length;
const GUN_X = 470;

// Below the battlefield: the gun, the team, and the way to everything about them.
export default (
    <com w={750} h={MENU_HEIGHT} pages={{ 上阵菜单: ['无', '有'], 自动中: ['否', '是'] }} opaque={false}>
        <image src="ui://战斗PVE/机枪_座" at={[GUN_X - 165, TEAM_TOP - 88]} />
        <use of="ui://战斗PVE/组件_枪" name="组件_枪" at={[GUN_X, TEAM_TOP - 36]} />
        <row
            name="自动时间"
            at={[14, TEAM_TOP - 44]}
            h={36}
            bg="pill"
            pad={[0, 16, 0, 12]}
            gap={8}
            align="center"
            when="自动中=是"
        >
            <image src="icon:sentry-gun" w={24} h={24} tint="gold" />
            <text name="文本_自动时间" size={24} color="gold">
                09:59
            </text>
        </row>

        <box bg="shade" at={[0, TEAM_TOP]} w={750} h={140} />
        <list
            name="list"
            item="ui://战斗PVE/组件_战斗_阵位"
            dir="row"
            gap={8}
            at={[14, TEAM_TOP + 4]}
            w={722}
            h={132}
        />

        <use of="ui://公用1/公用_按钮_空" name="按钮_空" at={[0, 0]} w={750} h={MENU_HEIGHT} when="上阵菜单=有" />
        <use of="ui://战斗PVE/组件_上阵菜单" name="组件_上阵菜单" at={[14, TEAM_TOP - 180]} when="上阵菜单=有" />

        <box bg="bar-bottom" left={0} right={0} bottom={0} h={BAR_HEIGHT - 10} />
        {Object.entries(BUTTONS).map(([name, { title, icon }], i) => (
            <use
                of="ui://战斗PVE/按钮_菜单"
                name={`按钮_${name}`}
                title={title}
                icon={icon === '自动' ? 'ui://战斗PVE/功能_自动' : `ui://主界面/功能_${icon}`}
                left={4 + WIDTH * i}
                bottom={0}
                w={WIDTH}
                h={BAR_HEIGHT}
            />
        ))}
        <use
            of="ui://战斗PVE/按钮_回城"
            name="按钮_回城"
            title="回城"
            icon="ui://主界面/功能_主城"
            right={2}
            bottom={0}
        />
    </com>
);
