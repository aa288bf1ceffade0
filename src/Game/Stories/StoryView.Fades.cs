/*
 * Moves story pages in and out with tweens on shared canvas groups, shades and a full-screen fade.
 * SetPrevBackgroundFx plays a page's own effect, SetForceStoryStart opens a page reached by a
 * jump, and CheckNPlayPostBackgroundFx darkens the screen before the story moves on. They raise
 * _isBGFxDirecting while they run, and the tap and skip handlers hold back as long as it is set.
 */
using Game.Services;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;
using static QvMetaTable.Tables.Client.StorySystemData;

namespace Game.Stories;

/// <content>How pages come and go: fades, shades, shakes. While one runs, taps wait.</content>
public sealed partial class StoryView
{
    private const float Fade = 0.5f, Dawn = 1, Pause = 0.8f, Rise = 0.8f, EndFade = 1, Pulse = 0.3f, ShakeStrength = 16, ShakeSeconds = 0.6f;

    [Bind] private GameObject _imgBackgroundBlackAlpha;
    [Bind] private GameObject _imgBackgroundVignette;
    [Bind] private Transform _transBackgroundScale;
    [Bind] private Transform _shakeFx;
    [Bind] private CanvasGroup _canvasGroupBg;
    [Bind] private CanvasGroup _canvasGroupContents;
    [Bind] private CanvasGroup _canvasGroupBtns;
    [Bind] private Image _screenFade;
    [Bind] private Image _imgBlock;
    [Bind] private float _bgTransparencyAlpha = 0.4f;

    private bool _isBGFxDirecting;
    private BackGroundFxType _currentBgFx;

    /// <summary>
    /// This is a range test, so it depends on the order of the enum: a value placed between FadeIn
    /// and StoryEnd counts as a fade too.
    /// </summary>
    private static bool IsFadeTypeFx(BackGroundFxType type) => type is >= BackGroundFxType.FadeIn and <= BackGroundFxType.StoryEnd;

    private static bool IsTransparent(BackGroundFxType type) => type is BackGroundFxType.BgTransparency or BackGroundFxType.BgTransparencyZero;

    private async Task SetPrevBackgroundFx(BackGroundFxType type)
    {
        // The reset lowers the flag, so it must come before the flag is raised.
        ResetBackgroundFx();
        _isBGFxDirecting = true;
        // StoryEnd has no case: its page starts plainly after the reset, and its darkness comes
        // later from CheckNPlayPostBackgroundFx.
        switch (type)
        {
            case BackGroundFxType.None:
                ShowShades(false, false);
                break;
            case BackGroundFxType.BlackAlpha:
                ShowShades(true, false);
                break;
            case BackGroundFxType.Vignette:
                ShowShades(false, true);
                break;
            case BackGroundFxType.Scale:
                _imgBackgroundBlackAlpha.SetActive(false);
                // Three steps of 0.3 seconds hold taps back for 0.9 seconds.
                await new Sequence()
                    .Append(_transBackgroundScale.ScaleTo(1.05f, Pulse))
                    .Append(_transBackgroundScale.ScaleTo(0.85f, Pulse))
                    .Append(_transBackgroundScale.ScaleTo(1, Pulse));
                break;
            case BackGroundFxType.Shake:
                // Not awaited, so the flag falls at once and the player can tap on during the 0.6
                // seconds of shaking.
                _ = _shakeFx.Shake(ShakeStrength, ShakeSeconds);
                break;
            case BackGroundFxType.FadeIn:
                _canvasGroupContents.Alpha = 0;
                await _canvasGroupContents.FadeTo(1, Fade).SetDelay(Pause);
                break;
            case BackGroundFxType.FadeOut:
                await _canvasGroupContents.FadeTo(0, Fade).SetDelay(Pause);
                break;
            case BackGroundFxType.StoryStart:
                await ComeOutOfTheDark(Dawn);
                break;
            case BackGroundFxType.BgTransparency:
                ShowWhatIsBehind(_bgTransparencyAlpha);
                break;
            case BackGroundFxType.BgTransparencyZero:
                ShowWhatIsBehind(0);
                break;
        }

        _isBGFxDirecting = false;
    }

