namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>The special blocks that possible moves name. Nobody changes them, so all searches share them instead of making new ones.</summary>
internal static class MoveSpecials
{
    private const int ExtCount = BlockTypeExt.Missile - BlockTypeExt.Horizontal + 1;

    private static readonly QV3MBlockMakeSpecialInfo[] Infos = CreateAll();

    public static QV3MBlockMakeSpecialInfo Get(BlockType color, BlockTypeExt ext) =>
        Infos[(color - BlockType.Red) * ExtCount + (ext - BlockTypeExt.Horizontal)];

    private static QV3MBlockMakeSpecialInfo[] CreateAll()
    {
        var infos = new List<QV3MBlockMakeSpecialInfo>();
        for (BlockType color = BlockType.Red; color <= BlockType.Blue; color++)
        {
            for (BlockTypeExt ext = BlockTypeExt.Horizontal; ext <= BlockTypeExt.Missile; ext++)
            {
                var info = new QV3MBlockMakeSpecialInfo();
                info.Set(color, ext);
                infos.Add(info);
            }
        }

        return [.. infos];
    }
}
