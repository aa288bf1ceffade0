namespace QvCore.Puzzle.Ingame.IngameData;

/// <summary>The board of a stage: its size, its fixed blocks and the blocks that enter it.</summary>
public sealed class QVIngameSettingStageMapInfo
{
    public int BorderSizeX { get; set; } = 8;

    public int BorderSizeY { get; set; } = 8;

    public List<QVIngameSettingBlockInfo> BlockInfoList { get; set; } = [];

    /// <summary>The blocks that the generator picks from, by weight.</summary>
    public List<QVIngameSettingGenInfo> GenInfoList { get; set; } = [];

    /// <summary>Cells that are not listed let no new blocks in.</summary>
    public List<QVIngameSettingSupplyInfo> SupplyInfoList { get; set; } = [];

    /// <summary>The blocks that enter first, in this order.</summary>
    public List<QVIngameSettingGenInfo> SupplyGenQueueList { get; set; } = [];

    /// <summary>Every so many turns, blocks of <see cref="RepeatBlockList"/> enter; 0 for never.</summary>
    public int RepeatBlockTurn { get; set; }

    public int RepeatBlockCreateAmount { get; set; }

    /// <summary>Kept for the stage maps that have it; the engine always picks at random.</summary>
    public bool RepeatRandom { get; set; }

    public List<QVIngameSettingGenInfo> RepeatBlockList { get; set; } = [];
}
