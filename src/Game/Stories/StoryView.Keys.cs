using Game.Services.Sounds;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Storage;
using QvEngine.Widgets;
using QvMetaTable.Tables.Client;

namespace Game.Stories;

/// <content>What the player does: go on, read faster, pass over the rest.</content>
public sealed partial class StoryView
{
    [Bind] private Button _btnSpeed;
    [Bind] private Image _imgSpeedBtnFx;
    [Bind] private Button _btnSkip;

    private PlaySpeed _targetPlaySpeed = PlaySpeed.x1;

    /// <summary>The key was tapped while the page still came out of the dark.</summary>
    private bool _wantsToSkip;

    private static string SpeedKey => $"StoryTextSpeed_{DataManager.User.UserId}";

    /// <summary>A tap on the story.</summary>
    [Bind]
    public void OnClick_UserMouse()
    {
        if (_currentData == null) return;
        SoundManager.Play_ClickSound();
        if (_isBGFxDirecting) return;
        if (IsTexting)
        {
            CompleteText();
            return;
        }

        if (IsMoviePlaying || IsFxRunning) return;
        if (_currentBgFx == StorySystemData.BackGroundFxType.StoryEnd) _ = CheckNPlayPostBackgroundFx();
        else PlayNextOrFinish();
    }

    [Bind]
    public void OnClick_Speed()
    {
        SoundManager.Play_ClickSound();
        SetSpeed(StoryViewUtils.Next(_targetPlaySpeed));
    }

    /// <summary>Passes over pages up to the one that the present page names. Without such a page the last one is shown as it is.</summary>
    [Bind]
    public void OnClick_Skip()
    {
        SoundManager.Play_ClickSound();
        _wantsToSkip = _isBGFxDirecting;
        if (_currentData is not { Data: var row } || _isBGFxDirecting || IsMoviePlaying) return;
        if (IsTexting) CompleteText();
        if (row.SkipId < 1 || row.SkipId == row.Id || _currentQueue.Count == 0) return;
        StoryPageData page;
        do page = _currentQueue.Dequeue();
        while (page.Data.Id != row.SkipId && _currentQueue.Count > 0);
        _ = SetCurrentData(page, page.Data.Id == row.SkipId);
    }

    private static PlaySpeed GetPlaySpeed()
    {
        if (!Preferences.HasKey(SpeedKey)) SavePlaySpeed(PlaySpeed.x1);
        return (PlaySpeed)Preferences.GetInt(SpeedKey, (int)PlaySpeed.x1);
    }

    private static void SavePlaySpeed(PlaySpeed speed)
    {
        Preferences.SetInt(SpeedKey, (int)speed);
        Preferences.Save();
    }

    private void SetSpeed(PlaySpeed speed)
    {
        // A speed that no key has would let the letters stand still.
        if (!Enum.IsDefined(speed)) speed = PlaySpeed.x1;
        _btnSpeed.Text = speed.ToString();
        _targetPlaySpeed = speed;
        SavePlaySpeed(speed);
        if (_curTalkBox != null) _curTalkBox.SetSpeed((int)speed);
        _imgSpeedBtnFx.GameObject.SetActive(speed > PlaySpeed.x1);
    }

    private void ShowKeys(bool hasSpeed, bool hasSkip)
    {
        _btnSpeed.GameObject.SetActive(hasSpeed);
        _btnSkip.GameObject.SetActive(hasSkip);
    }
}
