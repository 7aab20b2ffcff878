import { TEAM } from './_team';

/** The march teams, down the right edge of the world. Code places what stands around them. */
export default (
    <com w={750} h={1334} pages={{ 手机: ['竖', '横'], 菜单: ['无', '有'], 加速: ['无', '有'] }}>
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} when="菜单=有" />
        <list
            name="list_hero"
            item="ui://主界面/组件_世界编队_英雄"
            right={6}
            top={264}
            w={TEAM.w}
            h={5 * TEAM.h}
            on={[['手机=横', { top: 92 }]]}
        />
        <use
            of="ui://主界面/按钮_编队_全体"
            name="按钮_一键补兵"
            title="一键补兵"
            icon="ui://主界面/功能_补兵"
            right={2}
            top={730}
        />
        <use
            of="ui://主界面/按钮_编队_全体"
            name="按钮_一键加速"
            title="行军加速"
            icon="ui://主界面/功能_加速"
            right={2}
            top={830}
            when="加速=有"
        />
        <box name="menuGP" right={104} top={300} w={176} when="菜单=有">
            <list name="list" item="ui://主界面/按钮_编队_选项" gap={6} w={168} h={460} at={[4, 0]} />
        </box>
    </com>
);
