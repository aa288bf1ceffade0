/*
 * Tints the particles in the block's colour, fills the sprites of both directions and switches on
 * only the animation object of the chosen one, so one template serves rows and columns.
 */
using QvCore.Puzzle.Common;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Emitters;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>A striped block, swollen by a merge, sweeps three rows or three columns at once.</summary>
public sealed class QvPuzzleUIEffectBlockBigStripe() : TimedEffect(2)
{
    [Bind] private Particles[]? _particleSystemContainer;
    [Bind] private Image[]? _spriteHContainer;
    [Bind] private Image[]? _spriteVContainer;
    [Bind] private ClipPlayer _animationH;
    [Bind] private ClipPlayer _animationV;

    public void StartAnimation(BlockType blockType, Sprite? spriteH, Sprite? spriteV, bool horizontal)
    {
        Tint(_particleSystemContainer, ColorOf(blockType));
        ShowSprite(_spriteHContainer, spriteH);
        ShowSprite(_spriteVContainer, spriteV);
        _animationH.GameObject.SetActive(horizontal);
        _animationV.GameObject.SetActive(!horizontal);
        // Takes the length of the chosen direction's clip; where Find gives none, Duration keeps
        // the value it had.
        Duration = (horizontal ? _animationH : _animationV).Find()?.Length ?? Duration;
    }
}
