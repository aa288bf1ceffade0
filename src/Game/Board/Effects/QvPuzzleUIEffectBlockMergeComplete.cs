/*
 * Slides a pair of block icons from start to target while their clips play. StartAnimation turns
 * the pair and picks the icons; Do_Update moves the whole effect and leaves the ending to the base
 * class.
 */
using System.Numerics;
using Game.Board.Views;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>Two special blocks draw apart and crash into each other. The template shows a pair that lies side by side.</summary>
public sealed class QvPuzzleUIEffectBlockMergeComplete() : TimedEffect(4)
{
    [Bind] private Transform _mergeTransform;
    [Bind] private Transform[]? _mergeInverseTransform;
    [Bind] private Image _sprite1;
    [Bind] private Image _sprite2;
    [Bind] private ClipPlayer[] _clipContainer;

    private Vector2 _start;
    private Vector2 _target;

    public void StartAnimation(Vector2 start, Vector2 target, bool isHorizontal, bool isSprite1HighDepth, BlockType sprite1BlockType, BlockTypeExt sprite1BlockTypeEx,
        BlockType sprite2BlockType, BlockTypeExt sprite2BlockTypeEx)
    {
        (_start, _target) = (start, target);
        SetWorldPosition(start);
        float angle = isHorizontal ? 0 : -90;
        _mergeTransform.Rotation = angle;
        // These parts turn against the pair: +90 against -90 for a vertical merge, and 0 for a
        // horizontal one.
        foreach (var upright in _mergeInverseTransform.AsSpan()) upright.Rotation = -angle;
        Show(_sprite1, QvPuzzleUISpriteUtils.GetBlockIcon(sprite1BlockType, sprite1BlockTypeEx), -angle);
        Show(_sprite2, QvPuzzleUISpriteUtils.GetBlockIcon(sprite2BlockType, sprite2BlockTypeEx), -angle);
        (isSprite1HighDepth ? _sprite1 : _sprite2).GameObject.MoveToFront();
    }

    /// <summary>
    /// The clips' summed lengths replace the 4 seconds, and a player without a clip adds 0. Slide
    /// and ending both follow this value.
    /// </summary>
    protected override void Do_Initialize() => Duration = _clipContainer.Sum(static player => player.Find()?.Length ?? 0);

    protected override void Do_Update()
    {
        // The slide starts slowly: at half the time it has covered 0.5 * 0.5 = 0.25 of the way.
        // The limit of 1 stops it at the target.
        SetWorldPosition(Vector2.Lerp(_start, _target, Ease.InQuad(MathF.Min(1, UpdateTime / Duration))));
        base.Do_Update();
    }

    private static void Show(Image image, Sprite? icon, float upright)
    {
        image.Sprite = icon;
        image.Transform.Rotation = upright + TurnOf(icon);
    }
}
