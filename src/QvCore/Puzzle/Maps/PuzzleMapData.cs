using QvCore.Puzzle.Ingame.IngameData;

namespace QvCore.Puzzle.Maps;

/// <summary>A board as a designer laid it out. <see cref="PuzzleMapReader"/> makes one from the text in content/Maps.</summary>
public sealed class PuzzleMapData
{
    /// <summary>Width and height in cells.</summary>
    public QVCoordinate Size { get; set; } = new(QvPuzzleDefines.INGAME_BOARD_SIZE_X, QvPuzzleDefines.INGAME_BOARD_SIZE_Y);

    /// <summary>Row by row, the top row first.</summary>
    public MapBlock[] Blocks { get; set; } = [];

    public BlockGenType GenType { get; set; }

    /// <summary>The blocks that enter first, in this order.</summary>
    public List<MapBlock> FixGenQ { get; set; } = [];

    /// <summary>Every so many turns, blocks of <see cref="RepeatBlockList"/> enter; 0 for never.</summary>
    public int RepeatTurn { get; set; }

    public List<MapBlock>? RepeatBlockList { get; set; }

    public int RepeatCreateAmount { get; set; } = 1;

    /// <summary>Where the package keeps the map that a table names.</summary>
    public static string PathOf(string mapAsset) => $"Maps/{mapAsset}.txt";

    /// <summary>New settings for a game on this map. Its blocks stand in their cells from the start.</summary>
    public QvPuzzleSettingData CreateSettingData()
    {
        QvPuzzleSettingData settings = QvPuzzleDataFactory.GenerateIngameData(Size.x, Size.y);
        Fill(settings.StageMapInfo);
        return settings;
    }

    /// <summary>Appends the map to what the settings already hold.</summary>
    public void Fill(QVIngameSettingStageMapInfo settings)
    {
        foreach (MapBlock block in Blocks)
        {
            settings.BlockInfoList.Add(new QVIngameSettingBlockInfo(
                block.X, block.Y, block.Type, block.ExtType, block.HP, block.coveredType, block.PropHP, block.dmgType, block.Value02));
        }

        foreach (MapBlock block in FixGenQ) settings.SupplyGenQueueList.Add(new QVIngameSettingGenInfo(block.Type, block.ExtType));

        settings.RepeatBlockTurn = RepeatTurn;
        settings.RepeatBlockCreateAmount = RepeatCreateAmount;
        foreach (MapBlock block in RepeatBlockList ?? [])
        {
            settings.RepeatBlockList.Add(new QVIngameSettingGenInfo(block.Type, block.ExtType, block.HP, block.Value02));
        }
    }

    /// <summary>Starts over with random blocks and nothing that repeats.</summary>
    public void Initialize(QVPuzzleRandom random)
    {
        InitBlocks(random);
        RepeatTurn = 0;
        RepeatCreateAmount = 1;
        RepeatBlockList = null;
    }

    public void UpdateSize(QVCoordinate size, QVPuzzleRandom random)
    {
        Size = size;
        InitBlocks(random);
    }

    /// <summary>Gives every cell a plain block of any colour but blue.</summary>
    public void InitBlocks(QVPuzzleRandom random)
    {
        Blocks = new MapBlock[Size.x * Size.y];
        for (int i = 0; i < Blocks.Length; i++)
        {
            var color = (BlockType)random.GetRandomRangeInt((int)BlockType.Red, (int)BlockType.Yellow);
            Blocks[i] = new MapBlock { Type = color, X = i % Size.x, Y = i / Size.x };
        }
    }
}
