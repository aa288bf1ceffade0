using Game.Board.Views;
using QvCore.Puzzle.Common;
using QvEngine.Animation.Emitters;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>A striped block sweeps its row or its column. The template lies flat.</summary>
public sealed class QvPuzzleUIEffectBlockStripe() : TimedEffect(1)
{
    [Bind] private Particles[]? _particleSystemContainer;
    [Bind] private Image[]? _spriteContainer;

    public void StartAnimation(float rotZ, BlockType blockType)
    {
        Tint(_particleSystemContainer, ColorOf(blockType));
        Transform.Rotation = rotZ;
        bool isColor = blockType is >= BlockType.Red and <= BlockType.Blue;
        ShowSprite(_spriteContainer, isColor ? QvPuzzleUISpriteUtils.GetBlockIcon(blockType, rotZ == 0 ? BlockTypeExt.Horizontal : BlockTypeExt.Vertical) : null);

        // The upright block has a picture of its own, which must not be turned once more.
        foreach (var image in _spriteContainer.AsSpan()) image.Transform.Rotation = -rotZ;
    }
}
