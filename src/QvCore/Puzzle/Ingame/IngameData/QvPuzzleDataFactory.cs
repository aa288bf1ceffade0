namespace QvCore.Puzzle.Ingame.IngameData;

/// <summary>Describes the board that is played when no stage map does: five equally frequent colours that enter at the last row.</summary>
public static class QvPuzzleDataFactory
{
    public static QvPuzzleSettingData GenerateIngameData(int boardSizeX, int boardSizeY)
    {
        var setData = new QvPuzzleSettingData();
        GenerateIngameStageData(setData, boardSizeX, boardSizeY);
        return setData;
    }

    public static void GenerateIngameStageData(QvPuzzleSettingData setData, int boardSizeX, int boardSizeY)
    {
        setData.StageMapInfo.BorderSizeX = boardSizeX;
        setData.StageMapInfo.BorderSizeY = boardSizeY;
        GenerateGenInfoList(setData.StageMapInfo.GenInfoList);
        GenerateSupplyInfoList(setData.StageMapInfo);
    }

    public static void GenerateGenInfoList(List<QVIngameSettingGenInfo> genList)
    {
        genList.Clear();
        for (BlockType color = BlockType.Red; color <= BlockType.Blue; color++)
        {
            genList.Add(new QVIngameSettingGenInfo(color, BlockTypeExt.Normal, 0.2f));
        }
    }

    /// <summary>Adds an entry for every cell to those that are there.</summary>
    public static void GenerateSupplyInfoList(QVIngameSettingStageMapInfo setData)
    {
        for (int x = 0; x < setData.BorderSizeX; x++)
        {
            for (int y = 0; y < setData.BorderSizeY; y++)
            {
                var supply = new QVIngameSettingSupplyInfo();
                supply.Set(x, y, y == setData.BorderSizeY - 1 ? SupplyType.Normal : SupplyType.None);
                setData.SupplyInfoList.Add(supply);
            }
        }
    }
}
