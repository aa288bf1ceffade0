namespace QvCore.Puzzle.Ingame.IngameData;

/// <summary>The board to build and how its first fill is done. The engine reads it and never changes it.</summary>
public sealed class QvPuzzleSettingData
{
    public QVIngameSettingStageMapInfo StageMapInfo { get; set; } = new();

    /// <summary>The most blocks of each listed colour that the first fill may place. With an entry, it goes before the other fills.</summary>
    public Dictionary<BlockType, int> LimitCountInfo { get; set; } = [];

    public bool FillBlocks { get; set; } = true;

    /// <summary>The first blocks come in by a fall instead of standing in their cells.</summary>
    public bool StartFullStepDown { get; set; }

    /// <summary>The first board offers a swap that makes a special block. It goes before <see cref="FillBlocks"/>.</summary>
    public bool FillInitialBoardSpecialMatchPossibleBlokcs { get; set; }
}
