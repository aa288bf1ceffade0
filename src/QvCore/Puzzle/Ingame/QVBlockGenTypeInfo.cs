namespace QvCore.Puzzle.Ingame;

/// <summary>A block that the generator can make. Of its values, only the turns are given to the new block.</summary>
internal sealed class QVBlockGenTypeInfo
{
    public QVBlockGenTypeInfo()
    {
    }

    public QVBlockGenTypeInfo(BlockType type, BlockTypeExt ext, float rate, int turn, int hp, int value2) => Set(type, ext, rate, turn, hp, value2);

    public BlockType BlockType { get; private set; }

    public BlockTypeExt BlockTypeExt { get; private set; }

    /// <summary>The weight in a weighted pick.</summary>
    public float Rate { get; private set; }

    public int Turn { get; private set; }

    public int Hp { get; private set; }

    public int GimmickValue2 { get; private set; }

    public void Set(BlockType type, BlockTypeExt ext, float rate, int turn, int hp, int value2)
    {
        BlockType = type;
        BlockTypeExt = ext;
        Rate = rate;
        Turn = turn;
        Hp = hp;
        GimmickValue2 = value2;
    }
}
