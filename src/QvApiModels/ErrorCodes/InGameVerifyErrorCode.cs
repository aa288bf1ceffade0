namespace QvApiModels.ErrorCodes;

/// <summary>What was wrong with an attendance puzzle when the server played it again.</summary>
public enum InGameVerifyErrorCode
{
    None = 0,
    SwapImpossible = 1,
    NotSelectActiveBlock = 2,
    DifferentBlockCount = 3,
    NoRemainCount = 4,
}
