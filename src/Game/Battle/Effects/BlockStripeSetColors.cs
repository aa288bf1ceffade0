using Game.Board;
using Game.Board.Views;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Effects;

/// <summary>Gives a sweep the look of its block: lights their colour, pictures and what is thrown about the block itself.</summary>
public sealed class BlockStripeSetColors : Component
{
    [Bind] private Particles[] _particleSystemContainer = [];
    [Bind] private Image[] _imageContainer = [];
    [Bind] private Particles[] _particleSystemToSetTexture = [];

    public void Set_Colours(BlockType blockType, BlockTypeExt blockTypeExt)
    {
        foreach (var lights in _particleSystemContainer) lights.StartColor = QvClientPuzzlePropertyData.Instance.GetEffectBlockTypeColor(blockType);
        SetSpriteName(blockType, blockType is >= BlockType.Red and <= BlockType.Blue ? blockTypeExt : BlockTypeExt.Normal);
        foreach (var thrown in _particleSystemToSetTexture) thrown.Sprite = QvPuzzleUISpriteUtils.GetBlockIcon(blockType, blockTypeExt);
    }

    private void SetSpriteName(BlockType blockType, BlockTypeExt blockTypeExt)
    {
        foreach (var image in _imageContainer) image.Sprite = QvPuzzleUISpriteUtils.GetBlockIcon(blockType, blockTypeExt);
    }
}
