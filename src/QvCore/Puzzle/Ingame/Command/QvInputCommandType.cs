namespace QvCore.Puzzle.Ingame.Command;

/// <summary>What the player did. The numbers are also those of the steps that the server checks.</summary>
public enum QvInputCommandType
{
    Undefined = 0,

    /// <summary>Value 1 and 2: the ids of the source and the destination block.</summary>
    SwapBlock = 1,

    /// <summary>Value 1: the id of the block where a drag began.</summary>
    SrcSelectSwapBlock = 2,

    /// <summary>Value 1: the id of the tapped block.</summary>
    SelectBlock = 3,
}
