using Game.Services.Sounds;
using Game.Ui;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Heroes;

/// <summary>A part of the hero's page that comes and goes. What lies over the sheet slides up from below the tabs.</summary>
public abstract class HeroDetailObjectBase : ContentViewBase<HeroDetailContent>
{
    private const float SlideSeconds = 0.2f;

    [Bind] private Transform? _rtAni;
    [Bind] private CanvasGroup? _canvasGroup;

    private Tween? _slide;
    private float _restY;

    /// <summary>The player left this part.</summary>
    [NotInLayout]
    public Action? Closed { get; set; }

    public bool IsActiveSelf => GameObject.ActiveSelf;

    /// <summary>While it slides, nothing else on the page moves.</summary>
    public bool IsTween => _slide is { IsAlive: true };

    /// <summary>Nothing happens when it is shown already.</summary>
    public virtual void Show()
    {
        if (IsActiveSelf) return;
        SoundManager.PlayUISound(SoundManager.Efx.PopupOpen);
        GameObject.SetActive(true);
        if (_rtAni != null) Slide(0);
    }

    /// <inheritdoc cref="Show"/>
    public virtual void Hide()
    {
        if (!IsActiveSelf) return;
        SoundManager.PlayUISound(SoundManager.Btn.Back);
        GameObject.SetActive(false);
        Closed?.Invoke();
    }

    /// <summary>Slides away, and is hidden then.</summary>
    public void EndAni()
    {
        if (!IsActiveSelf || IsTween) return;
        if (_rtAni == null) Hide();
        else Slide(1).OnComplete(Hide);
    }

    protected override void OnCreated()
    {
        if (_rtAni != null) _restY = _rtAni.AnchoredPosition.Y;
    }

    protected override void OnHidden()
    {
        _slide?.Kill();
        Place(0);
    }

    /// <param name="to">1 is out of sight.</param>
    private Tween Slide(float to) => _slide = this.Run(1 - to, to, SlideSeconds, Place).SetEase(Ease.OutQuad);

    private void Place(float away)
    {
        if (_rtAni != null) _rtAni.AnchoredPosition = _rtAni.AnchoredPosition with { Y = _restY - (away * _rtAni.Height) };
        if (_canvasGroup != null) _canvasGroup.Alpha = 1 - away;
    }
}
