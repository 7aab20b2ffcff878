/** One step of the start. From its enter to its exit it looks once a frame whether it is done. */
export class AppStepBase {
    private name = '';
    private isEntered = false;
    private enterAction = (): void => {};
    private poll = (): void => {};

    init(name: string): void {
        this.name = name;
        this.isEntered = false;
    }

    setCallback(enterAction: () => void, poll: () => void): void {
        this.enterAction = enterAction;
        this.poll = poll;
    }

    enterWrap(): void {
        if (this.isEntered) return;
        this.isEntered = true;
        console.log('start step: ', this.name);
        this.enterAction();
    }

    updateWrap(): void {
        if (this.isEntered) this.poll();
    }

    exitWrap(): void {
        this.isEntered = false;
    }
}
