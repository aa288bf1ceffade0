using Game.Battle.Repeat;
using Game.Data;
using Game.Shell;
using Game.Ui.Pages;
using Game.Ui.Popups;
using LocalServer.Campaign;
using Play.Tests.Start;
using QvEngine.Input;
using QvMetaTable.Defines;
using QvMetaTable.Tables.Client;
using Showings;

namespace Play.Tests.Data;

/// <summary>The troop goes on alone: from stage to stage, as far as the energy that the player has set aside for it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class RepeatBattleTest : IDisposable
{
    private const int LastStage = 2000035, LastStageOfChapter = 2000020;

    private readonly SignedInGame _game = new();
    private readonly Player _player = new();

    private static GameService Game => GameService.Instance;

    private static CampaignDataManager Road => SignedInGame.Data.Campaign;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Two_stages_follow_each_other_and_their_rewards_are_summed_up()
    {
        OpenTroop();
        Set(energy: 2 * Cost);
        _player.Until(static () => !Game.RepeatBattleService.IsRepeatRunning, Where);
        Assert.Equal(LastStage + 2, Road.ClearedStage!.StageId);
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonReward2));
        Assert.False(Game.GamePopupManager.IsOpenPopup(PopupId.IngameRepeatBattle));
    }

    [Fact]
    public void The_player_can_stop_and_then_the_battle_goes_on_without_a_next_one()
    {
        OpenTroop();
        Set(energy: 3 * Cost);
        _player.Until(static () => Fighter.Battle != null, Where);
        _player.Tap("_btnQuit");
        _player.Tap("_btnConfirm");
        _player.Until(static () => !Game.RepeatBattleService.IsRepeatRunning);
        Assert.NotNull(Fighter.Battle);
        _player.Until(Fighter.Leave);
    }

    [Fact]
    public void A_run_passes_a_story_by_and_stops_before_a_stage_with_a_lesson()
    {
        const int Won = 2000029, WithStory = 2000030, WithLesson = 2000032;
        OpenTroop(Won);
        Game.SetLocalizeType(LocalizeType.ENG, true);
        Set(energy: 6 * Cost);
        _player.Until(static () => !Game.RepeatBattleService.IsRepeatRunning, Where);
        Assert.Equal(WithLesson - 1, Road.ClearedStage!.StageId);
        Assert.False(Game.StoryManager.HasDone(StorySystemData.StartType.StageStart, WithStory));

        // Whom the road has brought comes before the sum.
        _player.Tap("OK");
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonReward2));
        Assert.Contains(Player.Texts(), static text => text.StartsWith("Something new waits", StringComparison.Ordinal));
        Assert.Null(Fighter.Battle);
        Assert.False(RepeatBattleService.CanSetOff);
    }

    [Fact]
    public void A_run_is_offered_from_the_second_chapter_on()
    {
        OpenTroop(LastStageOfChapter - 2);
        Assert.True(RepeatBattleService.IsPossibleRepeatBattleStage);
        Assert.Null(ScreenSearch.Find("_btnRepeatBattle", out _));
    }

    private static int Cost => SignedInGame.Data.GameMode.NeedCurrencyCost;

    private static string Where() => $"{Game.SceneController.GetCurScene()} after {Game.RepeatBattleService.CurrentCount} battles";

    private void Set(int energy)
    {
        Game.RepeatBattleService.OpenSettingPopupOnDeckSetup();
        _player.Tap("_btnUseItem");
        _player.Until(static () => Game.GamePopupManager.IsOpenPopup(PopupId.ChargeAp));
        Game.GamePopupManager.GetTopPopup()!.OnClick_Escape();
        var settings = Game.Get<RepeatBattleSettingContent>()!;
        settings.Add(energy);
        settings.OnClickApply();
        Assert.True(Game.RepeatBattleService.IsRepeatRunning);
    }

    private void OpenTroop(int lastStage = LastStage)
    {
        _game.Arrange(player =>
        {
            player.State<CampaignState>().ClearedStageId = lastStage;
            foreach (var hero in player.Heroes.All) hero.Level = 100;
            player.Heroes.Refresh();
        });
        _game.ArriveInLobby();
        _player.Until(static () => Player.IsInTown && Game.PageManager.CurrentPage is { } page && page.GetId() == PageId.Campaign);
        _player.Pass(10);
        TownStage.SkipLesson();
        _player.Tap("_btnChallenge");
        _player.Tap("CampaignStageInfoPopup/_btnChallenge");
        _player.Until(static () => Game.PageManager.CurrentPage is { } page && page.GetId() == PageId.DeckSetup);
    }
}
