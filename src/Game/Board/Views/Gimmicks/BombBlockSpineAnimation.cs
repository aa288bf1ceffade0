using Game.Services.Assets;
using QvCore.Puzzle.Common;

namespace Game.Board.Views.Gimmicks;

/// <summary>A bomb: it has a skin for each colour, and rests less calmly with each turn.</summary>
public sealed class BombBlockSpineAnimation : GimmickBlockSpineAnimation
{
    private static readonly ColorNames Skins = new("{0}");

    protected override string IdleClip => CurTurn switch
    {
        >= 3 => "idle",
        2 => "idle1",
        1 => "idle2",
        _ => "idle3",
    };

    public void SetColor(BlockType blockType)
    {
        if (ColorNames.IsColor(blockType)) SetSkin(Skins[blockType]);
    }

    public override void SetSkinPerTurn(int turn)
    {
        base.SetSkinPerTurn(turn);
        PlayIdle();
    }
}
