namespace QvApiModels.ErrorCodes;

public enum InGameVerifyErrorCode
{
    None = 0,
    SwapImpossible = 1,
    NotSelectActiveBlock = 2,
    DifferentBlockCount = 3,
    NoRemainCount = 4,
}
