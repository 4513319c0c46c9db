export interface CodePushState {
  isFirstUpdate: boolean;
}

const initialState: CodePushState = { isFirstUpdate: false };

export const codePushReducer = (state = initialState): CodePushState => state;
