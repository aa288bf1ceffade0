using System.Numerics;
using Game.Services.Assets;
using QvCore.Puzzle.Ingame.IngameScene;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Game.Board.Views;

/// <summary>
/// One block on the screen. It is a stack of transforms, so that its place, the nudge of a swap, its size and the bounce of a landing add up
/// without knowing of each other. It never reads the rules: its render block tells it what to show.
/// </summary>
public sealed partial class QvUIBlock : Component
{
    private static readonly Vector2 UnVisiblePos = new(3000, 3000);

    [Bind] private GameObject _rootObject;
    [Bind] private GameObject _blockObjectRoot;
    [Bind] private Transform _visibleTransform;
    [Bind] private Transform _transferRoot;
    [Bind] private TweenPosition _twReserveSwapTransferRoot;
    [Bind] private Transform _bounceGroup;
    [Bind] private TweenScale _twScale;
    [Bind] private TweenAlpha _twAlpha;
    [Bind] private CanvasGroup _alphaGroup;

    private Transform? _parentTransform;

    /// <summary>Of the block that it shows.</summary>
    public uint ID { get; private set; }

    public bool IsVisible { get; private set; }

    public bool IsActive => GameObject.ActiveSelf;

    /// <summary>The block's place inside its cell: all kinds stand in the middle.</summary>
    public Vector2 OffsetPos => Vector2.Zero;

    public Transform TransferRoot => _transferRoot;

    public Transform ReserveSwapTransferRoot => _twReserveSwapTransferRoot.Transform;

    public bool IsReserveDirecting => _twReserveSwapTransferRoot.IsPlaying;

    protected override void OnCreated() => ListenToTouches();

    /// <summary>A view that was used before still looks as it did, until <see cref="SetInfo"/>.</summary>
    public static QvUIBlock CreateAndActive()
    {
        var view = QvUIBlockCache.Dequeue();
        if (view == null) view = QvTemplateUtil.GetTemplateInstanceComponent<QvUIBlock>("Prefab/UI/Ingame/Block/UIBlockObject");
        if (view == null) throw new InvalidOperationException("The layout of the block view is missing. Build the content again.");
        view.SetActive(true);
        return view;
    }

    public bool SetInfo(uint id, QvPlayerInputController? inputController)
    {
        ID = id;
        _playerInputController = inputController;
        DestroyBlockObjectAll();
        ResetInfo();
        SetColliderEnable(true);
        return true;
    }

    public void ResetInfo()
    {
        SetActiveBlockObjectRootObject(true);
        SetActiveRootObject(true);
        SetScale(1);
        StopScaleTween();
        EndBounce();
        ResetAlphaDirectInfo();
        ResetReserveSwapTransferRoot();
        SetGray(false);
        DeactiveBlockObjectAll();
    }

    public void Clear()
    {
        _playerInputController = null;
        StopAnimation();
    }

    public void EnqueueCache() => QvUIBlockCache.Enqueue(this);

    /// <summary>A hidden block stays active far off the screen, so that what it plays goes on.</summary>
    public void SetVisible(bool visible)
    {
        if (!visible)
        {
            StopBounceAnimAll();
            LoseTouch();
        }

        _visibleTransform.LocalPosition = visible ? Vector2.Zero : UnVisiblePos;
        IsVisible = visible;
    }

    public void SetActive(bool active) => GameObject.SetActive(active);

    public void SetActiveRootObject(bool active) => _rootObject.SetActive(active);

    public void SetActiveBlockObjectRootObject(bool active) => _blockObjectRoot.SetActive(active);

    public void SetParent(Transform parent)
    {
        if (ReferenceEquals(parent, _parentTransform)) return;
        _parentTransform = parent;
        QvTransform.SetParent(parent, Transform);
    }

    public void SetName(string name) => GameObject.Name = name;

    public void SetWorldPosition(float x, float y) => _transferRoot.Position = new Vector2(x, y);

    /// <summary>Leans towards an offset and comes back.</summary>
    public void PlayReserveSwapLocalPosition(float duration, float x, float y)
    {
        _twReserveSwapTransferRoot.Duration = duration;
        _twReserveSwapTransferRoot.End = new Vector2(x, y);
        _twReserveSwapTransferRoot.Restart();
    }

    public void ResetReserveSwapTransferRoot()
    {
        _twReserveSwapTransferRoot.Stop();
        ReserveSwapTransferRoot.ResetPlace();
    }

    public void SetScale(float scale) => _bounceGroup.Scale = new Vector2(scale);

    public void PlayScaleTween(float duration, float scale)
    {
        _twScale.Start = _twScale.Transform.Scale;
        _twScale.End = new Vector2(scale);
        _twScale.Duration = duration;
        _twScale.Restart();
    }

    public void StopScaleTween()
    {
        _twScale.Stop();
        _twScale.Transform.Scale = Vector2.One;
    }

    public void PlayAlphaAnimation(float from, float to, float duration, Curve? curve)
    {
        _twAlpha.Start = from;
        _twAlpha.End = to;
        _twAlpha.Duration = duration;
        _twAlpha.Curve = curve;
        _twAlpha.Restart();
    }

    public void PlayAlphaShowDirect(float duration, Curve? curve) => PlayAlphaAnimation(0, 1, duration, curve);

    public void SetAlpha(float alpha) => _alphaGroup.Alpha = alpha;

    public void ResetAlphaDirectInfo()
    {
        _twAlpha.Stop();
        _alphaGroup.Alpha = 1;
    }
}
