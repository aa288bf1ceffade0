using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Popups;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <summary>A hero's first words. The way on comes a moment later, so that nobody taps them away.</summary>
public sealed class CommonUnitAppearSpeech : Popup, IPopupFor<UnitSpeech>
{
    private const float CoverSeconds = 0.5f;

    [Bind] private Text _txtSpeech;
    [Bind] private CanvasGroup _cover;
    [Bind] private Button _btnClose;
    [Bind] private float _closeDelay = 3;

    public Task ShowAsync(UnitSpeech what)
    {
        CancelCalls();
        SoundManager.PlayUISound(SoundManager.Efx.FirstGetScript);
        _txtSpeech.Value = LocalText.GetScriptString(what.SpeechKey);
        _btnClose.GameObject.SetActive(false);
        _cover.GameObject.SetActive(true);
        _cover.Alpha = 1;
        _cover.FadeTo(0, CoverSeconds).OnComplete(() => _cover.GameObject.SetActive(false));
        CallLater(CoverSeconds + _closeDelay, () => _btnClose.GameObject.SetActive(true));
        return Task.CompletedTask;
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(false);
        Tween.KillAll(Transform, true);
    }

    public override bool OnClick_Escape() => false;

    protected override void OnStarted() => _btnClose.Clicked += Close;
}
