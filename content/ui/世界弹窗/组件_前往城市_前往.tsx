import { March } from './_march';

/** Sends the chosen heroes to an own city. */
export default (
    <March>
        <use of="ui://公用0组件/按钮_公用_黄" name="btn_goto" title="前往" w={220} />
    </March>
);
