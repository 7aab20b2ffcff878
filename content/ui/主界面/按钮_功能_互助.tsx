import { Chance } from './_round';

// So many members of the force have asked for help with their research.
export default (
    <Chance title="互助" icon="互助">
        <use of="ui://主界面/组件_红点_数量" name="组件_红点_数量" right={10} top={-4} />
    </Chance>
);
