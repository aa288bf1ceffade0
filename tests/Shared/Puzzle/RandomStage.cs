/*
 * Builds the settings of one stage: first a plain board of random size, then, for most stages,
 * extra generated blocks, supplies, repeated blocks, fixed blocks and sometimes chains. Create
 * leads through these steps and adds to the lists of one map object, with the helpers drawing
 * single blocks. The draws here come from the generator passed in, so adding, dropping or
 * reordering one changes the stage that a given seed yields.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Ingame.IngameData;

namespace Tests.Shared;

/// <summary>Makes stages of any size, with every sort of gimmick, cover and supply that a stage map can hold.</summary>
internal static class RandomStage
{
    public static QvPuzzleSettingData Create(System.Random random)
    {
        var map = new QVIngameSettingStageMapInfo();
        var settings = new QvPuzzleSettingData
        {
            StageMapInfo = map,
            StartFullStepDown = random.Next(2) == 0,
            FillInitialBoardSpecialMatchPossibleBlokcs = random.Next(3) == 0,
        };
        // Next leaves out its upper bound, hence the + 1: sides run from 4 up to and including the
        // maximum. The removal below needs at least one entry in GenInfoList by then.
        QvPuzzleDataFactory.GenerateIngameStageData(settings, random.Next(4, QV3MBlockDefines.MaxBoardWidth + 1), random.Next(4, QV3MBlockDefines.MaxBoardHeight + 1));
        if (random.Next(4) == 0) map.GenInfoList.RemoveAt(random.Next(map.GenInfoList.Count));
        // One stage in eight stays without gimmicks and gets a limit of 3 to 11 on one colour
        // instead.
        if (random.Next(8) == 0)
        {
            settings.LimitCountInfo[RandomColor(random)] = random.Next(3, 12);
            return settings;
        }

        for (int i = random.Next(5); i > 0; i--) map.GenInfoList.Add(RandomBlock(random, 0.01f + random.NextSingle() * 0.04f));
        for (int i = random.Next(6); i > 0; i--) map.SupplyGenQueueList.Add(RandomBlock(random, 0));
        if (random.Next(3) == 0)
        {
            map.RepeatBlockTurn = random.Next(1, 4);
            map.RepeatBlockCreateAmount = random.Next(1, 4);
            for (int i = random.Next(1, 4); i > 0; i--) map.RepeatBlockList.Add(RandomBlock(random, 0));
        }

        int cells = map.BorderSizeX * map.BorderSizeY;
        // On 8 by 8 cells, 64 / 3 is 21, so 0 to 20 blocks are placed. Cells are drawn
        // independently and can repeat.
        for (int i = random.Next(cells / 3); i > 0; i--) map.BlockInfoList.Add(RandomFixedBlock(random, map));
        if (random.Next(10) == 0) AddChains(random, map);
        return settings;
    }

    /// <summary>Many blocks that nothing can free, so that some of them come to match each other.</summary>
    private static void AddChains(System.Random random, QVIngameSettingStageMapInfo map)
    {
        // Half as many entries as cells, 32 on 8 by 8, but repeated cells can leave fewer places
        // chained.
        for (int i = map.BorderSizeX * map.BorderSizeY / 2; i > 0; i--)
        {
            map.BlockInfoList.Add(new QVIngameSettingBlockInfo(
                random.Next(map.BorderSizeX), random.Next(map.BorderSizeY), RandomColor(random), BlockTypeExt.Normal, 1, BlockCoveredType.ChainUnbroken, 1));
        }
    }

    private static QVIngameSettingBlockInfo RandomFixedBlock(System.Random random, QVIngameSettingStageMapInfo map)
    {
        // The rate does not matter here, as only the type and extension are passed on.
        QVIngameSettingGenInfo block = RandomBlock(random, 0);
        if (random.Next(6) == 0) block.Set(BlockType.Unusable, BlockTypeExt.None);
        // An unusable cell gets no cover, and the draw for one is then skipped.
        bool isCovered = block.BlockType != BlockType.Unusable && random.Next(3) == 0;
        var cover = isCovered ? (BlockCoveredType)random.Next(1, (int)BlockCoveredType.MaxCount) : BlockCoveredType.None;
        return new QVIngameSettingBlockInfo(
            random.Next(map.BorderSizeX), random.Next(map.BorderSizeY), block.BlockType, block.BlockTypeExt, random.Next(1, 6),
            cover, random.Next(1, 3), (BlockDamagedByAroundType)random.Next((int)BlockDamagedByAroundType.Max), random.Next(4));
    }

    /// <summary>Any extension there is. Those that match carry a colour, the others are plain gimmicks.</summary>
    private static QVIngameSettingGenInfo RandomBlock(System.Random random, float rate)
    {
        var ext = (BlockTypeExt)random.Next((int)BlockTypeExt.Normal, (int)BlockTypeExt.Random01);
        // Extensions that cannot match become gimmicks. Of those that can, Normal turns to gold
        // half the time, and the rest take a colour.
        BlockType type = !QV3MBlockUtil.IsMatchExtType(ext) ? BlockType.Gimmick
            : ext == BlockTypeExt.Normal && random.Next(2) == 0 ? BlockType.Gold
            : RandomColor(random);
        return new QVIngameSettingGenInfo(type, ext, rate);
    }

    /// <summary>
    /// The + 1 keeps Blue within reach.
    /// </summary>
    public static BlockType RandomColor(System.Random random) => (BlockType)random.Next((int)BlockType.Red, (int)BlockType.Blue + 1);
}
