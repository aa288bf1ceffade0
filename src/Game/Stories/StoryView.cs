using Game.Services.Sounds;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Platform;
using QvMetaTable.Custom;
using QvMetaTable.Tables.Client;

namespace Game.Stories;

/// <summary>
/// Tells a story page by page. A tap completes the line and then leads on; the last page stays until somebody hides it. Whatever goes wrong
/// with a page, the next tap leads past it.
/// </summary>
public sealed partial class StoryView : BackViewBase
{
    [Bind] private CanvasGroup _boardMainCanvas;

    private readonly Queue<StoryPageData> _currentQueue = [];
    private StoryPageData? _currentData;
    private Action? _actionOnPlayFinished;

    /// <summary>What played before the story, and plays again after it.</summary>
    private string _lastPlayedBGM = "";

    /// <summary>Counts the stories. What belongs to an earlier one comes too late.</summary>
    private int _start;

    /// <summary>The story whose pictures are still being fetched, or 0.</summary>
    private int _preparedGroupId;

    /// <summary>The story whose page is shown, or 0.</summary>
    public int CurrentStoryGroupId => _currentData?.Data.GroupId ?? 0;

    /// <summary>Starts a story, in place of one that is still told.</summary>
    /// <param name="data">Its pages.</param>
    /// <param name="actionOnFinished">Runs once, when the last page is left.</param>
    public void ShowStory(StorySystemGroupPlayData data, Action? actionOnFinished) => _ = Begin(data, actionOnFinished, ++_start);

    /// <summary>Takes the story off the screen.</summary>
    /// <param name="storyGroupId">Only this one, if it is still the one that is told; 0 for any.</param>
    public void Hide(int storyGroupId = 0)
    {
        ResetFadeInTextBoxTween();
        if (storyGroupId > 0 && _preparedGroupId > 0 && _preparedGroupId != storyGroupId) return;
        if (storyGroupId > 0 && _currentData != null && CurrentStoryGroupId != storyGroupId) return;
        _start++;
        _preparedGroupId = 0;
        _currentData = null;
        _currentQueue.Clear();
        EscapeManager.RemoveBackView(this);
        if (!GameObject.ActiveSelf) return;
        GameObject.SetActive(false);
        _boardMainCanvas.Alpha = 0;
        SoundManager.Stop_BGM();
        if (_lastPlayedBGM.Length > 0) SoundManager.Play_BGM(_lastPlayedBGM, 0);
    }

    /// <summary>Leaves only the place where the story is told.</summary>
    public void HideWithOutBackgroudImage()
    {
        ClearContents();
        ResetBackgroundFx();
        ShowShades(false, false);
    }

    /// <summary>The back key does what the key past the story does.</summary>
    public override bool OnClick_Escape()
    {
        OnClick_Skip();
        return true;
    }

    private async Task Begin(StorySystemGroupPlayData data, Action? actionOnFinished, int start)
    {
        _preparedGroupId = data.GroupId;
        _currentQueue.Clear();
        var pages = data.DataList.ConvertAll(static row => new StoryPageData(row));
        if (!GameObject.ActiveSelf) _lastPlayedBGM = SoundManager.CurrentBgm;

        // While its pictures are fetched the last one stays, and behind that it is dark already: nothing shows between two stories, or before one that follows a battle.
        if (!GameObject.ActiveSelf && pages.Count > 0 && !IsTransparent(pages[0].Data.BgFX))
        {
            GameObject.SetActive(true);
            Initialize();
            _boardMainCanvas.Alpha = 1;

            // Nor is a scrap of the music between them heard.
            if (!string.IsNullOrEmpty(pages[0].Data.StoryBgm)) SoundManager.Stop_BGM();
        }

        try
        {
            // A touch or the back key would still reach what the story is about to cover, and open something below it.
            using (TouchBlock.Begin("story"))
            using (PictureHold.Begin(PictureHold.FirstReading))
                foreach (var page in pages) await page.Prepare();
            if (start != _start || IsGone) return;
            GameObject.SetActive(true);
            Initialize();
        }
        catch (Exception fault)
        {
            // Whoever waits for the end of a story that cannot be told must not wait for ever.
            Log.Error($"Story {data.GroupId}", fault);
            if (start != _start || IsGone) return;
            pages.Clear();
        }

        _preparedGroupId = 0;
        if (SoundManager.CurrentBgm is { Length: > 0 } music) _lastPlayedBGM = music;
        _boardMainCanvas.Alpha = 1;
        SetSpeed(GetPlaySpeed());
        foreach (var page in pages) _currentQueue.Enqueue(page);
        _actionOnPlayFinished = actionOnFinished;
        EscapeManager.AddBackView(this);
        PlayNextOrFinish();
    }

    private void Initialize()
    {
        _currentData = null;
        _imgBackground.Enabled = false;
        ClearContents();
        ResetBackgroundFx();
        ShowShades(false, false);
    }

    private void PlayNextOrFinish()
    {
        if (_currentQueue.TryDequeue(out var page))
        {
            _ = SetCurrentData(page, false);
            return;
        }

        var (finish, start) = (_actionOnPlayFinished, _start);
        _actionOnPlayFinished = null;
        finish?.Invoke();

        // What was just told may have led to another story, which needs the key itself.
        if (start == _start) EscapeManager.RemoveBackView(this);
    }

    /// <param name="page">What is shown from now on.</param>
    /// <param name="isJump">The player has passed over pages: the page comes out of the dark, whatever it does else.</param>
    private async Task SetCurrentData(StoryPageData page, bool isJump)
    {
        _currentData = page;
        _wantsToSkip = false;
        var row = page.Data;
        _currentBgFx = isJump ? StorySystemData.BackGroundFxType.StoryStart : row.BgFX;
        try
        {
            ShowPage(page);
            SetTalkData(null);
            if (isJump) await SetForceStoryStart(row.BgFX);
            else await SetPrevBackgroundFx(row.BgFX);
            if (_currentData != page) return;
            SetTalkData(row);
            if (_wantsToSkip) OnClick_Skip();
            if (_currentData != page) return;
        }
        catch (Exception fault)
        {
            Log.Error($"Page {row.Id} of story {row.GroupId}", fault);
            if (_currentData != page) return;
            _isBGFxDirecting = false;
        }

        await CheckNPlayPostBackgroundFx();
    }
}
