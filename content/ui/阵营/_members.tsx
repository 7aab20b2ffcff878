import type { Address, Elements } from '#tools/ui/markup';
import { RankingTab } from '../公用0组件/_ranking';

/** The members of a force by one of the things that are counted. */
export const Members = () => (
    <RankingTab
        row="ui://阵营/组件_阵营_阵营成员_节点"
        turner={{ last: 'btn_last', next: 'btn_next', mine: 'text_my_rank', page: 'text_page' }}
    />
);

interface RowsOptions {
    name: string;
    item: Address;
    /** What stands there on the page 列表=无. */
    none: Omit<Elements['use'], 'of'>;
}

/** Rows that fill the element around them. */
export const Rows = ({ name, item, none }: RowsOptions) => (
    <>
        <list name={name} item={item} gap={6} left={0} right={0} top={0} bottom={0} />
        <box left={0} right={0} top={0} bottom={0} justify="center" align="center" when="列表=无">
            <use of="ui://公用0组件/组件_空状态" {...none} />
        </box>
    </>
);

/** Members who can have a post, the strongest first. `condition`: code says above them who those are. */
export const Candidates = ({
    title,
    name,
    item,
    condition,
}: { title: string; condition?: boolean } & Omit<RowsOptions, 'none'>) => (
    <com w={660} bg="dialog" pages={{ 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title={title} self="stretch" />
        <column pad={[20, 28, 28, 28]} gap={14}>
            {condition && (
                <text name="text_condition" size={24} color="dim" align="center" wrap self="stretch">
                    军衔到少校、开通“可被任命执政官”的成员才能上任
                </text>
            )}
            <list name={name} item={item} gap={6} w={604} h={760} push when="列表=有" />
            <box h={280} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="没有可以任命的成员" />
            </box>
        </column>
    </com>
);
