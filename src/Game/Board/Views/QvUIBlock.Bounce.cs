using System.Numerics;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Tweens;
using QvEngine.Layouts;

namespace Game.Board.Views;

/// <summary>
/// The landing. Two clips play on hidden transforms and are laid onto the block each frame; three tweens ease away what was left of
/// the landing before, so that a block that lands twice never jumps.
/// </summary>
public sealed partial class QvUIBlock
{
    [Bind] private Transform _bounceParent;
    [Bind] private Transform _bounceParentHeightScale;
    [Bind] private TweenPosition _twBounceParentVirtualHeightScalePos;
    [Bind] private TweenPosition _twBounceParentVirtualPos;
    [Bind] private TweenScale _twBounceParentVirtualScale;
    [Bind] private ClipPlayer _fakeBounceAnimHeightScale;
    [Bind] private ClipPlayer _fakeBounceAnim;

    private float _bounceAmount = 1;

    /// <param name="bounceAmount">The cells that it has travelled: the further, the more it rebounds.</param>
    public void StartBounce(float bounceAmount)
    {
        _bounceAmount = bounceAmount;
        _twBounceParentVirtualHeightScalePos.Start = _bounceParentHeightScale.LocalPosition;
        _twBounceParentVirtualPos.Start = _bounceParent.LocalPosition;
        _twBounceParentVirtualScale.Start = _bounceParent.Scale - Vector2.One;
        _twBounceParentVirtualHeightScalePos.Restart();
        _twBounceParentVirtualPos.Restart();
        _twBounceParentVirtualScale.Restart();
        StopBounceAnimAll();
        _fakeBounceAnimHeightScale.Play();
        _fakeBounceAnim.Play();
    }

    public void UpdateBounce()
    {
        var rebound = _fakeBounceAnimHeightScale.Transform.LocalPosition * new Vector2(1, _bounceAmount);
        var leftOver = _twBounceParentVirtualPos.Transform;
        _bounceParentHeightScale.LocalPosition = _twBounceParentVirtualHeightScalePos.Transform.LocalPosition - rebound;
        _bounceParent.LocalPosition = leftOver.LocalPosition - _fakeBounceAnim.Transform.LocalPosition;
        _bounceParent.Scale = _fakeBounceAnim.Transform.Scale + leftOver.Scale;
    }

    public void EndBounce()
    {
        _bounceParentHeightScale.ResetPlace();
        _bounceParent.ResetPlace();
        StopBounceAnimAll();
        _twBounceParentVirtualHeightScalePos.Stop();
        _twBounceParentVirtualPos.Stop();
        _twBounceParentVirtualScale.Stop();
        _twBounceParentVirtualHeightScalePos.Transform.ResetPlace();
        _twBounceParentVirtualPos.Transform.ResetPlace();

        // This scale is added to the block's, so at rest it is nothing.
        _twBounceParentVirtualScale.Transform.Scale = Vector2.Zero;
    }

    private void StopBounceAnimAll()
    {
        _fakeBounceAnimHeightScale.Stop();
        _fakeBounceAnimHeightScale.Transform.ResetPlace();
        _fakeBounceAnim.Stop();
        _fakeBounceAnim.Transform.ResetPlace();
    }
}
