import { Centre } from './_centre';

export default (
    <Centre>
        <text size={24} color="dim">
            全城收益
        </text>
        <text name="text_income" size={24} color="gold" w={196} align="center">
            {'{income}/秒'}
        </text>
    </Centre>
);
