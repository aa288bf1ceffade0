using System.Collections;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvMetaTable.Defines;

namespace Game.Shell.Start;

/// <summary>The name of the game as the player's language writes it. Then a line about it comes down, and the five of the troop say who they are.</summary>
public sealed class UIIntroTitle : Component
{
    private const float SlideSeconds = 0.4f;

    [Bind] private GameObject _goTitleKr;
    [Bind] private GameObject _goTitle;
    [Bind] private GameObject _goTitleCht;
    [Bind] private GameObject _goTitleJp;
    [Bind] private GameObject _goTitleChs;
    [Bind] private CanvasGroup _cmpMain;

    /// <summary>In the order in which they come.</summary>
    [Bind] private CanvasGroup[] _cmpCast;

    /// <summary>Their keys stand in them until the language is known.</summary>
    [Bind] private Text[] _texts;

    /// <summary>How far they come, upwards.</summary>
    [Bind] private float _targetPos = -8;

    /// <summary>The first texts of the game are there, and with them the player's language.</summary>
    public void SetTitle()
    {
        foreach (var text in _texts) text.Value = LocalText.GetSystemString(text.Value);
        var language = GameService.Instance.GetLocalizeType();
        _goTitleKr.SetActive(language == LocalizeType.KOR);
        _goTitle.SetActive(language is not (LocalizeType.KOR or LocalizeType.CHT or LocalizeType.JPN or LocalizeType.CHS));
        _goTitleCht.SetActive(language == LocalizeType.CHT);
        _goTitleJp.SetActive(language == LocalizeType.JPN);
        _goTitleChs.SetActive(language == LocalizeType.CHS);
    }

    protected override void OnCreated()
    {
        _cmpMain.Alpha = 0;
        foreach (var text in _cmpCast) text.Alpha = 0;
    }

    protected override void OnShown() => StartRoutine(SlideIn());

    private IEnumerator SlideIn()
    {
        yield return Wait.Seconds(2.8f);
        Show(_cmpMain);
        yield return Wait.Seconds(0.8f);
        Show(_cmpCast[0]);
        Show(_cmpCast[1]);
        yield return Wait.Seconds(0.3f);
        Show(_cmpCast[2]);
        yield return Wait.Seconds(0.5f);
        Show(_cmpCast[3]);
        Show(_cmpCast[4]);
    }

    private void Show(CanvasGroup text)
    {
        float end = text.Transform.AnchoredPosition.Y;
        text.Transform.AnchoredPosition -= new System.Numerics.Vector2(0, _targetPos);
        text.Transform.MoveYTo(end, SlideSeconds);
        text.FadeTo(1, SlideSeconds);
    }
}
