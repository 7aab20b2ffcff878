import type { Stage } from '#platform/stage/Stage';

/** Knows whether the screen needs room for a notch, and tells when that or its size has changed. */
export const newScreenAdapter = {
    isFullPhone: false,
    resizeCallback: (): void => {},

    follow(stage: Stage): void {
        this.isFullPhone = stage.insets.top > 0;
        stage.onResize(() => {
            this.isFullPhone = stage.insets.top > 0;
            this.resizeCallback();
        });
    },
};
