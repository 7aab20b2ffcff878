import type { Step } from '#platform/ui/packed';
import type { Element } from '#tools/ui/markup';

type Children = Element | Element[];

/** Where the tabs of the building centre are, so much of the left half is taken by their titles. */
export const BELOW_TABS = 72;

/** Gold a second. */
export const Income = ({ name = 'text_income', children = '{income}/秒' }: { name?: string; children?: string }) => (
    <row gap={8} align="center">
        <image src="ui://公用0/图标_美元" w={30} h={30} />
        <text name={name} size={24} color="gold">
            {children}
        </text>
    </row>
);

interface RowOptions {
    w?: number;
    pages?: Record<string, string[]>;
    children?: Children;
}

/** One building in a list: what it is, how far it has grown, what it earns. `children` stand at the right. */
export const BuildingRow = ({ w = 604, pages, children }: RowOptions) => (
    <com
        w={w}
        h={136}
        bg="inset"
        dir="row"
        pad={[8, 16, 8, 8]}
        gap={16}
        align="center"
        pages={{ 加成: ['无', '有'], ...pages }}
        on={[['加成=有', { bg: 'inset-lit' }]]}
    >
        <use of="ui://公用0组件/组件_公用_建筑碎片" name="btn_building" />
        <column grow={1} gap={6}>
            <row gap={8} align="center">
                <text name="文本_名字" size={24}>
                    废品站
                </text>
                <box bg="tag-gold" w={56} h={26} when="加成=有">
                    <text size={24} at={[10, 1]}>
                        加成
                    </text>
                </box>
            </row>
            <use of="ui://公用0组件/组件_星级_建筑" name="com_star" />
            <Income />
        </column>
        {children}
    </com>
);

interface ChangeOptions {
    label: string;
    /** Names of the two texts. */
    now: string;
    next: string;
    children?: string;
}

/** What something is, and what it will be. */
export const Change = ({ label, now, next, children }: ChangeOptions) => (
    <row bg="inset" h={52} pad={[0, 18, 0, 18]} gap={10} align="center">
        <text size={24} color="dim">
            {label}
        </text>
        <text name={now} size={24} grow={1} align="right" pivot={[1, 0.5]}>
            {children}
        </text>
        <image src="ui://公用0组件/符号_右" w={28} h={28} tint="dim" />
        <text name={next} size={24} color="green" w={92} align="right">
            {children}
        </text>
    </row>
);

/** Heroes to choose from; the pages of "英雄" say whether there are any. */
export const WaitingHeroes = () => (
    <column grow={1}>
        <list
            name="list"
            item="ui://建筑系统/组件_英雄驻守_英雄"
            dir="wrap"
            columns={4}
            gap={10}
            columnGap={36}
            grow={1}
            when="英雄=有"
        />
        <box grow={1} justify="center" align="center" when="英雄=无">
            <use of="ui://公用0组件/组件_空状态" title="没有待命的英雄" />
        </box>
    </column>
);

/** A large building in its light, with its stars. */
export const Portrait = ({ size = 240 }: { size?: number }) => (
    <box w={size} h={size + 34}>
        <image src="ui://公用皮肤/glow" at={[0, size * 0.2]} w={size} h={size * 0.7} alpha={0.35} />
        <loader name="icon" at={[size * 0.04, 0]} w={size * 0.92} h={size * 0.92} pivot={[0.5, 0.8]} />
        <use of="ui://公用0组件/组件_星级_建筑" name="com_star" at={[(size - 150) / 2, size]} />
    </box>
);

interface WonOptions {
    pages?: Record<string, string[]>;
    motions?: Record<string, Step[]>;
    children: Children;
}

/** Over what has just been won; a tap anywhere goes on. */
export const Won = ({ children, ...root }: WonOptions) => (
    <com w={750} pad={[30, 0, 30, 0]} align="center" gap={24} {...root}>
        {/* Reaches beyond every screen: it may open over another window. */}
        <box bg="shade" left={-1500} right={-1500} top={-1500} bottom={-1500} touchable={false} />
        <box name="组件_通用_浮动界面标识" w={0} h={0} at={[0, 0]} />
        <use of="ui://公用0组件/组件_特效_标题" name="eff_show" />
        {children}
        <box h={10} />
        <text size={24} color="dim">
            点击任意处继续
        </text>
    </com>
);
