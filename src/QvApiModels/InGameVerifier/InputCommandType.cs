namespace QvApiModels.InGameVerifier;

/// <summary>The kind of a recorded step. The first four numbers are those of the puzzle's own input commands.</summary>
public enum InputCommandType
{
    Undefined = 0,
    SwapBlock = 1,
    SrcSelectSwapBlock = 2,
    SelectBlock = 3,
    UseHelper = 4,
    UseSkill = 5,
}
