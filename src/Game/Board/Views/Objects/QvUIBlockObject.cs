using System.Numerics;
using Game.Board.Views.Gimmicks;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Views.Objects;

/// <summary>One look of a block: a kind of block, or a cover over it. Each has a layout of its own.</summary>
public abstract class QvUIBlockObject : Component
{
    [Bind] private ClipPlayer? _animation;
    [Bind] private Image? _afterImage;
    [Bind] private GimmickBlockSpineAnimation? _gimmickBlockSpineAnimation;

    // Parts that lie over all neighbours. They stand on the board's block canvases and follow the block from there.
    [Bind] private CanvasGroup? _depth1Object;
    [Bind] private CanvasGroup? _depth2Object;
    [Bind] private CanvasGroup? _depth3Object;

    /// <summary>The view that it belongs to.</summary>
    [NotInLayout]
    public QvUIBlock? UIBlock { get; set; }

    /// <summary>The type under which the factory makes its layout.</summary>
    public QvUIBlockObjectType BlockObjectType { get; set; }

    public GimmickBlockSpineAnimation? GimmickBlockSpineAnimation => _gimmickBlockSpineAnimation;

    public bool IsActive => GameObject.ActiveSelf;

    protected Image? AfterImage => _afterImage;

    private bool HasDepthObjects => _depth1Object != null || _depth2Object != null || _depth3Object != null;

    protected override void OnShown() => FollowWithDepthObjects(true);

    protected override void OnLateFrame() => FollowWithDepthObjects(true);

    protected override void OnHidden() => FollowWithDepthObjects(false);

    protected override void OnDestroyed()
    {
        foreach (var part in (ReadOnlySpan<CanvasGroup?>)[_depth1Object, _depth2Object, _depth3Object])
            if (part != null) part.GameObject.Destroy();
    }

    /// <summary>Once, when its view has made it.</summary>
    public virtual void Initialzie() => ResetInfo();

    public void SetDepthControl(QvUIPuzzleDepth? depthControl)
    {
        if (depthControl == null) return;
        Lift(_depth1Object, depthControl.BlockCanvas1);
        Lift(_depth2Object, depthControl.BlockCanvas2);
        Lift(_depth3Object, depthControl.BlockCanvas3);
    }

    public abstract void SetSize(float cellW, float cellH);

    public void SetActive(bool active) => GameObject.SetActive(active);

    /// <summary>Each time it is shown again, for another block.</summary>
    public void ResetInfo()
    {
        StopAnim();
        Do_ResetInfo();
        if (_gimmickBlockSpineAnimation != null) _gimmickBlockSpineAnimation.ResetInfo();
    }

    /// <summary>Its first picture is to be seen in this very frame. A clip that the layout lacks is left out.</summary>
    public void PlayAnimation(string clipName, float speedFactor = 1, bool forceStop = true)
    {
        if (_gimmickBlockSpineAnimation != null) _gimmickBlockSpineAnimation.PlayAnimation(clipName);
        if (_animation == null) return;
        if (forceStop) StopAnim();
        if (_animation.Find(clipName) is not { } clip) return;
        clip.Speed = speedFactor;
        _animation.Play(clipName);
    }

    public float GetAnimationLength(string clipName) => _animation != null && _animation.Find(clipName) is { } clip ? clip.Length : 0;

    public void StopAnim()
    {
        if (_animation != null)
        {
            _animation.Stop();
            _animation.Transform.ResetPlace();
        }

        if (_afterImage == null) return;
        _afterImage.Color = _afterImage.Color.WithAlpha(0);
        _afterImage.Transform.Scale = Vector2.One;
    }

    protected virtual void Do_ResetInfo() { }

    private static void Lift(CanvasGroup? part, Canvas? canvas)
    {
        if (part != null && canvas != null) part.GameObject.SetParent(canvas.GameObject, keepWorldPlace: true);
    }

    private void FollowWithDepthObjects(bool isShown)
    {
        if (!HasDepthObjects) return;
        foreach (var part in (ReadOnlySpan<CanvasGroup?>)[_depth1Object, _depth2Object, _depth3Object])
        {
            if (part == null) continue;
            part.GameObject.SetActive(isShown);
            if (!isShown || _animation == null || part.GameObject.IsWithin(GameObject)) continue;
            part.Transform.WorldMatrix = _animation.Transform.WorldMatrix;
            if (UIBlock != null) part.Alpha = UIBlock.Alpha;
        }
    }
}
