using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>What lies over a block and holds it.</summary>
public abstract class QvUIBlockObjectCover(BlockCoveredType cover) : QvUIBlockObjectBlockBase
{
    public void SetHP(int hp)
    {
        SetBlockSprite(QvPuzzleUISpriteUtils.GetPropertyIcon(cover, hp));
        ShowHit(hp);
    }
}