    /// <summary>The start of a page to which the player has jumped.</summary>
    private async Task SetForceStoryStart(BackGroundFxType type)
    {
        // A fade of the page's own would come on top of the dawn below, so fade types are only
        // reset. Other types run first, which lowers the flag again; hence it is raised anew
        // afterwards.
        if (!IsFadeTypeFx(type)) await SetPrevBackgroundFx(type);
        else ResetBackgroundFx();
        _isBGFxDirecting = true;
        await ComeOutOfTheDark(IsTransparent(type) ? Fade : Dawn);
        _isBGFxDirecting = false;
    }

    /// <summary>A last page closes by itself, unless there is something to read or to see first.</summary>
    private async Task CheckNPlayPostBackgroundFx()
    {
        // The flag also keeps a second call from starting the closing fade again while the first
        // still waits.
        if (_currentData is not { } page || _isBGFxDirecting || IsTexting || IsMoviePlaying || IsFxRunning || _currentBgFx != BackGroundFxType.StoryEnd) return;
        _isBGFxDirecting = true;
        Util.SetAlpha(_screenFade, 0);
        _screenFade.GameObject.SetActive(true);
        await _screenFade.FadeTo(1, EndFade).SetDelay(Fade);
        // The page can change during the 1.5 seconds of delay and fade. The flag then belongs to
        // the newer page and is left alone.
        if (_currentData != page) return;
        _isBGFxDirecting = false;
        PlayNextOrFinish();
    }

    /// <summary>It begins to clear at once: nobody looks at a dark screen.</summary>
    private async Task ComeOutOfTheDark(float seconds)
    {
        Util.SetAlpha(_screenFade, 1);
        _screenFade.GameObject.SetActive(true);
        _canvasGroupContents.Alpha = _canvasGroupBtns.Alpha = 0;
        await _screenFade.FadeTo(0, seconds);
        _screenFade.GameObject.SetActive(false);
        // Keys and contents rise together for 0.8 seconds, so awaiting the contents covers both.
        // With Dawn the whole way takes 1.8 seconds.
        _ = _canvasGroupBtns.FadeTo(1, Rise);
        await _canvasGroupContents.FadeTo(1, Rise);
    }

    /// <summary>Ends whatever runs and shows everything.</summary>
    private void ResetBackgroundFx()
    {
        // Tweens die first, or one still running would overwrite the values set below.
        foreach (object target in (object[])[_transBackgroundScale, _shakeFx, _canvasGroupContents, _canvasGroupBtns, _screenFade]) Tween.KillAll(target);
        _transBackgroundScale.Scale = System.Numerics.Vector2.One;
        _canvasGroupBg.Alpha = _canvasGroupBtns.Alpha = _canvasGroupContents.Alpha = 1;
        _screenFade.GameObject.SetActive(false);

        // One dark for all: between a battle and a story nothing flashes.
        _imgBlock.Color = _screenFade.Color.WithAlpha(1);
        _isBGFxDirecting = false;
    }

    private void ShowShades(bool isDark, bool hasVignette)
    {
        _imgBackgroundBlackAlpha.SetActive(isDark);
        _imgBackgroundVignette.SetActive(hasVignette);
    }

    /// <summary>The story is told over the town or a battle.</summary>
    private void ShowWhatIsBehind(float shade)
    {
        // The place is hidden and the block's alpha becomes the shade: 0.4 dims what lies behind,
        // 0 leaves it clear. ResetBackgroundFx makes both opaque again.
        _canvasGroupBg.Alpha = 0;
        _imgBlock.Color = new Color(0, 0, 0, shade);
    }
}
