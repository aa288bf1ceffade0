using System.Collections;
using Game.Services.Texts;
using Game.Shell;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvMetaTable.Defines;

namespace Game.Stories;

/// <summary>A box with a speaker's name and a line that comes letter by letter.</summary>
public sealed class StoryTalkBox : Component
{
    private const string ReplacedPlayerName = "{$PlayerName}";
    private const int FirstMonster = 101, FirstHero = 1001;

    [Bind] private Text? _txtTitle;
    [Bind] private Image? _plate;
    [Bind] private Text _txtBody;
    [Bind] private GameObject? _trArrow;

    private Tween? _txtTween;
    private Routine? _wait;
    private Action? _onFinishedAction;

    /// <summary>Letters a second at the first speed.</summary>
    public int LettersPerSecond1x { get; set; } = 20;

    /// <summary>Whether the line is still coming.</summary>
    public bool IsTextWriting { get; private set; }

    /// <summary>Puts the player's name where a story wants it.</summary>
    public static string ReplacePlayerName(string text) =>
        text.Contains(ReplacedPlayerName, StringComparison.Ordinal)
            ? text.Replace(ReplacedPlayerName, GameService.Instance.DataManager.User.User?.Nickname ?? "", StringComparison.Ordinal)
            : text;

    /// <summary>Gives the name's plate the colour of the hero who speaks.</summary>
    public void ShowSpeaker(int npcSpineId)
    {
        if (_plate == null) return;
        var hero = npcSpineId >= FirstHero ? GameService.Instance.MetaTableManager.UnitRepository.Get(npcSpineId) : null;
        string color = (hero?.ColorType ?? (npcSpineId >= FirstMonster ? ColorType.Purple : ColorType.Yellow)).LowerName();
        _plate.Sprite = Sprites.Find("plate_" + color);
    }

    /// <param name="strTitleId">The speaker's name, or empty.</param>
    /// <param name="scriptId">The line, or empty.</param>
    /// <param name="speed">How many times faster than usual.</param>
    /// <param name="onFinished">Runs when the whole line is there.</param>
    public void ShowTalkBox(string strTitleId, string scriptId, int speed, Action? onFinished)
    {
        Stop();
        if (strTitleId.Length == 0 && scriptId.Length == 0)
        {
            GameObject.SetActive(false);
            return;
        }

        GameObject.SetActive(true);
        _onFinishedAction = onFinished;
        if (_txtTitle != null) _txtTitle.Value = ReplacePlayerName(LocalText.GetString(strTitleId));
        if (_plate != null) _plate.GameObject.SetActive(strTitleId.Length > 0);
        _txtBody.Value = ReplacePlayerName(LocalText.GetScriptString(scriptId));
        _txtBody.VisibleCharacters = 0;
        IsTextWriting = true;
        Type(speed);
        _wait = StartRoutine(WaitForText(SecondsFor(_txtBody.CharacterCount, speed)));
    }

    /// <summary>Shows the whole line at once.</summary>
    public void SkipTexting()
    {
        if (_wait is { } wait) StopRoutine(wait);
        Finish();
    }

    /// <summary>The letters that are still missing come at another speed. The line counts as complete when it would have been.</summary>
    public void SetSpeed(int speed)
    {
        if (IsTextWriting) Type(speed);
    }

    protected override void OnHidden()
    {
        _onFinishedAction = null;
        Stop();
    }

    private float SecondsFor(int letters, int speed) => letters / (float)LettersPerSecond1x / speed;

    private void Type(int speed)
    {
        _txtTween?.Kill();
        int shown = _txtBody.VisibleCharacters, all = _txtBody.CharacterCount;
        _txtTween = _txtBody.Run(shown, all, SecondsFor(all - shown, speed), letters => _txtBody.VisibleCharacters = (int)letters).SetEase(Ease.Linear);
    }

    private IEnumerator WaitForText(float seconds)
    {
        if (_trArrow != null) _trArrow.SetActive(false);
        yield return Wait.Seconds(seconds);
        Finish();
    }

    private void Finish()
    {
        var finished = _onFinishedAction;
        Stop();
        _txtBody.VisibleCharacters = int.MaxValue;
        if (_trArrow != null) _trArrow.SetActive(true);
        finished?.Invoke();
    }

    private void Stop()
    {
        _txtTween?.Kill();
        (_txtTween, _wait, IsTextWriting, _onFinishedAction) = (null, null, false, null);
    }
}
