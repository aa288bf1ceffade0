namespace QvCore.Puzzle.Ingame.IngameData;

/// <summary>A block that the stage lets in, by weight, in a queue or again and again.</summary>
public sealed class QVIngameSettingGenInfo
{
    public QVIngameSettingGenInfo()
    {
    }

    public QVIngameSettingGenInfo(BlockType blockType, BlockTypeExt typeExt, float rate = 1) => Set(blockType, typeExt, rate);

    public QVIngameSettingGenInfo(BlockType blockType, BlockTypeExt typeExt, int hp, int gimmickValue02) =>
        Set(blockType, typeExt, hp, gimmickValue02);

    public BlockType BlockType { get; set; }

    public BlockTypeExt BlockTypeExt { get; set; }

    /// <summary>The weight among the blocks that the generator picks from.</summary>
    public float Rate { get; set; }

    public int Hp { get; set; }

    public int GimmickValue02 { get; set; }

    public void Set(BlockType blockType, BlockTypeExt typeExt, float rate = 1)
    {
        Set(blockType, typeExt, 1, 0);
        Rate = rate;
    }

    public void Set(BlockType blockType, BlockTypeExt typeExt, int hp, int gimmickValue02)
    {
        BlockType = blockType;
        BlockTypeExt = typeExt;
        Rate = 0;
        Hp = hp;
        GimmickValue02 = gimmickValue02;
    }
}
