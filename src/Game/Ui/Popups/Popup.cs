using System.Numerics;
using Game.Services.Sounds;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Ui.Popups;

/// <summary>A window over the screen, which keeps the player until it closes.</summary>
public abstract class Popup : BackViewBase, IPopup
{
    private const float ArrivalSeconds = 0.2f;
    private const float FirstLookSeconds = 0.7f;

    /// <summary>The key that closes it. A popup whose key does more binds it to a field of its own.</summary>
    [Bind] private Button? _btnClose;

    private PopupId _id;
    private Action? _closeAction;
    private double _openedAt;

    /// <summary>The manager that made it.</summary>
    [NotInLayout]
    public PopupManager? Manager { get; private set; }

    [NotInLayout]
    public bool IsOpened { get; private set; }

    /// <summary>Until it stands, a tap beside it was meant for what lay there before.</summary>
    public bool HasArrived => SecondsOpen >= ArrivalSeconds;

    /// <summary>Tells whoever shows several popups in a row that the next one may come.</summary>
    [NotInLayout]
    public bool CanNextOpen { get; private set; }

    /// <summary>The layer whose dimmer belongs to this popup alone.</summary>
    [NotInLayout]
    public PopupView? LinkedDimmedView { get; private set; }

    /// <summary>Whether what lies below is dimmed while this popup is on top.</summary>
    public bool NeedDimmed { get; set; } = true;

    /// <summary>
    /// A tap beside it closes it only when the finger has rested since it came: it comes up by itself under one that is in a hurry, or the key that opened
    /// it is still in sight there.
    /// </summary>
    public bool NeedsRest { get; set; }

    protected double SecondsOpen => Time.UnscaledNow - _openedAt;

    /// <summary>What comes by itself is seen for a moment, whatever the finger was about to do.</summary>
    protected bool HasHadFirstLook => SecondsOpen >= FirstLookSeconds;

    /// <summary>
    /// What comes by itself may come under a finger that was on its way to something else, or that taps on and on. Until it has rested once,
    /// no key in it may spend anything.
    /// </summary>
    protected bool HasBeenSeen => HasHadFirstLook && TouchDispatcher.RestedUntil > _openedAt;

    /// <summary>Completes when the popup has closed in whatever way, or at once when it never opened.</summary>
    public static async Task UntilClosed(Popup? popup)
    {
        while (popup != null && popup.IsOpened) await Wait.Frames(1);
    }

    public PopupId GetId() => _id;

    public void SetManager(PopupManager manager) => Manager = manager;

    public void SetId(PopupId id) => _id = id;

    public void SetLinkedDimmedView(PopupView? view) => LinkedDimmedView = view;

    /// <summary>Runs once when the popup closes, in whatever way.</summary>
    public void AddCloseAction(Action action) => _closeAction += action;

    public virtual void Open(bool playOpenSound = true)
    {
        if (playOpenSound && !IsOpened) SoundManager.PlayUISound(SoundManager.Efx.PopupOpen);
        if (Manager != null) Manager.OnOpen(this);
        if (_btnClose != null) _btnClose.SetClick(Close);
        if (!IsOpened)
        {
            _openedAt = Time.UnscaledNow;
            TouchDispatcher.IgnoreRepeat();
            Arrive();
        }

        IsOpened = true;
        CanNextOpen = false;
    }

    public virtual void InvokeClose()
    {
        var action = _closeAction;
        _closeAction = null;
        action?.Invoke();
    }

    /// <summary>
    /// A popup that was made for one request is destroyed when this returns. One that is closed already, such as by its own answer, stays as it is.
    /// </summary>
    public virtual void Close()
    {
        if (!IsOpened) return;
        SoundManager.PlayUISound(SoundManager.Btn.Back);
        TouchDispatcher.IgnoreRepeat();
        InvokeClose();
        if (!IsOpened) return;
        if (LinkedDimmedView != null) LinkedDimmedView.SetDimmed(false, this);
        if (Manager != null) Manager.OnClose(this);
        IsOpened = false;
        EscapeCloseEvent = null;
    }

    /// <summary>A tap beside a popup that allows it.</summary>
    public virtual void OnClick_Beside()
    {
        if (!NeedsRest || TouchDispatcher.TapsSince > _openedAt) Close();
    }

    public virtual void SetCanNextPopup(bool isCan) => CanNextOpen = isCan;

    /// <summary>Takes its sprites anew.</summary>
    public virtual void LoadImageByAtlas() { }

    public override bool OnClick_Escape()
    {
        if (!IsOpened || !base.OnClick_Escape()) return false;
        if (!RunEscapeCloseEvent()) GoBack();
        return true;
    }

    /// <summary>What the back key does here. What was opened within the popup closes first.</summary>
    protected virtual void GoBack() => Close();

    /// <summary>It springs up. Taps count while it grows, but for the second half of the double tap that opened it.</summary>
    protected virtual void Arrive()
    {
        const float StartScale = 0.8f;
        Transform.Scale = new Vector2(StartScale);
        Transform.ScaleTo(1, ArrivalSeconds).SetEase(Ease.OutBack).SetRealTime();
    }
}
