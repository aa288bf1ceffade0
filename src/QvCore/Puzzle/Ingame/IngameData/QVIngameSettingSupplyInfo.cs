namespace QvCore.Puzzle.Ingame.IngameData;

/// <summary>Whether new blocks enter the board at a cell.</summary>
public sealed class QVIngameSettingSupplyInfo
{
    public int X { get; set; }

    public int Y { get; set; }

    public SupplyType SupplyType { get; set; }

    public void Set(int x, int y, SupplyType supplyType)
    {
        X = x;
        Y = y;
        SupplyType = supplyType;
    }
}
