using System.Numerics;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Game.Board.Effects;

/// <summary>
/// Something that flashes, flies or bursts on the board. It counts its own time, hides itself when that is over, and then waits in the
/// pool for its next use. Nobody waits for an effect, so one that is lost never holds up a turn.
/// </summary>
public abstract class QvPuzzleUIEffect : Component
{
    private static readonly List<QvPuzzleUIEffect> ActiveEffectList = new(64);

    [Bind] private QfUIEffectDepthType _depthType = QfUIEffectDepthType.Medium;

    /// <summary>Seconds for which it stays after its own time, so that its last particles can fade.</summary>
    [Bind] private float _hideDelayTime;

    [Bind] private int _modifySortingOrderFactor;

    private int _normalSortingOrder;
    private bool _isHiding;
    private bool _isListed;

    /// <summary>An effect after whose start the board pauses for a moment.</summary>
    public interface IWaitRenderProcessorTime
    {
        float WaitRenderProcessorTime { get; }
    }

    /// <summary>How many effects are on all boards now.</summary>
    public static int ActiveCount => ActiveEffectList.Count;

    /// <summary>Called once, when the effect hides.</summary>
    public Action? OnHide { get; set; }

    public QfUIEffectDepthType DepthType => _depthType;

    public QvPuzzleUIEffectType Type { get; private set; } = QvPuzzleUIEffectType.MaxCount;

    /// <summary>Seconds since it was shown, or since its present phase began.</summary>
    public float UpdateTime { get; protected set; }

    /// <summary>Each hero's effects have templates of their own under one type, so the pool could not tell them apart.</summary>
    private bool IsChunk => Type is QvPuzzleUIEffectType.ChangeSpecialBlockMoveTarget or QvPuzzleUIEffectType.ChangeBlockDone;

    public static void DeactiveActiveListAll()
    {
        while (ActiveEffectList.Count > 0)
        {
            var effect = ActiveEffectList[^1];
            if (effect == null) ActiveEffectList.RemoveAt(ActiveEffectList.Count - 1);
            else effect.SetActive(false);
        }
    }

    public void Initialize(QvPuzzleUIEffectType effectType)
    {
        Type = effectType;
        Do_Initialize();
        OnHide = null;
    }

    public void Release() => Do_Release();

    public void SetActive(bool active)
    {
        GameObject.SetActive(active);
        if (active) Show();
        else Hide();
    }

    public void SetParent(Transform parent)
    {
        if (GameObject.Parent != parent.GameObject) GameObject.SetParent(parent.GameObject);
    }

    public void SetWorldPosition(Vector2 position) => Transform.Position = position;

    /// <summary>An effect at its layer's own order is drawn as part of that layer; only one that stands apart pays for a canvas.</summary>
    public void UpdateSortingOrder(int order)
    {
        _normalSortingOrder = order;
        var layer = GameObject.Parent == null ? null : GameObject.Parent.GetInParents<Canvas>();
        if (Get<Canvas>() == null && layer != null && layer.SortingOrder == GetSortingOrder()) return;
        var own = GameObject.GetOrAdd<Canvas>();
        own.OverridesSorting = true;
        own.SortingOrder = GetSortingOrder();
    }

    public int GetSortingOrder() => _normalSortingOrder + _modifySortingOrderFactor;

    public void DelayHide()
    {
        if (_hideDelayTime <= 0)
        {
            SetActive(false);
            return;
        }

        _isHiding = true;
        UpdateTime = 0;
    }

    protected static Color ColorOf(BlockType blockType) => QvClientPuzzlePropertyData.Instance.GetEffectBlockTypeColor(blockType);

    /// <summary>A missile lies aslant in its cell; in an effect it stands up, ready for its start.</summary>
    protected static float TurnOf(Sprite? icon) => icon is not null && icon.Name.Contains("missile", StringComparison.Ordinal) ? 45 : 0;

    protected static void Tint(Particles[]? emitters, Color color)
    {
        foreach (var emitter in emitters.AsSpan()) emitter.StartColor = color;
    }

    protected static void ShowSprite(Image[]? images, Sprite? sprite)
    {
        foreach (var image in images.AsSpan()) image.Sprite = sprite;
    }

    protected override void OnFrame()
    {
        // A template that was opened by itself, to be looked at, belongs to no pool.
        if (!_isListed) return;
        UpdateTime += Time.Delta;
        if (!_isHiding) Do_Update();
        else if (UpdateTime >= _hideDelayTime) SetActive(false);
    }

    protected override void OnDestroyed()
    {
        if (_isListed) ActiveEffectList.Remove(this);
    }

    protected virtual void Do_Initialize() { }

    protected virtual void Do_Release() { }

    protected virtual void Do_Update() { }

    protected virtual void Do_Hide() { }

    protected virtual void Do_Show() { }

    private void Show()
    {
        if (!_isListed) ActiveEffectList.Add(this);
        (_isListed, _isHiding, UpdateTime) = (true, false, 0);
        Do_Show();
    }

    private void Hide()
    {
        // Hidden twice, it would stand in the pool twice and be handed to two users.
        if (!_isListed) return;
        (_isListed, _isHiding) = (false, false);
        ActiveEffectList.Remove(this);
        Do_Hide();
        var onHide = OnHide;
        OnHide = null;
        if (IsChunk || !QvPuzzleUIEffectCache.Enqueue(Type, this)) GameObject.Destroy();
        onHide?.Invoke();
    }
}
