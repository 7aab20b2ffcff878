import { BuildingRow } from './_parts';

export default (
    <BuildingRow w={702}>
        <use of="ui://公用0组件/按钮_公用_价格" name="btn_levelup_building" title="升级" w={190} />
    </BuildingRow>
);
