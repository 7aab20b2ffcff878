import { March } from './_march';

/** Sends the chosen heroes to fight for a city. */
export default (
    <March>
        <use of="ui://公用0组件/按钮_公用_红" name="btn_occupy" title="出征" w={220} />
    </March>
);
