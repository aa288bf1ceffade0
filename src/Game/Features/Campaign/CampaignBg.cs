using System.Collections;
using Game.Services.Assets;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Features.Campaign;

/// <summary>The land of a chapter with a lamp for each stage, and the player before the next one.</summary>
public sealed class CampaignBg : ContentViewBase
{
    private const double ArrivalSeconds = 0.5;

    [Bind] private Image[] _imgChapterBgs = [];
    [Bind] private GameObject _stageIconsRoot;
    [Bind] private UserLocator _userLocator;

    private readonly List<StageIcon> _stageIcons = [];
    private GameObject? _chapterStage;
    private CampaignData? _curCampaignData;

    /// <summary>While the lamp of a stage that was just won begins to burn, and the player goes on from there.</summary>
    public bool IsLighting { get; private set; }

    public static Task ReadAheadAsync(int chapter) => ResourceManager.LoadResourceAsync<Layout>(IconsOf(chapter), ResourceManager.Bundle.chapterstage, null);

    /// <summary>Shows how far the player is.</summary>
    public void Refresh()
    {
        if (DataManager.Campaign.CampaignData is not { } stage || ReferenceEquals(stage, _curCampaignData)) return;
        if (stage.Chapter != _curCampaignData?.Chapter) LoadChapter(stage.Chapter);
        _curCampaignData = stage;
        var rows = MetaTableManager.CampaignRepository.GetCampaignDatas(stage.Chapter);
        int current = rows.IndexOf(stage);
        bool isAllCleared = DataManager.Campaign.IsClearedMaxChapterStage;
        StopAllRoutines();
        IsLighting = false;
        for (int i = 0; i < _stageIcons.Count; i++)
        {
            _stageIcons[i].GameObject.SetActive(i < rows.Count);
            if (i < rows.Count) _stageIcons[i].SetState((int)rows[i].Difficulty, rows[i].ClearRewardId, i == current, i < current || isAllCleared);
        }

        if (current >= _stageIcons.Count) return;
        _userLocator.OnInitialize(_stageIcons[current].Transform, stage.Chapter, stage.Stage);

        // After the last one of all nobody goes on: its lamp burns where the player stands.
        int won = isAllCleared ? current : current - 1;
        bool isNews = won >= 0 && rows[won].Id == DataManager.Campaign.SeenStageId;
        DataManager.Campaign.SeenStageId = isAllCleared ? 0 : stage.Id;
        if (isNews) StartRoutine(LightLamp(_stageIcons[won], _stageIcons[current], rows[won]));
    }

    /// <summary>The lamp burns at once, and nobody waits for the player to walk on.</summary>
    public void Hurry() => IsLighting = false;

    /// <summary>Whoever left too early sees the lamp burn when they come back.</summary>
    protected override void OnHidden()
    {
        if (IsLighting) (IsLighting, _curCampaignData) = (false, null);
    }

    /// <summary>The player comes back to the stage that was just won, lights its lamp and goes on to the next one.</summary>
    private IEnumerator LightLamp(StageIcon won, StageIcon next, CampaignData row)
    {
        IsLighting = true;
        won.SetState((int)row.Difficulty, row.ClearRewardId, true, false);
        _userLocator.SetPosition(won.Transform);
        yield return Pause(ArrivalSeconds);
        won.SetState((int)row.Difficulty, row.ClearRewardId, false, true);
        won.LightUp();
        _userLocator.MoveTo(next.Transform);
        yield return Pause(UserLocator.WalkSeconds);
        IsLighting = false;
    }

    private IEnumerator Pause(double seconds)
    {
        for (double end = Time.UnscaledNow + seconds; IsLighting && Time.UnscaledNow < end;) yield return null;
    }

    private void LoadChapter(int chapter)
    {
        for (int i = 0; i < _imgChapterBgs.Length; i++) _imgChapterBgs[i].Sprite = LoadChapterBgSprite(chapter, i + 1);
        if (_chapterStage != null) _chapterStage.DestroyNow();
        _stageIcons.Clear();
        if (ResourceManager.LoadResource<Layout>(IconsOf(chapter), ResourceManager.Bundle.chapterstage) is not { } layout) return;
        _chapterStage = layout.Create(_stageIconsRoot);
        _chapterStage.MoveToBack();
        _chapterStage.GetAllInChildren(_stageIcons);

        // The road leads away from the player: what is nearer stands before what is farther.
        for (int i = _stageIcons.Count - 1; i >= 0; i--) _stageIcons[i].GameObject.MoveToFront();
    }

    private static string IconsOf(int chapter) => $"ChapterStage/stage_icons_{chapter:D3}";

    private static Sprite? LoadChapterBgSprite(int chapter, int type) =>
        ResourceManager.LoadResource<Sprite>($"Background/Chapter/bg_chapter_{chapter:D3}_{type:D2}", ResourceManager.Bundle.background_chapter);
}
