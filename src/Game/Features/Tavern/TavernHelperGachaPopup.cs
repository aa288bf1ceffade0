using Game.Services.Sounds;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Features.Tavern;

/// <summary>Mabel stirs for a helper. A tap or the back key ends it.</summary>
public sealed class TavernHelperGachaPopup : Popup
{
    private const float Seconds = 2.4f, DarkSeconds = 0.2f;

    [Bind] private Particles _wisps;
    [Bind] private CanvasGroup _dark;
    [Bind] private Button _btnSkip;

    /// <summary>It fills the screen at once.</summary>
    public override void Open(bool playOpenSound = true)
    {
        base.Open(false);
        Tween.KillAll(Transform, true);
    }

    public override bool OnClick_Escape()
    {
        SetCanNextPopup(true);
        return false;
    }

    /// <summary>As many wisps leave the kettle as calls were made. Then it grows dark: out of the dark the helpers come.</summary>
    public async Task PlayAsync(int count)
    {
        _wisps.Burst = new Between(count);
        _dark.Alpha = 0;
        SoundManager.PlayUISound(SoundManager.Efx.HelperGachaStart);
        await WaitOrSkip(Seconds);
        if (!IsGone && !CanNextOpen) _ = _dark.FadeTo(1, DarkSeconds);
        await WaitOrSkip(DarkSeconds);
        SetCanNextPopup(true);
    }

    private async Task WaitOrSkip(float seconds)
    {
        double end = Time.UnscaledNow + seconds;
        while (!IsGone && IsOpened && !CanNextOpen && Time.UnscaledNow < end) await Wait.Frames(1);
    }

    protected override void OnStarted() => _btnSkip.Clicked += () => SetCanNextPopup(true);
}
