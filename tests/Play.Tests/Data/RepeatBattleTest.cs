using Game.Battle.Flow;
using Game.Battle.Hud;
using Game.Battle.Repeat;
using Game.Battle.Results;
using Game.Data;
using Game.Settings;
using Game.Shell;
using Game.Stories;
using Game.Ui.Levelups;
using Game.Ui.Pages;
using Game.Ui.Popups;
using LocalServer.Campaign;
using QvApiModels.Common;
using QvEngine;
using QvEngine.Input;
using QvEngine.Platform;
using QvMetaTable.Defines;
using QvMetaTable.Tables.Client;
using Showings;
using Tests.Shared.Play;

namespace Play.Tests.Data;

/// <summary>The troop goes on alone: from stage to stage, as far as the energy that the player has set aside for it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class RepeatBattleTest : IDisposable
{
    private const int LastStage = 2000035, LastStageOfChapter = 2000020, VeryLastStage = 2000120, BossOfChapter = 2000040;
    private const int Loaf = 9200411;

    private readonly SignedInGame _game = new();
    private readonly Player _player = new();

    private static GameService Game => GameService.Instance;

    private static CampaignDataManager Road => SignedInGame.Data.Campaign;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Two_stages_follow_each_other_and_their_rewards_are_summed_up()
    {
        OpenTroop();
        long gold = Gold;
        Set(energy: 2 * Cost);
        _player.Until(static () => !Game.RepeatBattleService.IsRepeatRunning, Where);
        Assert.Equal(LastStage + 2, Road.ClearedStage!.StageId);

        // The new level comes before the sum, and the switch for automatic play is as the player had left it.
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonUserLevelup));
        _player.Pass(60);
        Assert.Equal((PopupId.CommonUserLevelup, AutoPlayMode.Off), (Game.PopupManager.GetTopPopup()!.GetId(), AutoPlayToggle.Chosen));

        // What the first battle's level brought is in the sum, as its window went by. The last one's waits to be read.
        var told = Game.Get<UserLevelupContent>()!.RewardItemDatas.Concat(Game.RepeatBattleService.SumUpRewards());
        Assert.Equal(Gold - gold, told.Where(static reward => reward.MetaId == InventoryDataManager.GoldId).Sum(static reward => (long)reward.Amount));
        _player.Tap("_btnCancel");
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonReward2));
        Assert.False(Game.GamePopupManager.IsOpenPopup(PopupId.IngameRepeatBattle));
    }

    [Fact]
    public void The_player_can_stop_and_then_the_battle_goes_on_without_a_next_one()
    {
        OpenTroop();
        Set(energy: 3 * Cost);
        _player.Until(static () => Fighter.Battle != null, Where);
        float pace = Time.Scale;
        _player.Tap("_btnQuit");
        _player.Tap("_btnConfirm");
        _player.Until(static () => !Game.RepeatBattleService.IsRepeatRunning);
        Assert.NotNull(Fighter.Battle);
        Assert.Equal((2, 2), (pace, Time.Scale));
        _player.Until(Fighter.Leave);
    }

    [Fact]
    public void The_battle_under_way_is_not_asked_for_its_energy_twice()
    {
        OpenTroop();
        Set(energy: 1000);
        _player.Until(static () => Fighter.Battle != null, Where);
        for (int battle = 0; battle < 2; battle++)
            Game.RepeatBattleService.AquiredClearRewards.Add(new RewardItem { Type = TransactionItemType.Currency, MetaId = InventoryDataManager.GoldId, Amount = 10 });
        Game.RepeatBattleService.OpenSettingPopupOnIngame(static () => { });
        var settings = Game.Get<RepeatBattleSettingContent>()!;
        Assert.Equal(20, Assert.Single(settings.RewardItemDatas).Amount);
        int left = settings.AddRequestCount;
        _player.Until(() => RepeatBattleSettingContent.Energy!.ApCount < left);
        settings.Add(-1);
        Assert.Equal(left - 1, settings.AddRequestCount);
        settings.SetMax();
        Assert.InRange(settings.AddRequestCount, left, left + 1);
        Game.RepeatBattleService.CloseSettingPopup();
        Game.RepeatBattleService.Stop(RepeatStop.ByPlayer);
        _player.Until(Fighter.Leave);
    }

    [Theory]
    [InlineData(2000032)] // a lesson
    [InlineData(BossOfChapter)] // a story that nobody has told yet
    public void A_run_stops_before_a_stage_that_only_the_player_can_see(int stage)
    {
        OpenTroop(stage - 2);
        Game.SetLocalizeType(LocalizeType.ENG, true);
        Set(energy: 6 * Cost);
        _player.Until(static () => !Game.RepeatBattleService.IsRepeatRunning, Where);
        Assert.Equal(stage - 1, Road.ClearedStage!.StageId);

        // Whom the road has brought comes before the sum.
        _player.Until(IsSummedUp);
        Assert.Contains(Player.Texts(), static text => text.StartsWith("Something new waits", StringComparison.Ordinal));
        Assert.Null(Fighter.Battle);
        Assert.False(RepeatBattleService.CanSetOff);
    }

    /// <summary>It would never come again.</summary>
    [Fact]
    public void A_run_ends_for_a_lesson_in_town()
    {
        const int StageOfChat = 2000027;
        OpenTroop(StageOfChat - 1);
        Set(energy: 6 * Cost);
        _player.Until(static () => !Game.RepeatBattleService.IsRepeatRunning, Where);
        Assert.Equal((StageOfChat, true), (Road.ClearedStage!.StageId, Game.TutorialManager.IsPlaying(TutorialType.OutGame)));
    }

    [Fact]
    public void A_run_that_reaches_the_end_of_a_chapter_is_summed_up_after_the_stories()
    {
        const int End = 204, Opening = 301;
        OpenTroop(BossOfChapter - 1);
        Game.StoryManager.SaveStoryDone(StorySystemData.StartType.StageStart, BossOfChapter);
        Set(energy: 6 * Cost);
        var told = new HashSet<int>();
        _player.Until(() =>
        {
            if (Player.Story is { } story) told.Add(story.CurrentStoryGroupId);
            return _player.TapIfThere("_btnSkip") ? false : IsSummedUp();
        }, Where);
        Assert.Superset(new HashSet<int> { End, Opening }, told);
        Assert.Null(Player.Story);
    }

    [Fact]
    public void A_run_is_offered_from_the_second_chapter_on()
    {
        OpenTroop(LastStageOfChapter - 2);
        Assert.True(RepeatBattleService.IsPossibleRepeatBattleStage);
        Assert.Null(ScreenSearch.Find("_btnRepeatBattle", out _));

        // The tower opens earlier, and nothing plays by itself there either.
        Game.DataManager.GameMode.SetGameMode(GameMode.Challenge_Tower);
        Assert.True(AutoPlayToggle.IgnoreCondition);
    }

    [Fact]
    public void After_a_defeat_that_ends_the_run_its_sum_lies_above_the_result()
    {
        OpenTroop(heroLevel: 1);
        Game.SetLocalizeType(LocalizeType.ENG, true);
        Game.RepeatBattleService.IsStopOnFail = true;
        Set(energy: 3 * Cost);
        Game.RepeatBattleService.AquiredClearRewards.Add(new RewardItem { Type = TransactionItemType.Currency, MetaId = InventoryDataManager.GoldId, Amount = 10 });
        _player.Until(static () => !Game.RepeatBattleService.IsRepeatRunning, Where);
        Assert.True(Game.PopupManager.IsOpenPopup(PopupId.IngameResult));
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonReward2));
        Assert.Equal(PopupId.CommonReward2, Game.PopupManager.GetTopPopup()!.GetId());
        Assert.Contains(Player.Texts(), static text => text.StartsWith("Battles won: 0.", StringComparison.Ordinal));
    }

    [Fact]
    public void Whoever_fights_on_reads_the_sum_of_the_run_before_the_price()
    {
        OpenTroop(heroLevel: 1);
        Game.RepeatBattleService.IsStopOnFail = false;
        Set(energy: 3 * Cost);
        Game.RepeatBattleService.AquiredClearRewards.Add(new RewardItem { Type = TransactionItemType.Hero, MetaId = SignedInGame.Data.Hero.GetHeroInventoryUnits()[0].UnitMetaId, Amount = 1 });
        _player.Tap("_buttonContinue");

        // Whom the run has brought comes before its sum.
        _player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonUnitInfo));
        Assert.False(Game.PopupManager.IsOpenPopup(PopupId.CommonCurrency));
        _player.Until(IsSummedUp);
        Assert.False(Game.PopupManager.IsOpenPopup(PopupId.CommonCurrency));
        _player.Tap("_btnClose");
        _player.Until(static () => Game.PopupManager.GetTopPopup() is CommonCurrencyPopup);
    }

    [Fact]
    public void The_next_battle_waits_for_an_answer_that_was_asked_for_during_the_last()
    {
        OpenTroop();
        Set(energy: 3 * Cost);
        _player.Until(static () => Fighter.Battle != null, Where);
        _player.Tap("_btnQuit");
        _player.Until(static () => Game.PopupManager.GetTopPopup() is IngameResultPopup, Where);
        _player.Pass(600);
        Assert.IsType<IngameScene>(Game.SceneController.GetCurScene());
        _player.Tap("_btnCancel");
        _player.Until(static () => Fighter.Battle != null, Where);
    }

    [Fact]
    public void Whoever_sets_too_little_aside_for_another_battle_reads_the_sum()
    {
        OpenTroop();
        Set(energy: 3 * Cost);
        _player.Until(static () => Game.Get<RepeatBattleContent>()!.CurrentState == RepeatBattleContent.State.WaitResultPopup, Where);
        Game.RepeatBattleService.AddRequestCount(1);
        _player.Tap("UserLevelupPopup/_btnCancel");
        _player.Until(IsSummedUp);
    }

    [Fact]
    public void A_refused_battle_ends_the_run_without_blaming_the_line()
    {
        OpenTroop();
        Game.SetLocalizeType(LocalizeType.ENG, true);
        var client = Game.NetworkHandler.Client!.Impl;
        string host = client.Host;
        using var line = new FaultyLine(host);
        line.Answer = static path => path.EndsWith("/prepare", StringComparison.Ordinal) ? """{"ResultCode":3002,"Value":null,"ErrorMessage":"","TraceId":""}""" : null;
        client.Host = line.Address;
        Set(energy: 3 * Cost);
        _player.Until(static () => !Game.RepeatBattleService.IsRepeatRunning, Where);
        client.Host = host;
        _player.Until(static () => Game.PopupManager.GetTopPopup() is MessagePopup);
        _player.Pass(60);
        Assert.DoesNotContain(Player.Texts(), static text => text.Contains("connection", StringComparison.OrdinalIgnoreCase));
    }

    [Fact]
    public void Lost_battles_use_up_what_was_set_aside_too()
    {
        OpenTroop(heroLevel: 1);
        Game.RepeatBattleService.IsStopOnFail = false;
        Set(energy: 2 * Cost);
        int most = 0;
        _player.Until(() =>
        {
            most = Math.Max(most, Game.RepeatBattleService.CurrentCount);
            return !Game.RepeatBattleService.IsRepeatRunning;
        }, Where);
        Assert.Equal((2, LastStage), (most, Road.ClearedStage!.StageId));
    }

    [Fact]
    public void Whoever_leaves_a_result_for_another_place_has_ended_the_run()
    {
        OpenTroop();
        Set(energy: 3 * Cost);
        _player.Until(static () => Game.PopupManager.GetTopPopup() is IngameResultPopup, Where);
        ((IngameScene)Game.SceneController.GetCurScene()!).ToLobbyBag();
        _player.Until(static () => Player.IsInTown);
        _player.Until(static () => !Game.RepeatBattleService.IsRepeatRunning);
    }

    /// <summary>No run can follow. The way still leads back to the road, which says why.</summary>
    [Fact]
    public void After_the_very_last_stage_the_road_says_that_all_are_lit()
    {
        _game.Arrange(static player => player.State<CampaignState>().ClearedStageId = VeryLastStage);
        _game.ArriveInLobby();
        _player.Until(static () => Player.IsInTown);
        Game.SceneController.OpenScene(SceneId.Lobby, [(int)NextActionInLobby.RepeatBattleMode, VeryLastStage]);

        // First the town has its own last word.
        _player.Until(() =>
        {
            if (Game.PopupManager.IsOpenPopup(PopupId.CommonMessageConfirm)) return true;
            if (!_player.TapIfThere("_btnSkip") && Game.PopupManager.GetTopPopup() is { IsOpened: true } other) other.OnClick_Escape();
            return false;
        });
    }

    /// <summary>A run leads through many scenes, and in some of them nobody rests.</summary>
    [Fact]
    public void Who_sleeps_sleeps_on_in_the_next_scene()
    {
        _game.ArriveInLobby();
        _player.Until(static () => Player.IsInTown);
        var sleep = Game.EchoScreenManager;
        sleep.Initialize(Scenes.Find<GameView>()!);
        sleep.EnableOnDemand();
        Game.SceneController.OpenScene(SceneId.Lobby, []);
        _game.Until(static () => Game.SceneController.IsBusy);
        _game.Until(static () => !Game.SceneController.IsBusy);
        Assert.True(GameLoop.UpdatesPerPicture > 1);

        // The back key wakes, and does nothing else that nobody could see.
        Game.PopupManager.OpenMessagePopup("Hello.");
        _game.Until(static () => Game.PopupManager.GetTopPopup() is { IsOpened: true });
        PressBack();
        Assert.Equal((1, true), (GameLoop.UpdatesPerPicture, Game.PopupManager.GetTopPopup() is { IsOpened: true }));
        PressBack();
        Assert.Null(Game.PopupManager.GetTopPopup());

        static void PressBack()
        {
            InputFeed.KeyDown(Key.Back);
            InputFeed.KeyUp(Key.Back);
            FrameLoop.Step();
        }
    }

    private static bool IsSummedUp()
    {
        if (Game.PopupManager.IsOpenPopup(PopupId.CommonReward2)) return true;
        Player.CloseWhatCame();
        return false;
    }

    private static long Gold => SignedInGame.Data.Inventory.GetCurrencyAmount(InventoryDataManager.GoldId);

    private static int Cost => SignedInGame.Data.GameMode.NeedCurrencyCost;

    private static string Where() => $"{Game.SceneController.GetCurScene()} after {Game.RepeatBattleService.CurrentCount} battles";

    private void Set(int energy)
    {
        Game.RepeatBattleService.OpenSettingPopupOnDeckSetup();
        _player.Tap("_btnUseItem");
        _player.Until(static () => Game.GamePopupManager.IsOpenPopup(PopupId.InventoryItemUse));
        Game.GamePopupManager.GetTopPopup()!.OnClick_Escape();
        var settings = Game.Get<RepeatBattleSettingContent>()!;
        settings.Add(energy);
        settings.OnClickApply();
        Assert.True(Game.RepeatBattleService.IsRepeatRunning);
    }

    private void OpenTroop(int lastStage = LastStage, int heroLevel = 100)
    {
        _game.Give(Loaf, 3);
        _game.Arrange(player =>
        {
            player.State<CampaignState>().ClearedStageId = lastStage;
            foreach (var hero in player.Heroes.All) hero.Level = heroLevel;
            player.Heroes.Refresh();
        });
        _game.ArriveInLobby();
        _player.Until(static () => Player.IsInTown && Game.PageManager.CurrentPage is { } page && page.GetId() == PageId.Campaign);
        _player.Pass(10);
        TownStage.SkipLesson();
        _player.Tap("_btnChallenge");
        _player.Tap("CampaignStageInfoPopup/_btnChallenge");
        _player.Until(static () => Game.PageManager.CurrentPage is { } page && page.GetId() == PageId.DeckSetup);
        GameConfig.GameSpeed = 2;
    }
}
