/*
 * Shows the mark at a world position and starts its fade from the beginning, even when it already
 * stands on another block; stopping hides it and halts the fade, which the main view also does
 * between boards.
 */
using System.Numerics;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Layouts;

namespace Game.Board.Views;

/// <summary>The mark on the block that the player has chosen.</summary>
public sealed class QvUIPuzzleFocusBlock : Component
{
    [Bind] private TweenAlpha _twSelectedBlockAlpha;
    [Bind] private Transform _positionTransform;

    public void SetActive(bool active) => GameObject.SetActive(active);

    public void PlayDirect(Vector2 worldPos)
    {
        SetActive(true);
        _positionTransform.Position = worldPos;
        _twSelectedBlockAlpha.Restart();
    }

    public void StopDirect()
    {
        SetActive(false);
        _twSelectedBlockAlpha.Stop();
    }
}
