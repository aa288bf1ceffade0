using System.Numerics;
using Game.Board.Views.Gimmicks;
using Game.Services;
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
    [Bind] private ClipPlayer? _idle;

    // Parts that are drawn over all neighbours, on the board's block canvases.
    [Bind] private LiftedPart? _depth1Object;
    [Bind] private LiftedPart? _depth2Object;
    [Bind] private LiftedPart? _depth3Object;

    /// <summary>The view that it belongs to.</summary>
    [NotInLayout]
    public QvUIBlock? UIBlock { get; set; }

    /// <summary>The type under which the factory makes its layout.</summary>
    public QvUIBlockObjectType BlockObjectType { get; set; }

    public GimmickBlockSpineAnimation? GimmickBlockSpineAnimation => _gimmickBlockSpineAnimation;

    public bool IsActive => GameObject.ActiveSelf;

    protected Image? AfterImage => _afterImage;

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

        // Neighbours of one kind would otherwise move in step like a machine.
        if (_idle != null && _idle.Play() is { } idle) idle.Time = Chance.Next() * idle.Length;
        if (_gimmickBlockSpineAnimation != null) _gimmickBlockSpineAnimation.ResetInfo();
    }

    /// <summary>Its first picture is to be seen in this very frame. A clip that the layout lacks is left out.</summary>
    public void PlayAnimation(string clipName, float speedFactor = 1, bool forceStop = true)
    {
        if (_gimmickBlockSpineAnimation != null) _gimmickBlockSpineAnimation.PlayAnimation(clipName, speedFactor);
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
        Util.SetAlpha(_afterImage, 0);
        _afterImage.Transform.Scale = Vector2.One;
    }

    protected virtual void Do_ResetInfo() { }

    private static void Lift(LiftedPart? part, Canvas? canvas)
    {
        if (part != null && canvas != null) part.LiftOnto(canvas);
    }
}
