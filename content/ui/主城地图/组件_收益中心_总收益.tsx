import { Centre } from './_centre';

export default (
    <Centre>
        <text size={24} color="quiet" outline>
            全城收益
        </text>
        <text name="text_income" size={24} color="gold" outline w={196} align="center">
            {'{income}/秒'}
        </text>
    </Centre>
);
